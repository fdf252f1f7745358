using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Plays the puzzle board without the game around it: the choice of a level, the windows before and after it, and the level itself. It
/// shows what a host calls on the facade, in which order, and how it answers the facade's events. It keeps no record.
/// </summary>
public sealed partial class EliminateDemo : Component, IUpdate
{
    private const string Template = "templates/demo/demo";

    private int startLevel = 1, startTimes = 1;

    // What the template binds and sets
    public Camera view = null!;
    public SceneObject loading = null!;

    /// <summary>What is seen while no level is.</summary>
    public SceneObject home = null!;
    public AudioSource click = null!;
    public AudioSource voice = null!;
    public int totalLevelNumber = 1000;
    public LevelDifficulty difficulty;
    public EliminateItemType[] babyTargetTypes = [];
    public EliminateItemType[] popTypes = [];
    public PrePropType[] preProps = [];
    public PlayerType playerTag;
    public bool downSizeGrid;
    public bool enableLog = true;
    public bool enableTargetFly = true;
    public int uiPropHammerFreeCount;
    public int uiPropHorizonFreeCount;
    public int uiPropVerticalFreeCount;
    public int uiPropShuffleFreeCount;

    public bool enableSound { get; private set; } = true;

    public bool enableMusic { get; private set; } = true;

    private static Eliminate Board => Eliminate.instance;

    private static int LevelCount => ExcelMgr.GetInstance().GetCount<Tables.Level.Sheet1>();

    /// <summary>Reads what <see cref="Open"/> will need. Any thread may call.</summary>
    public static void Prepare(Assets assets)
    {
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        ComponentTypes.Add(typeof(EliminateDemo).Assembly);
        assets.Load<SceneObject>(Template);
    }

    /// <param name="times">Which attempt at the level it is: lessons are given in the first.</param>
    public static EliminateDemo Open(Scene scene, int level, int times = 1)
    {
        Prepare(scene.Assets);
        LanguageMgr.GetInstance().InitDicLauguageCache();
        var demo = scene.Assets.Load<SceneObject>(Template)!.Copy().Get<EliminateDemo>()!;
        (demo.startLevel, demo.startTimes) = (level, times);
        return demo;
    }

    protected override void OnStart()
    {
        SetUpWindows();
        foreach (var button in Object.GetAll<Button>()) button.Clicked += click.Play;

        Board.InitialEliminate(ResouceLoading);
        SetUpTesterPanel(); // it listens to the board
        Board.AddBackButtonClickEvent(Close);
        Board.AddGameWinnedEvent(OnGameWinned);
        Board.AddGameLosedEvent(OnLosed);
        Board.AddRefreshTooManyEvent(OnRefreshTooMany);
        Board.AddBuyPropEvent(OnPropBuyClicked);
        Board.AddUsedPropEvent(OnUseOneProp);
        Board.AddBonusTimeEvent(OnBonusTime);
        Board.AddGetLocalizationTextEvent(GetLocalizationTextByID);
        Board.SetFont(LanguageMgr.GetInstance().GetFont(), LanguageMgr.GetInstance().GetFont());
        Board.SetTotalLevelNumber(totalLevelNumber);
        Board.AddMusicAndSoundChangedEvent(OnMusicAndSoundChanged);
        UnloadUnused();

        loading.FadeTo(0, 0.3f).Then(() => loading.SetActive(false));
        Choose(startLevel);
        playTimesText.Content = startTimes.ToString();
        Show();
    }

    public void Update()
    {
        CountPictures();
        ShowScore();
        CoolVideoPropChest();
        DressCub();
        if (Scene.Input.WasPressed(Key.Escape) && !Board.StepBack() && home.ActiveSelf) drawer.Open();
        if (Scene.Input.WasPressed(Key.Q))
            Log.Info(Board.ExistSomeReactionClearAllTarget() ? "存在某个操作 收集 所有目标物" : "<color=red>不</color>存在某个操作 收集 所有目标物");
    }

    public void ResouceLoading(float progress, bool isComplete) =>
        Log.Info(isComplete ? "<color=green>资源加载成功！</color>" : $"<color=orange>资源加载百分比(0-1)：{progress}</color>");

    public string GetLocalizationTextByID(int id) => LanguageMgr.GetInstance().GetLanguageStr(id);

    /// <summary>A text of the language tables, with what belongs into it.</summary>
    private static void Write(Text text, int id, params object[] values)
    {
        LanguageMgr.GetInstance().ShowText(id, text);
        text.Content = string.Format(text.Content, values);
    }

    public void UnloadUnused() => Scene.Assets.Unload();

    private void OnMusicAndSoundChanged(bool sound, bool music)
    {
        (enableSound, enableMusic) = (sound, music);
        (Scene.Audio.SoundOn, Scene.Audio.MusicOn) = (sound, music);
    }

    private static LevelDifficulty DifficultyOf(int level) => (LevelBtnEnum?)ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level)?.Type switch
    {
        LevelBtnEnum.Hard => LevelDifficulty.Hard,
        LevelBtnEnum.SuperHard => LevelDifficulty.SuperHard,
        _ => LevelDifficulty.Normal,
    };
}
