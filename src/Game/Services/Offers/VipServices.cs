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

    public void Init()
    {
        date = DataMgr.GetObjectData(ProConst.DATA_VIP, new VipServicesDate())!;
        if (date.vip) WaitForEnd();
    }

    public bool GetVip() => date.vip;

    /// <summary>Seconds that are left of it.</summary>
    public double TimeVip() => Clock.GetSubSeconds(date.endDateTime, Clock.GetDateTime()).TotalSeconds;

    public VipServicesDate GetVipServicesDate() => date;

    public void PurchaseVip(DateTime end)
    {
        using var together = DataMgr.Together();
        (date.endDateTime, date.vip) = (end, true);
        Save();
        ServiceMgr.Get<ServerService>().UserSaveData(new Dictionary<string, object> { [RecordName] = end }, isUserData: true, SaveObjectData: true);
        MessageCenter.Tell(ProConst.MESSAGE_PASSCHECK_UPDATE); // from here on there is room for more lives
        int missing = ServiceMgr.Get<LifeServices>().m_MaxLife - GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num;
        if (missing > 0) GameData.GetInstance().AddData(GameDataEnum.LIFE, missing, nameof(VipServices));
        WaitForEnd();
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.DATA_VIP, date);

    private void WaitForEnd()
    {
        Clock.ClearTimer(timeId);
        timeId = Clock.SetTimeout(TimeVip(), () =>
        {
            if (TimeVip() > 0) // the clock was put right meanwhile
            {
                WaitForEnd();
                return;
            }
            date.vip = false;
            Save();
            ServiceMgr.Get<LifeServices>().PassCheckUpdate();
        });
    }
}
