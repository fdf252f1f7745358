using MatchGame;
using UIFramework;

public sealed partial class GMUIForm
{
    /// <summary>That level is open and not won, those before it are, those behind it were never reached.</summary>
    private static void SetProgress(int level)
    {
        using var together = DataMgr.Together();
        var records = ServiceMgr.Get<AllLevelData>();
        int before = records.CurrentMaxLevel;
        var levels = new Dictionary<int, LevelData>();
        for (int i = 1; i <= level; i++)
        {
            var record = records.GetLevelDic(i) ?? new LevelData { Star = 3, Type = LevelBtnType.Pass, RemainingSteps = -1 };
            if (i == level) (record.Score, record.Star, record.Type) = (0, 0, LevelBtnType.Unlock);
            levels[i] = record;
        }
        records.SetLevel(levels);
        for (int i = before; i > level; i--) records.RmoveLevel(i);
        for (int i = level + 1; i <= before; i++) SendMessage(ProConst.MESSAGE_MAP_REFRESH_BYTTEN + i, i);
        ServiceMgr.Get<ServerService>().UserSaveData(new Dictionary<string, object> { ["PlayerStars"] = records.GetTotalStars() }, isUserData: true, SaveObjectData: true);
    }
}
