using System.Globalization;
using Engine;
using UIFramework;
using Adjust = MatchGame.Tables.TrackEventData.Adjust;

namespace MatchGame;

/// <summary>Tells attribution of those events that its table names, as often as the table says.</summary>
public sealed class TrackerAdjust : TrackerBase
{
    private readonly IAttributionAgent adjustAgent = NativeAgents.Current.Attribution;

    // The last row of an event decides which kind of its rows counts.
    private readonly Dictionary<string, int> conditionTypeMap = [];
    private readonly Dictionary<string, AdjustEventInfo> _eventInfoMap0 = [];
    private readonly Dictionary<string, List<AdjustEventInfo>> _eventInfoMap1 = [];
    private readonly Dictionary<string, List<AdjustEventInfo>> _eventInfoMap2 = [];
    private readonly Dictionary<string, AdjustEventInfo> _eventInfoMap3 = [];

    /// <summary>After an event was sent.</summary>
    public event AdjustEvent? OnTrackEvent;

    public override void Initialize(object? data)
    {
        foreach (var row in ExcelMgr.GetInstance().GetList<Adjust>() ?? []) Add(row);
    }

    public override void TrackEvent(string eventName, string?[]? details)
    {
        if (!conditionTypeMap.TryGetValue(eventName, out int type)) return;
        if (type == AdjustEventInfo.ConditionTypeNone)
        {
            Send(_eventInfoMap0[eventName]);
            return;
        }
        if (details is not [var detail, ..]) return;
        switch (type)
        {
            case AdjustEventInfo.ConditionTypeEqual:
                Send(detail, _eventInfoMap1[eventName], static (row, value) => Parse(row.Condition[0]) <= value);
                break;
            case AdjustEventInfo.ConditionTypeBetween:
                Send(detail, _eventInfoMap2[eventName], static (row, value) => Parse(row.Condition[0]) <= value && value < Parse(row.Condition[2]));
                break;
            case AdjustEventInfo.ConditionTypeKey:
                if (_eventInfoMap3.TryGetValue(Key(eventName, detail), out var info)) Send(info);
                break;
        }
    }

    public void Add(Adjust row)
    {
        var info = new AdjustEventInfo(row);
        conditionTypeMap[row.eventName] = row.conditionType;
        switch (row.conditionType)
        {
            case AdjustEventInfo.ConditionTypeNone: _eventInfoMap0[row.eventName] = info; break;
            case AdjustEventInfo.ConditionTypeEqual: List(_eventInfoMap1).Add(info); break;
            case AdjustEventInfo.ConditionTypeBetween: List(_eventInfoMap2).Add(info); break;
            case AdjustEventInfo.ConditionTypeKey: _eventInfoMap3[Key(row.eventName, row.condition)] = info; break;
        }

        List<AdjustEventInfo> List(Dictionary<string, List<AdjustEventInfo>> map) =>
            map.TryGetValue(row.eventName, out var rows) ? rows : map[row.eventName] = [];
    }

    private static string Key(string eventName, string? detail) => $"[{eventName}][{detail}]";

    /// <summary>Null compares with nothing.</summary>
    private static float? Parse(string? text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : null;

    private void Send(string? detail, List<AdjustEventInfo> rows, Func<AdjustEventInfo, float, bool> matches)
    {
        if (Parse(detail) is not { } value)
        {
            Log.Error($"adjust打点，condition解析失败->{detail}");
            return;
        }
        foreach (var row in rows)
            if (matches(row, value)) Send(row);
    }

    private void Send(AdjustEventInfo row)
    {
        if (!GameTrackData.AdjustTrackAble(row.AdjustID, row.TrackFrequency)) return;
        Log.Info($"adjust_track->[{row.AdjustID}]->[{row.Note}]}}");
        adjustAgent.trackEvent(row.AdjustID);
        if (row.TrackFrequency != GameTrackData.Always) GameTrackData.MarkAdjustTrack(row.AdjustID);
        OnTrackEvent?.Invoke(row);
    }
}
