using Engine;
using MatchGame;
using UIFramework;

/// <summary>The standings of the balloon race: everybody's balloon, as high as their wins in a row.</summary>
public sealed class HotAirBalloonUIForm : BaseUIForm
{
    /// <summary>Texts, by stage.</summary>
    internal static readonly int[] titles = [3311, 3313, 3315], invitations = [3312, 3314, 3316];
    private static readonly int[] victories = [3317, 3317, 3318];
    private const int Defeat = 3319, Finish = 3320;

    private Action? _action;
    private int _tagCount = -1;

    /// <summary>The prizes of the three stages.</summary>
    public SceneObject _Box1 = null!;
    public SceneObject _Box2 = null!;
    public SceneObject _Box3 = null!;
    public SceneObject _Close = null!;
    public SceneObject _Introduce = null!;
    public Text _Time = null!;
    public SceneObject _Finished = null!;
    public Language _Title = null!;
    public Language _Subtitle = null!;

    /// <summary>Until the others have been heard of.</summary>
    public SceneObject _Circle = null!;

    /// <summary>A touch anywhere leads on unless the player has a prize to claim, and the line that says so.</summary>
    public SceneObject _GoOn = null!;
    public SceneObject _Hint = null!;

    /// <summary>How many wins in a row lead to the finish.</summary>
    public Text _Target = null!;

    /// <summary>How many stages are won.</summary>
    public Slider _Way = null!;

    /// <summary>A light behind the prize that the race is about, and a tick on each that is won.</summary>
    public SceneObject[] _Now = [];
    public SceneObject[] _Won = [];

    /// <summary>What lies behind the balloons in each stage, and its finish.</summary>
    public SceneObject[] _BG = [];
    public SceneObject[] _BG2 = [];

    /// <summary>The balloons of each stage.</summary>
    public HotAirBalloonItem[] _HotAirBalloonItem1 = [];
    public HotAirBalloonItem[] _HotAirBalloonItem2 = [];
    public HotAirBalloonItem[] _HotAirBalloonItem3 = [];

    private static HotAirBalloonScervices Race => ServiceMgr.Get<HotAirBalloonScervices>();

    private static HotAirBalloonData Data => Race.GetHotAirBalloonData();

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static bool IsOver => Race.IsOver;

    private HotAirBalloonItem[] Rows => Data.Stage switch { 0 => _HotAirBalloonItem1, 1 => _HotAirBalloonItem2, _ => _HotAirBalloonItem3 };

    /// <summary>Shows everybody where the player saw them last. <see cref="Animation"/> moves them on.</summary>
    public void Init(Action? action)
    {
        _action = action;
        _Circle.SetActive(true);
        _Subtitle.Object.SetActive(false);
        _GoOn.SetActive(false);
        _Hint.SetActive(false);
        ShowStage();
        ShowTime();
        _Close.SetActive(!Race.MustClaim);
        _Introduce.SetActive(!IsOver || Data.hotAirBalloonResultEnum == HotAirBalloonResultEnum.None);
        OnClick(_Close, () => Close(false));
        OnClick(_GoOn, GoOn);
        OnClick(_Introduce, () => UIMgr.GetInstance().ShowUIForms<HotAirBalloonTutorialUIForm>()?.Init(null));
        OnClick(_Box1, () => HotAirBalloonPrize.Preview(_Box1, 0));
        OnClick(_Box2, () => HotAirBalloonPrize.Preview(_Box2, 1));
        OnClick(_Box3, () => HotAirBalloonPrize.Preview(_Box3, 2));

        var members = Race.GetOldPersonHotAirBalloonData();
        var rows = Rows;
        for (int i = 0; i < rows.Length; i++)
        {
            var (id, member) = i < members.Count ? members.GetAt(i) : new(" ", null!);
            rows[i].Init(id, Data.Stage, Race.Target, member, CloseUIForm);
        }
    }

    /// <summary>Moves everybody to where they stand now.</summary>
    public void Animation()
    {
        // The answer of the server may come when the player has left.
        if (!Object.ActiveInHierarchy) return;
        _Circle.SetActive(false);
        _Subtitle.Object.SetActive(true);
        // After a change of user the prize hangs on nobody's balloon: any touch claims it.
        _GoOn.SetActive(!(Race.IsWon && Race.OwnEntry?.HotAirBalloonLevel >= Race.Target));
        _Hint.SetActive(_GoOn.ActiveSelf);
        _Subtitle.LauguageID = Data.hotAirBalloonResultEnum switch
        {
            HotAirBalloonResultEnum.Victory => victories[Data.Stage],
            HotAirBalloonResultEnum.Fail => Defeat,
            _ => invitations[Data.Stage],
        };
        var members = Data.PersonHotAirBalloonData;
        var rows = Rows;
        for (int i = 0; i < rows.Length && i < members.Count; i++) rows[i].Animation(members.GetAt(i).Key, Data.Stage, Race.Target, members.GetAt(i).Value);
        Race.RecordedData();
    }

    /// <param name="pd">The back key asks, not the button.</param>
    public void Close(bool pd)
    {
        if (pd && Race.MustClaim) return;
        _action?.Invoke();
        CloseUIForm();
    }

    public override void OnClose() => Close(true);

    public override void Hiding()
    {
        base.Hiding();
        Clock.ClearTimer(_tagCount);
    }

    private void GoOn()
    {
        if (Data.hotAirBalloonEnum is HotAirBalloonEnum.Open or HotAirBalloonEnum.Query)
        {
            Close(false);
            return;
        }
        CloseUIForm();
        HotAirBalloonPrize.Claim(null);
    }

    private void ShowStage()
    {
        int stage = Data.Stage;
        _Title.LauguageID = titles[stage];
        _Target.Content = string.Format(LanguageMgr.GetInstance().GetLanguageStr(Finish), Race.Target);
        _Target.Object.Parent!.SetActive(Data.hotAirBalloonResultEnum == HotAirBalloonResultEnum.None); // the winner stands there
        _Way.Value = stage / 2f;
        for (int i = 0; i < titles.Length; i++)
        {
            _BG[i].SetActive(i == stage);
            _BG2[i].SetActive(i == stage);
            _Now[i].SetActive(i == stage);
            _Won[i].SetActive(i < stage);
        }
    }

    private void ShowTime()
    {
        bool runs = Data.hotAirBalloonEnum is HotAirBalloonEnum.NotJoined or HotAirBalloonEnum.Open or HotAirBalloonEnum.Query;
        TimeLeft.Show(ref _tagCount, _Time, _Finished, runs ? Data.endTime : default, ShowAgain);
        // With the window a decided race ends too: whoever has won must claim the prize then.
        if (!IsOver && Data.hotAirBalloonEnum == HotAirBalloonEnum.Receive) Clock.WaitUntil(ref _tagCount, Data.endTime, ShowAgain);
    }

    private void ShowAgain()
    {
        Init(_action);
        Animation();
    }
}
