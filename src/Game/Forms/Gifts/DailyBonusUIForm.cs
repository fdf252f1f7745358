using Engine;
using MatchGame;
using UIFramework;

/// <summary>The week's gifts. Today's opens by itself, or at once when the player taps.</summary>
public sealed class DailyBonusUIForm : BaseUIForm
{
    private const float ReadingTime = 1;

    /// <summary>The hint goes a second before the window does: a touch on it would meet what comes next at its place.</summary>
    private const float HintTime = 4;

    private DateOnly _OpenUIFormTime;
    private int countdown;

    /// <summary>What a tap does: it opens today's gift, and another one shows at once what was in it.</summary>
    private Action? open;

    /// <summary>From the first day to the seventh.</summary>
    public DailyBonusItem[] _DayLise = [];

    /// <summary>Until the next gift.</summary>
    public Text _text = null!;

    public SceneObject _Hint = null!;

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static DailyBonusServices Bonus => ServiceMgr.Get<DailyBonusServices>();

    public void Init()
    {
        _OpenUIFormTime = Clock.Today;
        var week = Bonus.GetWeek();
        for (int i = 0; i < _DayLise.Length; i++)
        {
            _DayLise[i].Init(i + 1, DailyBonusServices.GetGift(week, i));
            _DayLise[i].SetShow(!week.receive[i]);
        }
        Stop();
        _Hint.SetActive(true);
        open = () => ReceiveRaward(week);
        for (int i = 0; i < _DayLise.Length; i++) _DayLise[i].Arrive(0.12f + 0.05f * i); // while the player reads
        new Sequence(_text.Object).Interval(ReadingTime).Call(Open);
        RigisterButtonObjectEvent(Object, _ => Open());
        Clock.ShowTimeLeft(ref countdown, _text, DailyCount.Midnight, CountdownEnum.UpperLimitMinute);
    }

    public override void OnClose() => Open();

    public override void Hiding()
    {
        base.Hiding();
        Stop();
    }

    /// <summary>The player has it from now on, whatever happens to the show.</summary>
    public void ReceiveRaward(DailyBonusData week)
    {
        int day = Bonus.Receive(week, _OpenUIFormTime), gift = DailyBonusServices.GetGift(week, day);
        SoundMgr.GetInstance().PlayAudioEffect("chest_open", 0.6f);
        var show = new HandOver(() =>
        {
            UIMgr.GetInstance().ShowUIForms<RewardUIForm2>()?.Init(gift, null, ProConst.AD_PAGE_LOGINDOUBLE);
            CloseUIForm();
        });
        open = show.Run;
        _DayLise[day].OpenAnimation(show.Run);
        new Sequence(_Hint).Interval(HintTime).Call(() => _Hint.SetActive(false));
    }

    private void Open()
    {
        _text.Object.KillTweens(); // the timer's turn is over
        var once = open;
        open = null;
        once?.Invoke();
    }

    private void Stop()
    {
        _text.Object.KillTweens();
        _Hint.KillTweens();
        foreach (var day in _DayLise) day.Object.KillTweens();
        Clock.ClearTimer(countdown);
    }
}
