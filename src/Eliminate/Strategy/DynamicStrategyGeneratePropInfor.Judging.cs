using Engine;

namespace EliminateModule;

using PropSegment = EliminateDynamicStrategy.PropSegment;

/// <summary>Which segment acts in a move, and whether a real match is the planned one.</summary>
public sealed partial class DynamicStrategyGeneratePropInfor
{
    public const int SHAPE_STATE_OK = 0;

    /// <summary>Not now: it is found again once the board has come to rest.</summary>
    public const int SHAPE_STATE_DISCARD = 1;

    /// <summary>It happens, but the plan is void.</summary>
    public const int SHAPE_STATE_WRONG = 2;

    /// <summary>The work left on each target: at the start of the level and before each move.</summary>
    private readonly List<int[]> targetCountList = [];

    public void RecordTargetCounts(LevelState state, bool isStart)
    {
        if (isStart) targetCountList.Clear();
        if (state.Targets is not { } targets || manager.GetCurrentGrids() is not { } grids) return;
        targetCountList.Add(Array.ConvertAll(targets, target => new TargetWork(grids, state).Of(target.Type)));
        if (!manager.IsLogEnable()) return;
        var lines = targetCountList.Select((counts, i) =>
            $"{i} : {string.Concat(targets.Zip(counts, (target, count) => $"{target.Type}={count} \t"))}总量={counts.Sum()}"
            + (i > 0 ? $" \t变化量= {targetCountList[i - 1].Sum() - counts.Sum()}" : ""));
        Log.Info($"目标数量记录\n{string.Join('\n', lines)}");
    }

    /// <summary>The first segment that is qualified and whose conditions hold now.</summary>
    public PropSegment? JudgeCondition(PropSegment[] propSegments, int interactionUsedCount, int interactionTotalCount, int interactionLeftCount)
    {
        int left = targetCountList.Count > 0 ? targetCountList[^1].Sum() : 0;
        int all = Math.Max(targetCountList.Count > 0 ? targetCountList[0].Sum() : 0, 1);
        float done = targetCountList.Count > 0 ? Math.Max(1 - (float)left / all, 0) : -1;
        return Array.Find(propSegments, segment => segment.isQualified && ActsNow(segment.condition) && IsEnoughStepNotGenerateProp(segment));

        bool ActsNow(PropSegment.Condition when) =>
            Holds(when.targetRates, done)
            && Holds(when.targetLeftNumbers, left)
            && (when.targetAdvanceStep < 1 || (interactionUsedCount >= when.targetAdvanceStep && Advances(when)))
            && Holds(when.stepRates, (float)interactionUsedCount / interactionTotalCount)
            && (when.stepGap < 1 || interactionUsedCount % (when.stepGap + 1) == 0)
            && Holds(when.stepLeft, interactionLeftCount);

        bool Advances(PropSegment.Condition when)
        {
            int advance = Advance(when.targetAdvanceStep);
            return Holds(when.targetAdvanceRate, (float)advance / all) && Holds(when.targetAdvanceNumber, advance);
        }

        static bool Holds(System.Numerics.Vector2[] ranges, float value) => ranges.Length == 0 || EliminateDynamicStrategy.Covers(ranges, value);
    }

    /// <summary>What the last moves did for the targets. New work that came in between takes nothing away.</summary>
    private int Advance(int moves)
    {
        int advance = 0;
        for (int i = Math.Max(targetCountList.Count - moves, 1); i < targetCountList.Count; i++)
            advance += targetCountList[i - 1].Zip(targetCountList[i], (before, after) => Math.Max(before - after, 0)).Sum();
        return advance;
    }

    private bool IsEnoughStepNotGenerateProp(PropSegment segment) =>
        segment.condition.NotGenerateSteps.Zip(notGenerateSteps, (asked, steps) => asked <= 0 || steps >= asked).All(enough => enough);

    /// <summary>What the plan says to a match that falling pieces have made.</summary>
    public int JudgeShape(EliminateReactInfo shapeResult, EliminateGrid?[,] grids)
    {
        if (!IsEnabled()) return SHAPE_STATE_OK;
        MatchInfor? plan = null;
        UInt128 matched = 0;
        foreach (var item in shapeResult.matchItems!)
        {
            var cell = item.GetContainGrid()!;
            matched |= CellSet.Of(cell);
            if (cell.GetDynamicStrategySyntheticPropMatchInfor() is not { } planned) continue;
            if (plan is not null && plan != planned) return SHAPE_STATE_DISCARD;
            plan = planned;
        }
        if (plan is null) return SHAPE_STATE_DISCARD;

        var colour = shapeResult.matchItems[0].GetItemType();
        if (colour != plan.matchType) return SHAPE_STATE_WRONG;
        for (var missing = plan.Cells & ~matched; missing != 0;)
            if (grids.At(missing.TakeFirst())?.GetMatchItem() is { dying: false } other && !other.IsItemBusy() && other.GetItemType() != colour) return SHAPE_STATE_WRONG;
        return (matched & ~plan.Cells) == 0 && shapeResult.syntheticType == plan.syntheticType ? SHAPE_STATE_OK : SHAPE_STATE_DISCARD;
    }
}
