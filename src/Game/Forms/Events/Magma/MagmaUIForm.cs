using Engine;
using MatchGame;
using UIFramework;

/// <summary>The volcano: on which rock the player stands, who else is left, and what the last level has changed.</summary>
public sealed partial class MagmaUIForm : BaseUIForm
{
    private const int ToGo = 3521, AtTop = 3522;

    /// <summary>Until everybody stands where the level has brought them.</summary>
    private const float SeenTime = 2.4f, LookTime = 2.6f;

    /// <summary>On the ground. Each rock has room for one less.</summary>
    private const int MostShown = 12, FewestShown = 5;

    private readonly List<MagmaHeadItem> headItems = [];
    private Action? _Action;
    private int _tagCount = -1, again = -1;

    /// <summary>The last rock is reached: only the prize leads on from here.</summary>
    private bool atTop;

    public SceneObject _Introduce = null!;
    public SceneObject _Close = null!;

    /// <summary>For those who look for a way on: to whatever waits for the form's end, or else into the next level.</summary>
    public SceneObject _GoOn = null!;
    public Text _LevelNum = null!;
    public Text _PlayerNum = null!;

    /// <summary>Behind everything; the second after a fall.</summary>
    public SceneObject _BG1 = null!;
    public SceneObject _BG2 = null!;
    public Text _LevelNumIntroduce = null!;

    /// <summary>Comes when the player has fallen, and tells when the next climb may begin, or why the player fell if there is none to wait for.</summary>
    public SceneObject _Fallen = null!;
    public Text _Again = null!;
    public SceneObject[] _Wait = [];
    public SceneObject _NoWait = null!;

    /// <summary>A touch leads on: after a fall nothing else does.</summary>
    public SceneObject _Hint = null!;

    /// <summary>When the number of the rock has changed.</summary>
    public ParticleSystem _effect_huoshan_guanka = null!;

    /// <summary>Closed until the top is reached; then lava and coins shoot up.</summary>
    public Animator _Chest = null!;
    public SceneObject _Summit = null!;

    /// <summary>What those who reach the top share.</summary>
    public Text _Pot = null!;
    public Text _Time = null!;
    public SceneObject _Finished = null!;

    /// <summary>Its copies climb.</summary>
    public SceneObject _HeadItem = null!;

    /// <summary>Where they stand, from the ground to the top; the player first.</summary>
    public SceneObject[] _rockPos = [];

    /// <summary>A rock lies under each place but the ground.</summary>
    public MagmaRock[] _rock = [];

    /// <summary>Where they fall, by the place that they leave.</summary>
    public SceneObject[] _Falling = [];

    private static MagmaActivityServices Climb => ServiceMgr.Get<MagmaActivityServices>();

    /// <param name="mode">What the last level has brought; None to look around.</param>
    public void Init(Action? action, MagmaActivityVictoryOrFailEnum mode)
    {
        Clear();
        _Action = action;
        var now = Climb.GetMagmaActivityData();
        // The level may have been won in an earlier run of the program.
        var old = mode == MagmaActivityVictoryOrFailEnum.Victory ? now with { level = now.level - 1 } : Climb.GetOldMagmaActivityData();
        var shown = mode == MagmaActivityVictoryOrFailEnum.None ? now : old;
        bool failed = mode == MagmaActivityVictoryOrFailEnum.Fail;
        if (failed) Climb.SeeFall();
        _Pot.Content = $"{MagmaActivityServices.Pot}";
        atTop = mode == MagmaActivityVictoryOrFailEnum.Victory && now.level >= MagmaActivityServices.Top;

        TimeLeft.Show(ref _tagCount, _Time, _Finished, now.EndDateTime);
        OnButton(mode);
        _BG1.SetActive(!failed);
        _BG2.SetActive(failed);
        ShowText(atTop ? AtTop : ToGo, MagmaActivityServices.Top - (failed ? old : now).level);
        Show(shown);
        ShowHead(shown);
        ShowRock(shown);
        if (failed) FailCollectAnimations(now, old);
        else if (mode == MagmaActivityVictoryOrFailEnum.Victory) VictoryCollectAnimations(now, old);
        if (failed) new Sequence(_Hint).Interval(SeenTime).Call(() => ShowFallen(Climb.Next));
        else if (mode == MagmaActivityVictoryOrFailEnum.Victory && !atTop) new Sequence(_Hint).Interval(SeenTime + LookTime).Call(GoOn);
        ServiceMgr.Get<GuideMrg>().IsStartGuide(nameof(MagmaUIForm));
    }

    public override void OnClose()
    {
        if (atTop) return;
        CloseUIForm();
        _Action?.Invoke();
    }

