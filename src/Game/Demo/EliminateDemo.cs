using System.Numerics;
using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Plays the puzzle board without the meta game: a map of levels, the windows before and after one, and the level itself. It shows
/// what a host calls on the facade, in which order, and how it answers the facade's events.
/// </summary>
public sealed partial class EliminateDemo : Component, IUpdate
{
    private const string Template = "templates/demo/demo";
    private const float GreetingTime = 6;
    private const int FirstGreeting = 311, LastGreeting = 312, GladToSeeYou = 313, FineWork = 314, SoClose = 315;

    private LevelProgress progress = null!;
    private int startLevel;

    // What the template binds and sets
    public Camera view = null!;
    public SceneObject loading = null!;
    public SceneObject home = null!;
    public LevelMap map = null!;
    public Text starTotal = null!;
    public SceneObject greeting = null!;
    public Text greetingText = null!;
    public Skeleton greeter = null!;
    public Button soundButton = null!;
    public Button musicButton = null!;
    public AudioSource click = null!;
    public AudioSource voice = null!;
    public int totalLevelNumber = 1000;

    /// <summary>The landscapes behind the board, each for ten levels, over and over.</summary>
    public string[] landscapes = [];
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

    /// <summary>Opens the map, or that level at once, for the player whose preferences the device has.</summary>
    public static EliminateDemo Open(Scene scene, int level = 0)
    {
        Prepare(scene.Assets);
        LanguageMgr.GetInstance().InitDicLauguageCache();
        var demo = scene.Assets.Load<SceneObject>(Template)!.Copy().Get<EliminateDemo>()!;
        (demo.progress, demo.startLevel) = (new LevelProgress(Device.Current.Preferences), level);
        return demo;
    }

    protected override void OnStart()
    {
        SetUpWindows();
        map.Build(LevelCount, LevelsInLandscape);
        map.Chosen += OpenLevel;
        soundButton.Clicked += () => OnMusicAndSoundChanged(!enableSound, enableMusic);
        musicButton.Clicked += () => OnMusicAndSoundChanged(enableSound, !enableMusic);
        SwitchSounds(progress.SoundOn, progress.MusicOn);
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

        StartRoutine(Begin());
    }

    /// <summary>A level draws its ground only once, so nothing begins before all pictures are there.</summary>
    private IEnumerator<Wait> Begin()
    {
        while (!Scene.PicturesReady) yield return Wait.Step;
        ShowMap(GladToSeeYou);
        loading.FadeTo(0, 0.3f).Then(() => loading.SetActive(false));
        if (startLevel == 0) yield break;
        Choose(startLevel);
        Show();
    }

    public void Update()
    {
        CountPictures();
        ShowScore();
        CoolVideoPropChest();
        if (Scene.Input.WasPressed(Key.Escape) && !Board.StepBack() && home.ActiveSelf) HideWindows();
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
        SwitchSounds(sound, music);
        progress.Switch(sound, music);
    }

    private void SwitchSounds(bool sound, bool music)
    {
        (enableSound, enableMusic) = (sound, music);
        (Scene.Audio.SoundOn, Scene.Audio.MusicOn) = (sound, music);
        soundButton.Object.Find("off")!.SetActive(!sound);
        musicButton.Object.Find("off")!.SetActive(!music);
    }

    /// <param name="greeting">The text with which the bear leads on to the next level.</param>
    private void ShowMap(int greeting)
    {
        home.SetActive(true);
        map.Show(progress, DifficultyOf);
        starTotal.Content = $"{Enumerable.Range(1, LevelCount).Sum(progress.Stars)} / {LevelProgress.MaxStars * LevelCount}";
        Greet(progress.Next == 1 ? FirstGreeting : progress.Next > LevelCount ? LastGreeting : greeting);
    }

    private void Greet(int words)
    {
        Write(greetingText, words, progress.Next);
        greeter.Set(0, "idle3", false);
        greeter.Queue(0, "idle", true);
        greeting.KillTweens();
        (greeting.LocalScale, greeting.Get<CanvasGroup>()!.Alpha) = (new Vector3(0, 0, 1), 1);
        new Sequence(greeting).Interval(0.3f).Append(greeting.ScaleTo(1, 0.25f).Ease(Ease.OutBack)).Interval(GreetingTime).Append(greeting.FadeTo(0, 0.4f));
    }

    private static LevelDifficulty DifficultyOf(int level) => (LevelBtnEnum?)ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(level)?.Type switch
    {
        LevelBtnEnum.Hard => LevelDifficulty.Hard,
        LevelBtnEnum.SuperHard => LevelDifficulty.SuperHard,
        _ => LevelDifficulty.Normal,
    };
}
