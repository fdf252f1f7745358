using Engine;
using Adjust = MatchGame.Tables.TrackEventData.Adjust;

namespace MatchGame;

/// <summary>A row of the attribution table, ready to be compared with events.</summary>
public sealed class AdjustEventInfo
{
    public const int ConditionTypeNone = 0;
    public const int ConditionTypeEqual = 1;
    public const int ConditionTypeBetween = 2;

    /// <summary>The event's first detail is this text.</summary>
    internal const int ConditionTypeKey = 3;

    private readonly Adjust excelData;

    public AdjustEventInfo(Adjust excelData)
    {
        this.excelData = excelData;
        Condition = ConditionType switch
        {
            ConditionTypeEqual or ConditionTypeKey => [excelData.condition],
            ConditionTypeBetween => ParseInterval(excelData.condition.Trim()),
            _ => [],
        };
    }

    /// <summary>What attribution calls the event.</summary>
    public string AdjustID => excelData.adjustID;

    public string EventName => excelData.eventName;

    public string NickName => excelData.nickName;

    public string Note => excelData.note;

    public int ConditionType => excelData.conditionType;

    /// <summary>1 once, 2 always, 3 once a day.</summary>
    public int TrackFrequency => excelData.trackFrequency;

    public bool Firebase => excelData.firebase == 1;

    /// <summary>
    /// The threshold or the text; for an interval the lower bound, 1 when it is closed, and the same for the upper one. Whatever the
    /// brackets say, the lower bound belongs to the interval and the upper one doesn't.
    /// </summary>
    public string[] Condition { get; }

    private string[] ParseInterval(string text)
    {
        if (text.Length < 2 || text[1..^1].Split(',') is not [var lower, var upper])
        {
            ReportInterval();
            return ["", "", "", ""];
        }
        return
        [
            lower == "#" ? "-999999999.0" : lower, Closed(text[0], '[', '('),
            upper == "#" ? "999999999.0" : upper, Closed(text[^1], ']', ')'),
        ];
    }

    private string Closed(char bracket, char closed, char open)
    {
        if (bracket != closed && bracket != open) ReportInterval();
        return bracket == closed ? "1" : bracket == open ? "0" : "";
    }

    private void ReportInterval() => Log.Error($"adjust打点数据区间配置错误，adjustID->{AdjustID}");
}
