/*
 * Sets how many continues for an advert the player may have per day and per level, and counts
 * those already had. Init loads the stored record; after that, purchases and level entries choose
 * the limits again through Modify. IsAD only compares counts with limits, while AddAD raises both
 * counts. All of it works on one shared record, saved after each change.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>How many continues for an advert a player gets: fewer for who could pay with coins, and for who has ever paid.</summary>
public sealed class LevelResurreclServices
{
    private const int RichThere = 4000, Rich = 2200, FirstLevels = 200;

    /// <summary>Countries in which few players pay.</summary>
    private static readonly HashSet<string> T3 = new(["EG", "MX", "PL", "SA", "RU", "TR", "ID", "ZA", "TH", "MY", "PH", "BR", "IN"], StringComparer.OrdinalIgnoreCase);

    private LevelResurreclData m_LevelResurreclData = new();
    private int dayTimer;

    public void Init()
    {
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_PAG, _ => Modify());
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_ENTER_GAME, EnterGame);
        m_LevelResurreclData = DataMgr.GetObjectData(ProConst.DATA_Level_Resurrecl, new LevelResurreclData())!;
        Modify();
        MessageCenter.AddMsgListener(ProConst.MESSAGE_TIME_CORRECTED, _ => FollowDay());
        FollowDay();
    }

    /// <summary>Chooses the limits anew; coins and progress change.</summary>
    public void Modify()
    {
        // The first arm that fits wins, so a payer gets 1 and 1 whatever the country or coins.
        // Without purchases, 4000 coins in BR still give 20 a day and 3 a level, 4001 none;
        // elsewhere 2200 coins give 1 and 1 at level 200, but 10 and 3 at level 201.
        var data = m_LevelResurreclData;
        string country = SdkUtils.This.GetGeo();
        int coins = GameData.GetInstance().GetData(GameDataEnum.CION), level = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;
        (data.dailyLimit, data.levelLimit, string why) = (GameTrackData.PayAmount > 0, T3.Contains(country)) switch
        {
            (true, _) => (1, 1, "GP 复活视频点位2.0 付费用户"),
            (_, true) when coins > RichThere => (0, 0, $"GP 复活视频点位2.0  非付费用户 T3国家 {country}  金币大于等于 4000  {coins}"),
            (_, true) => (20, 3, $"GP 复活视频点位2.0  非付费用户 T3国家 {country}  金币小于等于 4000  {coins}"),
            _ when coins > Rich => (0, 0, $"GP 复活视频点位2.0  非付费用户 其他国家 {country}  金币大于 2200  {coins} "),
            _ when level <= FirstLevels => (1, 1, $"GP 复活视频点位2.0  非付费用户 其他国家 {country}  金币小于等于 2200  {coins}  200关前 {level}"),
            _ => (10, 3, $"GP 复活视频点位2.0  非付费用户 其他国家 {country}  金币小于等于 2200  {coins}  200关后 {level}"),
        };
        Log.Info($"{why} {(data.dailyLimit <= 0 ? "每天零次" : $"每日限制{data.dailyLimit}")} {(data.levelLimit <= 0 ? "每关零次" : $"每关限制{data.levelLimit}")}");
        Save();
    }

    /// <summary>One more is allowed, today and in this level.</summary>
    public bool IsAD()
    {
        var data = m_LevelResurreclData;
        Log.Info($"复活广告 此天{data.dayNum}次 此关{data.levelNum}次");
        return (data.dailyLimit == -1 || data.dayNum < data.dailyLimit) && data.levelNum < data.levelLimit;
    }

    /// <summary>
    /// Checks no limit itself, so IsAD has to be asked beforehand.
    /// </summary>
    public void AddAD()
    {
        m_LevelResurreclData.dayNum++;
        m_LevelResurreclData.levelNum++;
        Save();
    }

    private void EnterGame(object? value)
    {
        // True and false, a new level and a replay, both start the level's count again.
        if (value is not bool) return;
        m_LevelResurreclData.levelNum = 0;
        Modify();
    }

    private void FollowDay()
    {
        var data = m_LevelResurreclData;
        if (DailyCount.Follow(ref data.dayNum, ref data.dateTime))
        {
            // A fresh day also frees the level being played, which would otherwise keep its count
            // until the next entry.
            if (data.dayNum == 0) data.levelNum = 0;
            Save();
        }
        // Waits for the next midnight each time, so one call from Init keeps the days going.
        TimeMgr.GetInstance().WaitUntil(ref dayTimer, DailyCount.Midnight, FollowDay);
    }

    private void Save() => DataMgr.SaveObjectData(ProConst.DATA_Level_Resurrecl, m_LevelResurreclData);
}
