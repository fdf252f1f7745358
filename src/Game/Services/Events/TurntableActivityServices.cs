using UIFramework;

namespace MatchGame;

/// <summary>
/// The prize wheel: a free turn a day, five more for adverts, and a box for every fifth. Its day begins at six in the morning.
/// </summary>
public sealed class TurntableActivityServices
{
    public const int Sectors = 8;

    private const int DayBegins = 6, AdvertTurns = 5, TurnsForBox = 5, FirstSector = 5, Pause = 120;

    /// <summary>Where an advert would double the box.</summary>
    private const string BoxPage = "violet";

    private TurntableActivityData data = new();
    private int pauseTimer, dayTimer;

    /// <summary>Wins since the wheel last opened by itself after wins.</summary>
    public int VictoryNum { get; set; }

    private static TimeMgr Clock => TimeMgr.GetInstance();

    /// <summary>Whether the day has turns for adverts left, now or after the pause.</summary>
    public bool HasAdvertTurns => data.ADNum < AdvertTurns;

    /// <summary>Seconds until the next advert may be offered.</summary>
    public double PauseLeft => Clock.GetTimeLeft(data.ADTime, TimeSpan.FromSeconds(Pause)).TotalSeconds;

    public void Init()
    {
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_VICTORY, CountWin);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => FollowTime());
        data = DataMgr.GetObjectData<TurntableActivityData>(ProConst.TURNTABLE_ACTIVITY) ?? new();
        using var together = DataMgr.Together();
        PayOwedBox();
        FollowTime();
    }

    /// <summary>Seconds until the next day's free turn.</summary>
    public float GetNextFreeSpin()
    {
        // Whoever has flown west over midnight has had tomorrow's turn. A day that lies further ahead was a wrong clock's.
        var last = data.updateDateTime == Clock.Today.AddDays(1) ? data.updateDateTime : Clock.Today;
        return (float)Clock.GetTimeLeft(NextDay, EndOf(last) - Clock.GetUtcDateTime()).TotalSeconds;
    }

    /// <summary>When the next day begins.</summary>
    public DateTime NextDay => EndOf(data.updateDateTime);

    public int GetFreeNum() => data.FreeNum;

    public int GetADNum() => data.ADNum;

    public int GetBoxNum() => data.BoxNum;

    public int GetBoxReward() => data.BoxReward;

    public DateTime GetADTime() => data.ADTime;

    /// <summary>1 once it has opened by itself.</summary>
    public int GetPopUp() => data.popUp;

    public void PopUp()
    {
        data.popUp = 1;
        Save();
    }

    public void AddFreeNum()
    {
        data.FreeNum++;
        Save();
        TellTurns();
    }

    public void AddADNum()
    {
        data.ADNum++;
        Save();
        TellTurns();
    }

    /// <summary>The pause before the next advert begins now.</summary>
    public void StartPause() => SetADTime(Clock.GetUtcDateTime().AddSeconds(Pause));

    public void SetADTime(DateTime time)
    {
        data.ADTime = time;
        Save();
        TellTurns();
        WaitForPause();
    }

    public void AddBoxNum()
    {
        data.BoxNum++;
        Save();
    }

    /// <summary>Draws the sector on which the wheel will stop. The first turn of a day and the one after a box end at a good one.</summary>
    public int GetRandomID() => data.BoxNum < 2 ? FirstSector : WeightedDraw.Next(Enumerable.Range(1, Sectors).Select(static sector => Row($"TurntableReward{sector}").Consume));

    /// <summary>The gift that a sector holds.</summary>
    public static int GiftOf(int sector) => Row($"TurntableReward{sector}").Reward;

    /// <summary>The gift in the next box.</summary>
    public int GetNextBox() => Row($"BoxReward{data.BoxReward + 1}").Reward;

    /// <summary>The counters change when the gift has been shown.</summary>
    public void ReceiveGift(int slot) => Grant(GiftOf(slot), sendMessage: false);

    /// <summary>Shows what the wheel has brought, and then the box, if this was the turn for it.</summary>
    public void ReceiveAnimation(int slot, Action action)
    {
        if (UIMgr.GetInstance().ShowUIForms<RewardUIForm2>() is { } form) form.Init(GiftOf(slot), () => StartBox(action), ProConst.AD_PAGE_SPINDOUBLE);
        else StartBox(action);
    }

    public void StartBox(Action action)
    {
        action();
        if (data.BoxNum < TurnsForBox) return;
        int gift = OpenBox(sendMessage: false);
        UIMgr.GetInstance().ShowUIForms<RewardChestUIForm2>()?.Giftbox(gift, BoxPage, action);
    }

    /// <summary>After enough wins the wheel reminds of the day's free turn.</summary>
    public bool IsVictoryNum() => VictoryNum > CommonTable.Consume("TurntableVictoryPopup") && data.FreeNum == 0;

    /// <summary>What a turn would cost. Nothing asks for coins yet.</summary>
    public int GetCoinPrice() => data.FreeNum == 0 ? 0 : Row($"TurntableCoin{Math.Min(data.FreeNum, 10)}").Consume;

    private static Tables.Turntable.Sheet1 Row(string id) => ExcelMgr.GetInstance().Get<Tables.Turntable.Sheet1>(id) ?? throw new KeyNotFoundException($"The wheel has no '{id}'.");

    private static void Grant(int gift, bool sendMessage) => ServiceMgr.Get<GiftConfigureData>().ReceiveGift(gift, nameof(TurntableActivityServices), sendMessage);

    private void Save() => DataMgr.SaveObjectData(ProConst.TURNTABLE_ACTIVITY, data);

    private void TellTurns() => MessageCenter.SendMessage(ProConst.TURNTABLE_ACTIVITY_FREENUM, data.FreeNum);

    private static DateTime EndOf(DateOnly day) => Clock.ToUtc(day.AddDays(1).ToDateTime(new TimeOnly(DayBegins, 0)));

    private void FollowTime()
    {
        using var together = DataMgr.Together();
        if (GetNextFreeSpin() <= 0) BeginDay();
        Clock.WaitUntil(ref dayTimer, NextDay, FollowTime);
        if (PauseLeft > 0) WaitForPause();
        MessageCenter.SendMessage(ProConst.TURNTABLE_ACTIVITY_UPDATE);
    }

    private void BeginDay()
    {
        PayOwedBox();
        data = new TurntableActivityData { updateDateTime = Clock.Today, popUp = data.popUp };
        Save();
    }

    /// <summary>The game ended, or the day did, before the box of the fifth turn was opened.</summary>
    private void PayOwedBox()
    {
        if (data.BoxNum >= TurnsForBox) OpenBox(sendMessage: true);
    }

    private int OpenBox(bool sendMessage)
    {
        int gift = GetNextBox();
        using var together = DataMgr.Together();
        data.BoxNum = 0;
        data.BoxReward++;
        Save();
        Grant(gift, sendMessage);
        return gift;
    }

    private void WaitForPause() => Clock.WaitUntil(ref pauseTimer, data.ADTime, TellTurns);

    private void CountWin(object? value)
    {
        if (value is EliminateData { ClearanceNewLevel: true } && ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("TurntableActivityStart")) VictoryNum++;
    }
}
