using UIFramework;

namespace MatchGame;

/// <summary>When the player gets the next life. All counters ask here, so that they agree.</summary>
public static class NextLife
{
    private static LifeData Lives => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!;

    /// <summary>No life is on its way.</summary>
    public static bool IsFull => Lives.num >= ServiceMgr.Get<LifeServices>().m_MaxLife;

    /// <summary>Until the next whole interval since the clock of lives began.</summary>
    public static double Seconds
    {
        get
        {
            int interval = CommonTable.Consume("RecoverLife");
            if (interval <= 0) return 0;
            var clock = TimeMgr.GetInstance();
            double passed = clock.GetSubSeconds(clock.GetDateTime(), Lives.tiem).TotalSeconds;
            return interval * (Math.Floor(passed / interval) + 1) - passed;
        }
    }
}
