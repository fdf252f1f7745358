using UIFramework;

namespace MatchGame;

/// <summary>When the collection begins and ends. There are two of them, for players who have come a different way.</summary>
public sealed partial class CollectActivityServices
{
    private static readonly TimeSpan longest = TimeSpan.FromDays(14);

    /// <summary>Until the end; nothing when it is over.</summary>
    private TimeSpan Left => Clock.GetTimeLeft(m_collectActivityDate.EndTime, longest);

    private static int[]? First(string name) => ExcelMgr.GetInstance().Get<Tables.CollectActivity.Sheet2>(name)?.Collect;

    private static int[]? Second(string name) => ExcelMgr.GetInstance().Get<Tables.CollectActivity.Sheet3>(name)?.Collect;

    /// <summary>The second one may run on into the next week.</summary>
    private bool OpenActivity() => !Clock.LiesAhead(m_collectActivityDate.EndTime, longest) && (Open(First, weeksAgo: 0) || Open(Second, weeksAgo: 0) || Open(Second, weeksAgo: 1));

    private bool Open(Func<string, int[]?> table, int weeksAgo)
    {
        int Value(string name) => table(name) is [var value, ..] ? value : 0;

        var now = Clock.GetUtcDateTime();
        var start = Clock.GetUtcDateTimeWeekFirstDayMon(weeksAgo).AddSeconds(Value("startTime"));
        var end = start.AddSeconds(Value("endTime"));
        if (start > now || end - now < TimeSpan.FromSeconds(1) || !EventLevel.IsReached(Value("level"))) return false;
        if (table("tabulation") is not { Length: > 0 } stages) return false;
        m_collectActivityDate = new CollectActivityDate
        {
            id = Value("id"), collectActivityEnum = CollectActivityEnum.Open, EndTime = end, tabulation = [.. stages], popup = true,
            failTitle = Value("failTitle"), failDescribe = Value("failDescribe"), introduceTitle = Value("introduceTitle"), introduceDescribe = Value("introduceDescribe"),
            quitDescribeCollectAndThirdOrder = Value("quitDescribeCollectAndThirdOrder"), quitDescribeCollect = Value("quitDescribeCollect"),
        };
        Save();
        MessageCenter.Tell(ProConst.MESSAGE_MAIN_COLLECT_INIT);
        return true;
    }

    private void WaitForEnd()
    {
        Clock.ClearTimer(endTimer);
        if (ended.GoesOn(ref m_collectActivityDate, IsOpen)) MessageCenter.Tell(ProConst.MESSAGE_MAIN_COLLECT_INIT);
        if (!IsOpen) return;
        if (Left > TimeSpan.Zero)
        {
            Clock.WaitUntil(ref endTimer, m_collectActivityDate.EndTime, WaitForEnd);
            return;
        }
        using var together = DataMgr.Together();
        ended.Keep(m_collectActivityDate);
        Close();
        MessageCenter.Tell(ProConst.MESSAGE_COLLECT_CLOSE);
    }

    private void Close()
    {
        (m_collectActivityDate.collectActivityEnum, m_collectActivityDate.popup) = (CollectActivityEnum.NotOpen, false);
        Save();
    }
}
