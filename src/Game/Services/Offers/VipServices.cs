using UIFramework;

namespace MatchGame;

/// <summary>The paid time of the season pass: more lives, and a golden name and frame for all to see.</summary>
public sealed class VipServices
{
    /// <summary>What others read in the player's record.</summary>
    private const string RecordName = "PassCheckVip";

    private VipServicesDate date = new();
    private int timeId;

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static LifeServices Lives => ServiceMgr.Get<LifeServices>();

    private static int LifeCount => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num;

    /// <summary>Begins before the services that it needs when the time is over, so it looks at the clock a second later.</summary>
    public void Init()
    {
        date = DataMgr.GetObjectData<VipServicesDate>(ProConst.DATA_VIP) ?? new();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => FollowTime());
        timeId = Clock.SetTimeout(0, FollowTime);
    }

    public void PurchaseVip(DateTime end)
    {
        using var together = DataMgr.Together();
        date = new VipServicesDate { endDateTime = end, vip = true };
        Save();
        ServiceMgr.Get<ServerService>().UserSaveData(new Dictionary<string, object> { [RecordName] = end }, isUserData: true, SaveObjectData: true);
        MessageCenter.Tell(ProConst.MESSAGE_PASSCHECK_UPDATE); // from here on there is room for more lives
        int missing = Lives.m_MaxLife - LifeCount;
        if (missing > 0) GameData.GetInstance().AddData(GameDataEnum.LIFE, missing, nameof(VipServices));
        FollowTime();
    }

    public bool GetVip() => date.vip;

    /// <summary>Seconds left.</summary>
    public double TimeVip() => Clock.GetTimeLeft(date.endDateTime, PassCheckServices.Longest).TotalSeconds;

    public VipServicesDate GetVipServicesDate() => date;

    /// <summary>What a clock that was wrong has ended comes back with the right time: it was paid for.</summary>
    private void FollowTime()
    {
        bool lasts = TimeVip() > 0;
        if (lasts) Clock.WaitUntil(ref timeId, date.endDateTime, FollowTime);
        else Clock.ClearTimer(timeId);
        if (lasts == date.vip) return;
        using var together = DataMgr.Together();
        int before = LifeCount;
        date.vip = lasts;
        Save();
        Lives.PassCheckUpdate();
        if (lasts) GameData.GetInstance().AddData(GameDataEnum.LIFE, date.lives, nameof(VipServices));
        date.lives = lasts ? 0 : before - LifeCount;
        Save();
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.DATA_VIP, date);
}
