using UIFramework;

namespace MatchGame;

/// <summary>The starter pack: on offer for a time, then away for a time, until it is bought.</summary>
public sealed class BeginnerPackServices
{
    private BeginnerPackDate date = new();
    private int timer;

    /// <summary>How often it has opened by itself in this run.</summary>
    public int PopUp { get; private set; }

    private static TimeMgr Clock => TimeMgr.GetInstance();

    private static bool IsReached => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("BeginnerPackStart");

    public void Init()
    {
        date = DataMgr.GetObjectData<BeginnerPackDate>(ProConst.BEGINNER_PACK_SERVICES_DATE) ?? new();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => FollowTime());
        FollowTime();
    }

    public bool IsOpen() => PopUp == 0 && IsReached && date.beginnerPackEnum is BeginnerPackEnum.None or BeginnerPackEnum.Open;

    /// <summary>It opens by itself. One that was on offer already is only shown again.</summary>
    public void OpenActivity()
    {
        PopUp++;
        if (date.beginnerPackEnum != BeginnerPackEnum.None) return;
        Begin(BeginnerPackEnum.Open, Clock.GetDateTime());
        FollowTime();
    }

    /// <summary>The goods were granted.</summary>
    public void OnPurchaseCompleted() => Begin(BeginnerPackEnum.Bought, date.dateTime);

    public BeginnerPackEnum GetBeginnerPackEnum() => date.beginnerPackEnum;

    /// <summary>Long past when it isn't on offer.</summary>
    public DateTime OfferEnd => date.beginnerPackEnum == BeginnerPackEnum.Open ? End("BeginnerPackContinuedTime") : default;

    public TimeSpan GetSurplusTime() => Clock.GetTimeLeft(OfferEnd);

    public bool IsShop() => date.beginnerPackEnum != BeginnerPackEnum.Bought && IsReached;

    public Tables.Shop.Sheet1 GetBeginnerPackShop() => ExcelMgr.GetInstance().Get<Tables.Shop.Sheet1>(CommonTable.Reward("BeginnerPackStart"))!;

    private DateTime End(string stage) => Clock.AddSeconds(date.dateTime, CommonTable.Consume(stage));

    /// <summary>Both stages may have ended while the game was closed.</summary>
    private void FollowTime()
    {
        Clock.ClearTimer(timer);
        // From a clock that was wrong: nobody waits a year for the pack.
        if (date.dateTime > Clock.GetDateTime()) Begin(date.beginnerPackEnum, Clock.GetDateTime());
        if (date.beginnerPackEnum == BeginnerPackEnum.Open) EndInTime("BeginnerPackContinuedTime", BeginnerPackEnum.Cooling);
        if (date.beginnerPackEnum == BeginnerPackEnum.Cooling) EndInTime("BeginnerPackCoolingTime", BeginnerPackEnum.None);
    }

    private void EndInTime(string stage, BeginnerPackEnum next)
    {
        var end = End(stage);
        if (Clock.GetTimeLeft(end) > TimeSpan.Zero) Clock.WaitUntil(ref timer, end, FollowTime);
        else Begin(next, end);
    }

    private void Begin(BeginnerPackEnum stage, DateTime time)
    {
        (date.beginnerPackEnum, date.dateTime) = (stage, time);
        DataMgr.SaveObjectData(ProConst.BEGINNER_PACK_SERVICES_DATE, date);
        MessageCenter.SendMessage(ProConst.BEGINNER_PACK_ENTRANCE);
    }
}
