using UIFramework;

namespace MatchGame;

/// <summary>Reports what the player gains and spends, and keeps the server's record of coins and lives.</summary>
internal static class ResourceTrack
{
    private static readonly Dictionary<GameDataEnum, string> spent = new()
    {
        [GameDataEnum.BOMB] = ProConst.TRACK_FRONT_BOMB_CONSUMPTION,
        [GameDataEnum.CUBE] = ProConst.TRACK_FRONT_CUBE_CONSUMPTION,
        [GameDataEnum.PLANES] = ProConst.TRACK_FRONT_PLANES_CONSUMPTION,
        [GameDataEnum.HAMMER] = ProConst.TRACK_LEVEL_PROP_HAMMER_CONSUMPTION,
        [GameDataEnum.HORIZ] = ProConst.TRACK_LEVEL_PROP_HAMMER_CONSUMPTION,
        [GameDataEnum.VERT] = ProConst.TRACK_LEVEL_PROP_VERT_CONSUMPTION,
        [GameDataEnum.DICE] = ProConst.TRACK_LEVEL_PROP_DICE_CONSUMPTION,
    };

    public static void Report(object? value)
    {
        if (value is not GameDataChangedData { Num: not 0 } change) return;
        using var together = DataMgr.Together();
        if (change.Enum != GameDataEnum.NORMAL) ReportChange(change);
        if (change.Num < 0) ReportSpent(change);
    }

    private static void ReportChange(GameDataChangedData change)
    {
        var context = TemporaryData.Current;
        int after = change.Num + change.OldNum;
        Tracker.This.TrackEvent(
            ProConst.TRACK_RESOURCE_CHANGE,
            $"{change.Enum}",
            change.Num > 0 ? "get" : "cost",
            $"{change.Num}",
            $"{change.OldNum}",
            $"{after}",
            change.Change_reason,
            $"{(context.IsInLevel ? context.InLevel : ServiceMgr.Get<AllLevelData>().CurrentMaxLevel)}");
        if (change.Enum is GameDataEnum.CION or GameDataEnum.LIFE)
            ServiceMgr.Get<ServerService>().UserSaveData(
                new Dictionary<string, object> { [change.Enum == GameDataEnum.CION ? "PlayerCoin" : "PlayerLife"] = after }, isUserData: true, SaveObjectData: true);
    }

    private static void ReportSpent(GameDataChangedData change)
    {
        var tracker = Tracker.This;
        if (change.Enum == GameDataEnum.CION)
        {
            ReportCoins(-change.Num);
        }
        else if (change.IsFrontProp())
        {
            tracker.TrackEvent(ProConst.TRACK_FRONT_PROP_CONSUMPTION_SUM, $"{++GameTrackData.FrontPropConsumptionSum}");
        }
        else if (change.IsLevelProp())
        {
            tracker.TrackEvent(ProConst.TRACK_LEVEL_PROP_CONSUMPTION_SUM, $"{++GameTrackData.LevelPropConsumptionSum}");
        }
        if (spent.TryGetValue(change.Enum, out string? name)) tracker.TrackEvent(name);
    }

    private static void ReportCoins(int coins)
    {
        var tracker = Tracker.This;
        GameTrackData.GoldConsumptionSum += coins;
        GameTrackData.GoldConsumptionSumDaily += coins;
        if (GameTrackData.InstallWithin24Hours) tracker.TrackEvent(ProConst.TRACK_GOLD_CONSUMPTION_SUM_24_HOURS, $"{GameTrackData.GoldConsumptionSum}");
        tracker.TrackEvent(ProConst.TRACK_GOLD_CONSUMPTION_SUM_DAILY, $"{GameTrackData.GoldConsumptionSumDaily}");
        if (TemporaryData.Current.IsInLevel)
            tracker.TrackEvent(ProConst.TRACK_DUNGEON_EXPEND_COIN, [.. LevelReport.Head, LevelReport.RetryTimes, $"{coins}"]);
    }
}
