using UIFramework;

namespace MatchGame;

/// <summary>A gift for each day on which the player comes. Seven make a week; four weeks with other gifts take turns.</summary>
public sealed class DailyBonusServices
{
    private const int Weeks = 4;

    /// <summary>A level has been won in this run.</summary>
    public bool DailyBonusNum { get; private set; }

    private static DateOnly Today => TimeMgr.GetInstance().Today;

    public void Init() => MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_VICTORY, _ => DailyBonusNum = true);

    /// <summary>Without an advert that doubles it, the gift waits for a win.</summary>
    public bool IsOpen()
    {
        if (ServiceMgr.Get<AllLevelData>().CurrentMaxLevel < CommonTable.Consume("DailyBonusLevel")) return false;
        return DailyCount.IsOver(Record?.SignInTime ?? default) && (DailyBonusNum || ServiceMgr.Get<AdvertisingServices>().HasVideo(ProConst.AD_PAGE_LOGINDOUBLE));
    }

    /// <summary>The week as it stands now. A new one is saved with its first gift.</summary>
    public DailyBonusData GetWeek()
    {
        if (Record is not { } data) return new DailyBonusData { Wheel = 1 };
        // After a clock that was ahead the week goes on; one that was put back can fill it before its Sunday.
        if ((data.SignInTime > Today || TimeMgr.InSameWeek(data.SignInTime.ToDateTime(default), Today.ToDateTime(default))) && data.receive.Contains(false)) return data;
        return new DailyBonusData { Wheel = data.Wheel < Weeks ? data.Wheel + 1 : 1, SignInTime = data.SignInTime };
    }

    /// <param name="day">From 0.</param>
    public static int GetGift(DailyBonusData data, int day) => CommonTable.Reward($"DailyBonus{data.Wheel}Wheel{day + 1}Day");

    /// <summary>Gives the next gift of the week.</summary>
    /// <param name="time">For which it is: somebody may wait over midnight.</param>
    /// <returns>Which day of the week it was, from 0.</returns>
    public int Receive(DailyBonusData data, DateOnly time)
    {
        int day = Array.IndexOf(data.receive, false);
        using var together = DataMgr.Together();
        data.receive[day] = true;
        data.SignInTime = time;
        DataMgr.SaveObjectData(ProConst.DAILY_BOUNS, data);
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(GetGift(data, day), nameof(DailyBonusUIForm), sendMessage: false);
        return day;
    }

    private static DailyBonusData? Record => DataMgr.GetObjectData<DailyBonusData>(ProConst.DAILY_BOUNS);
}
