/*
 * Decides whether quitting a level deserves a warning, and builds it. Init registers four
 * candidates, each with a priority, a test, a name and an action that shows its part, then keeps
 * the highest that pass. If it may warn, it hides the four parts, turns on the chosen ones, writes
 * their names into the bubble and plays the entrance. The returned flag tells the quit window
 * whether to stop at the warning or to go on.
 */
using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Warns of what else a defeat would cost: at most two events, the dearest first.</summary>
public sealed class LevelResurreclCollectTips : BaseItem
{
    private const int MostShown = 2;

    private readonly List<QuitData> _List = [];
    /// <summary>
    /// The candidates that passed their tests in the last Init, highest priority first.
    /// </summary>
    private List<QuitData> _Show = [];

    public SceneObject _Bear = null!;
    public SceneObject _Bubble = null!;
    public Language _BubbleLauguage = null!;
    public SceneObject _Balloon = null!;
    public HeadItem _BalloonHead = null!;
    public Text _BalloonText = null!;
    public SceneObject _Magma = null!;
    public Text _MagmaText = null!;
    public SceneObject _Stage = null!;

    /// <summary>A jar for each stage of the streak.</summary>
    public SceneObject[] _ActivityStage = [];
    public SceneObject _Collect = null!;
    public Image _CollectImage = null!;
    public Text _CollectText = null!;

    /// <summary>Whoever has won less often than this has nothing to lose in the balloon race.</summary>
    public int balloonWins = 1;

    private static MagmaActivityData Climb => ServiceMgr.Get<MagmaActivityServices>().GetMagmaActivityData();

    private static HotAirBalloonScervices Race => ServiceMgr.Get<HotAirBalloonScervices>();

    private static CollectActivityServices Collection => ServiceMgr.Get<CollectActivityServices>();

    /// <param name="pd">Whether it may warn; it does so once.</param>
    /// <returns>Whether it warns now.</returns>
    public bool Init(bool pd)
    {
        _List.Clear();
        // Name, test and display are passed as functions, so they read the services only when
        // needed, and a display may rely on its test having passed.
        AddPopUp(9, () => 3409, () => Climb is { magmaActivityEnum: MagmaActivityEnum.Open, level: > 0 } && TemporaryData.Current.InNewLevel,
            () => ShowText(_Magma, _MagmaText, $"{Climb.level}/{MagmaActivityServices.Top}"));
        AddPopUp(10, () => 3404, () => Race.HasRisen && Race.OwnEntry!.HotAirBalloonLevel >= balloonWins,
            ShowRace);
        AddPopUp(8, () => 3401, () => ServiceMgr.Get<ThirdOrderActivityServices>().GetFail() is { Stage: not 0 }, ShowStreak);
        AddPopUp(5, () => CollectActivityServices.IsColour(Collection.GetCollectActivityDate().id) ? 3402 : 3403,
            () => Collection.GetCollectActivityDate().collectActivityEnum == CollectActivityEnum.Open && Collection.NowCollectNum() > 0, ShowCollection);

        // The tests run lazily in order of priority and stop once two have passed. With race (10),
        // streak (8) and collection (5) all at stake, race and streak are shown and the collection
        // is never tested.
        _Show = [.. _List.OrderByDescending(entry => entry.Priority).Where(entry => entry.Judge()).Take(MostShown)];
        // The quit window passes true only while its plain question is visible. The warning hides
        // that question, so the next tap gets false here and really quits.
        if (_Show.Count == 0 || !pd) return false;

        foreach (var part in new[] { _Magma, _Balloon, _Stage, _Collect }) part.SetActive(false);
        foreach (var entry in _Show) entry.TurnOn();
        string[] names = [.. _Show.Select(entry => LanguageMgr.GetInstance().GetLanguageStr(entry.Language()))];
        // The id comes first because the sentence with its placeholders is then read back from the
        // text and filled in. One name takes 2601, two take 2602.
        _BubbleLauguage.LauguageID = names.Length == 1 ? 2601 : 2602;
        var text = _BubbleLauguage.Get<Text>()!;
        text.Content = string.Format(text.Content, names);
        Object.SetActive(true);
        Enter();
        return true;
    }

    private void AddPopUp(int priority, Func<int> language, Func<bool> judge, Action turnOn) => _List.Add(new QuitData(priority, language, judge, turnOn));

    private static void ShowText(SceneObject node, Text text, string content)
    {
        node.SetActive(true);
        text.Content = content;
    }

    private void ShowRace()
    {
        _BalloonHead.Init(redDot: false);
        ShowText(_Balloon, _BalloonText, $"{Race.OwnEntry!.HotAirBalloonLevel}/{Race.Target}");
    }

    private void ShowStreak()
    {
        _Stage.SetActive(true);
        // The test has already ruled out null and stage 0. Stages count from 1 and the array from
        // 0, so stage 2 lights the jar at index 1.
        int stage = ServiceMgr.Get<ThirdOrderActivityServices>().GetFail()!.Stage;
        for (int i = 0; i < _ActivityStage.Length; i++) _ActivityStage[i].SetActive(i + 1 == stage);
    }

    private void ShowCollection()
    {
        ShowText(_Collect, _CollectText, Collection.NowCollectNum().ToString());
        _CollectImage.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/CollectActivity/Match{Collection.GetCollectActivityDate().id}");
    }

    private void Enter()
    {
        // Both start invisible, or they would stand at full size before their turn.
        _Bear.LocalScale = _Bubble.LocalScale = new Vector3(0, 0, 1);
        var entrance = new SequenceAnimation();
        // Appended steps follow one another: the bear grows to 1.2 and settles at 1, then the
        // bubble does the same, four steps of 0.1 in all.
        foreach (var part in new[] { _Bear, _Bubble })
            entrance.Append(ToolsAnimation.DOLocalScale(part, new Vector3(1.2f, 1.2f, 1), 0.1f)).Append(ToolsAnimation.DOLocalScale(part, Vector3.One, 0.1f));
    }
}
