using System.Globalization;
using UIFramework;

namespace MatchGame;

/// <summary>The races run in windows of equal length with a pause between them, from one first moment on.</summary>
public readonly record struct HotAirBalloonSchedule(DateTime First, int Length, int Pause)
{
    public static HotAirBalloonSchedule Current
    {
        get
        {
            int start = Number("startTime");
            return new(TimeMgr.ConvertUtcTime(start), Number("endTime") - start, Number("intervalPeriod"));
        }
    }

    private int Period => Length + Pause;

    /// <summary>So many wins in a row end the race of that stage.</summary>
    public static int Target(int stage) => Number(string.Create(CultureInfo.InvariantCulture, $"stage{stage + 1}"));

    public static int Number(string id) => ExcelMgr.GetInstance().Get<Tables.HotAirBalloonActivity.common>(id)?.Num ?? 0;

    /// <summary>Both ends belong to a window. Before the first one begins it is open already.</summary>
    public bool IsOpen(DateTime now) => Passed(now) - Index(now) * Period <= Length;

    /// <summary>The window of that moment; in a pause the one before.</summary>
    public (DateTime Start, DateTime End) Window(DateTime now)
    {
        var start = First.AddSeconds(Index(now) * Period);
        return (start, start.AddSeconds(Length));
    }

    private long Passed(DateTime now) => Math.Max(0, (long)(now - First).TotalSeconds);

    private long Index(DateTime now) => Period == 0 ? 0 : Passed(now) / Period;
}
