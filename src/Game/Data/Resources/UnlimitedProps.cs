using UIFramework;

namespace MatchGame;

/// <summary>Tells everybody when a time of unlimited boosters ends.</summary>
public sealed class UnlimitedProps
{
    private static readonly (string Key, string Message)[] boosters =
    [
        (ProConst.DATA_LEVEL_FRONT_UNLIMITED_1, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_1),
        (ProConst.DATA_LEVEL_FRONT_UNLIMITED_2, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_2),
        (ProConst.DATA_LEVEL_FRONT_UNLIMITED_3, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_3),
    ];

    /// <summary>Times granted later end quietly until the next start. Whatever the player hasn't seen arrive yet does so first.</summary>
    public void Init()
    {
        GameData.GetInstance().TakeUp();
        foreach (var (key, message) in boosters)
            if (GetTimeLeft(key) > 0)
            {
                var (end, timer) = (DataMgr.GetObjectData<DateTime>(key), 0);
                TimeMgr.GetInstance().WaitUntil(ref timer, end, () => MessageCenter.SendMessage(message, end));
            }
    }

    /// <summary>Whole seconds until the time saved under that key.</summary>
    public static int GetTimeLeft(string key) => (int)TimeMgr.GetInstance().GetTimeLeft(DataMgr.GetObjectData<DateTime>(key), GameData.LongestTime).TotalSeconds;
}
