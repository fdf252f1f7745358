using MatchGame;
using UIFramework;

public sealed partial class GMUIForm
{
    private static void SetProgress(int level)
    {
        var records = ServiceMgr.Get<AllLevelData>();
        records.OpenUpTo(level);
        ServiceMgr.Get<ServerService>().UserSaveData(new Dictionary<string, object> { ["PlayerStars"] = records.GetTotalStars() }, isUserData: true, SaveObjectData: true);
    }
}
