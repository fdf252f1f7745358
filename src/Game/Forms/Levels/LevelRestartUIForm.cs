using EliminateModule;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>After a lost level: once more, or home.</summary>
public sealed class LevelRestartUIForm : LevelStartForm
{
    public Text _LifeNum = null!;

    public LostLife _LifeLost = null!;

    /// <summary>In its place when the level took none.</summary>
    public Image _LifeKept = null!;

    /// <summary>The lost life beside the bear, where the streak's jar takes the place of the broken heart.</summary>
    public LostLife _LifeBeside = null!;

    public LifeColumn _Lives = null!;

    public void Init(int lv, LevelBtnEnum type)
    {
        SetLevel(lv, type);
        _LifeNum.Content = LifeCost;
        _LifeLost.Object.SetActive(LosesLife);
        ShowKept(_LifeKept);
        Write(_Goal, LosesLife ? 141 : 144);
        ShowStreak(animation: false);
        _LifeBeside.Object.SetActive(!_Target.ActiveSelf && LosesLife);
        if (LosesLife) (_Target.ActiveSelf ? _LifeLost : _LifeBeside).Show(_Lives);
        Difficulty(TypeOf(lv));
    }

    public override void Display()
    {
        base.Display();
        OfferAdvert(ProConst.AD_PAGE_LEVEL_RESTART, allowed: true, Watch);
        OnStart(_Play, () =>
        {
            if (HasLife()) ShowLevel([]);
        });
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        _Close.SetActive(CanLeave);
    }

    public override void OnClose()
    {
        if (!CanLeave) return;
        Say("UI_Btn");
        HomeScreenProcessServices.LeaveBoard();
    }

    public void OnVideoRewarded(AdSdkData eve) => Bring(given =>
    {
        ShowLevel(given);
        TemporaryData.Current.DepositLife = 1; // whoever has watched gets a life for the win, although unlimited lives took none
    });

    /// <summary>Without a life there is nothing to watch for; it goes only when the video has brought its reward.</summary>
    private void Watch()
    {
        if (!HasLife()) return;
        Tracker.This.TrackAdClickButton(ProConst.AD_PAGE_LEVEL_RESTART);
        ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_LEVEL_RESTART, OnVideoRewarded);
    }

    private void ShowLevel(List<PrePropType> given) => Begin(given, Host.Retry);
}
