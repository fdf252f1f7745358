using UIFramework;

namespace MatchGame;

/// <summary>When the player gets the next life. All counters ask here, so that they agree.</summary>
public static class NextLife
{
    private static LifeData Lives => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!;

    /// <summary>No life is on its way.</summary>
    public static bool IsFull => Lives.num >= ServiceMgr.Get<LifeServices>().m_MaxLife;

    public static double Seconds => ServiceMgr.Get<LifeServices>().NextLife;
}