    public override void Hiding()
    {
        base.Hiding();
        Clear();
    }

    private void ShowFallen(DateTime next)
    {
        _Hint.SetActive(true);
        TimeMgr.GetInstance().ShowTimeLeft(ref again, _Again, next, CountdownEnum.UpperLimitDay);
        bool waits = TimeMgr.GetInstance().GetTimeLeft(next) > TimeSpan.Zero;
        foreach (var part in _Wait) part.SetActive(waits);
        _NoWait.SetActive(!waits);
        _LevelNumIntroduce.Object.Parent!.SetActive(false);
        _Fallen.SetActive(true);
        _Fallen.SpringOpen();
    }

    /// <summary>Nobody has to tap after every win. Who reads how it works does so in peace.</summary>
    private void GoOn()
    {
        if (UIMgr.GetInstance().CurrentShowUIFormsTop() == this) OnClose();
    }

    private static int HeadNum(MagmaActivityData data) =>
        data.Falling[data.level] >= FewestShown ? MostShown - data.level : data.Falling[data.level];

    private void OnButton(MagmaActivityVictoryOrFailEnum mode)
    {
        _Close.SetActive(!atTop);
        _GoOn.SetActive(!atTop && mode != MagmaActivityVictoryOrFailEnum.Fail);
        _Introduce.SetActive(!atTop);
        OnClick(_GoOn, () =>
        {
            bool leads = _Action is null;
            OnClose();
            if (leads) MapLevels.ShowNext();
        });
        OnClick(_Introduce, static () => UIMgr.GetInstance().ShowUIForms<MagmaTutorialUIForm>()?.Init(null));
        if (mode == MagmaActivityVictoryOrFailEnum.None)
        {
            OnClick(_Close, OnClose);
            RemoveButtonObjectEvent(Object);
            return;
        }
        // After a level a touch anywhere leads on, once the player's own leap is seen.
        double landed = Scene.Clock.Elapsed + Patience + HopTime;
        OnClick(_Close, Leave);
        RigisterButtonObjectEvent(Object, _ => Leave());

        void Leave()
        {
            if (Scene.Clock.Elapsed >= landed) OnClose();
        }
    }

    private void ShowText(int id, int rocks)
    {
        LanguageMgr.GetInstance().ShowText(id, _LevelNumIntroduce);
        _LevelNumIntroduce.Content = string.Format(_LevelNumIntroduce.Content, rocks);
    }

    private void Show(MagmaActivityData data)
    {
        ShowLevel(data.level);
        ShowPlayers(data.Falling[data.level]);
    }

    private void ShowLevel(float level) => _LevelNum.Content = $"{(int)level}/{MagmaActivityServices.Top}";

    private void ShowPlayers(float players) => _PlayerNum.Content = $"{(int)players}/{MagmaActivityServices.Climbers}";

    private void ShowHead(MagmaActivityData data)
    {
        var places = _rockPos[data.level].Children;
        int count = Math.Min(HeadNum(data), places.Count);
        for (int i = 0; i < count; i++)
        {
            var copy = _HeadItem.Copy(_rockPos[0].Parent!);
            copy.SetAsFirstSibling(); // the player, who came first, in front of all
            copy.SetActive(true);
            copy.LocalScale = places[i].LocalScale;
            copy.Position = places[i].Position;
            var head = copy.Get<MagmaHeadItem>()!;
            head._Own.SetActive(i == 0);
            if (i == 0) head._HeadItem.Init(redDot: false);
            else head._HeadItem.Init(data.magmaActivityHaed[i].sprite, data.magmaActivityHaed[i].headRect);
            head.Await();
            headItems.Add(head);
        }
        UpdateSortingLayer();
    }

    private void ShowRock(MagmaActivityData data)
    {
        for (int i = 0; i < _rock.Length; i++)
        {
            if (i < data.level - 1) _rock[i].Hide();
            else _rock[i].Display();
        }
    }

    private void Clear()
    {
        TimeMgr.GetInstance().ClearTimer(_tagCount);
        TimeMgr.GetInstance().ClearTimer(again);
        _Hint.KillTweens();
        _Hint.SetActive(false);
        _Chest.Play("closed");
        _Summit.SetActive(false);
        _Fallen.SetActive(false);
        _LevelNumIntroduce.Object.Parent!.SetActive(true);
        Object.KillTweens();
        _LevelNum.Object.KillTweens();
        _PlayerNum.Object.KillTweens();
        foreach (var head in headItems)
        {
            head.Close();
            head.Object.KillTweens();
            head.Object.Destroy();
        }
        headItems.Clear();
    }
}
