using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

using PropSegment = EliminateDynamicStrategy.PropSegment;

/// <summary>
/// Decides move by move whether specials should form, and where. For that it rehearses the coming falls and matches on a copy of the
/// board, chooses the colours of the pieces still to come, and writes a plan into the cells and spawners; the board then follows it.
/// When something else happens, it plans anew.
/// </summary>
public sealed partial class DynamicStrategyGeneratePropInfor(EliminateManager manager)
{
    /// <summary>In one-swap plans any number of plain matches may happen.</summary>
    private const int AnyNumber = 100;

    private const int Plain = MatchKinds.Plain;

    /// <summary>The specials in the order of all lists here; plain matches come after them.</summary>
    private static readonly EliminateItemType[] IndexToPropType = [Exchange, Bomb, Horizon, Vertical, Missle];

    // What is still wanted in this move, by kind: made by falling pieces, and left to the player one swap away.
    private int[] wish = new int[Plain + 1];
    private int[] interWish = new int[Plain + 1];
    private PropGathers gathers = new([]);
    private PropGathers interGathers = new([]);

    private int[] originWish = new int[Plain + 1];
    private readonly int[] made = new int[Plain + 1];

    /// <summary>Moves since a special of the kind was last made.</summary>
    private readonly int[] notGenerateSteps = new int[Plain];

    private PropSegment? segment;
    private RehearsalState rehearsalState;
    private int roundExcuteTimes;
    private int roundExcuteDepth;

    /// <summary>No plan stands on the board.</summary>
    private bool isCleared = true;

    /// <summary>How much of the wish was planned.</summary>
    public enum RehearsalState { None, Part, Whole }

    /// <summary>How much of the wish came true.</summary>
    public enum GenerateState { None, Part, Whole }

    /// <summary>A segment acts in this move.</summary>
    public bool IsEnabled() => segment is not null;

    public string GetSegmentName() => segment?.name ?? "";

    /// <summary>Begins a move, or a level, with the segment that is to act; without one the board is free.</summary>
    public void ResetInfor(PropSegment? segment, bool isStart)
    {
        this.segment = segment;
        if (segment is not null) Apply(segment);
        else
        {
            (wish, interWish) = (new int[Plain + 1], new int[Plain + 1]);
            if (manager.GetCurrentGrids() is { } grids) ClearAllDynamicPath(grids);
            if (manager.IsLogEnable()) Log.Info("<color=gray>无策略</color>");
        }
        originWish = [.. wish];
        Array.Clear(made);
        rehearsalState = RehearsalState.None;
        for (int kind = 0; kind < Plain; kind++) notGenerateSteps[kind] = isStart ? 0 : notGenerateSteps[kind] + 1;
    }

    private void Apply(PropSegment segment)
    {
        var asked = segment.generate;
        wish = Array.ConvertAll(asked.Ranges, Draw);
        interWish = [.. Array.ConvertAll(asked.InterRanges, Draw), AnyNumber];
        (gathers, interGathers) = (new(asked.Gathers), new(asked.InterGathers));
        roundExcuteTimes = (int)manager.StrategyDice.Between(asked.times.X, asked.times.Y);
        roundExcuteDepth = (int)manager.StrategyDice.Between(asked.depth.X, asked.depth.Y);
        if (segment.condition.clearNotGenerateStepCount) Array.Clear(notGenerateSteps);
        if (manager.IsLogEnable()) Log.Info($"<color=orange>策略 {segment.name}</color>");

        int Draw(Vector2 range) => manager.StrategyDice.Between(FloatToInt(range.X), FloatToInt(range.Y) + 1);
    }

    /// <summary>Whole numbers may come out of calculations a little too small.</summary>
    private static int FloatToInt(float value) => (int)(value + 0.01f);

    /// <summary>Takes the plan off the board; false when there was none.</summary>
    public bool ClearAllDynamicPath(EliminateGrid?[,] grids)
    {
        if (isCleared) return false;
        foreach (var grid in grids) ClearPlan(grid);
        return isCleared = true;
    }

    private static void ClearPlan(EliminateGrid? grid)
    {
        grid?.SetDynamicStrategyItemIDs(null);
        grid?.ResetSpawnerDynamicStrategyItems();
        grid?.SetDynamicStrategySyntheticProp(null);
    }

    /// <summary>No cell waits for a piece that is gone.</summary>
    public void ClearDestroyedItemID(EliminateItem destroyedItem, EliminateGrid?[,] grids)
    {
        if (isCleared || destroyedItem.DynamicStrategyID == -1 || destroyedItem.layer != EliminateLayer.Middle) return;
        foreach (var grid in grids) grid?.RemoveDynamicStrategyItemID(destroyedItem.DynamicStrategyID);
    }

    /// <summary>A special was made.</summary>
    public void ChangePropCount(EliminateItemType propType, int count)
    {
        int kind = Array.IndexOf(IndexToPropType, propType);
        if (kind < 0) return;
        wish[kind] = Math.Max(wish[kind] + count, 0);
        notGenerateSteps[kind] = 0;
        made[kind]++;
    }

    /// <summary>A match made no special.</summary>
    public void ChangeMatchCount()
    {
        wish[Plain] = Math.Max(wish[Plain] - 1, 0);
        made[Plain]++;
    }

    public int GetPropCount(EliminateItemType propType) => Array.IndexOf(IndexToPropType, propType) is >= 0 and var kind ? wish[kind] : 0;

    /// <summary>How the move went; none when no segment acted.</summary>
    public void GetRoundExecuteState(out EliminateStrategyGeneratePropInforItem? item)
    {
        item = null;
        if (segment is null) return;
        int best = Array.FindIndex(originWish, count => count > 0);
        if (best < 0) best = Plain;
        int least = Array.FindLastIndex(originWish, Plain - 1, count => count > 0);
        item = new()
        {
            strategyName = segment.name,
            rehearsalState = rehearsalState,
            generateState = JudgeMade(),
            generateAdvanced = made.AsSpan(0, best).ContainsAnyExcept(0),
            generateExceed = Enumerable.Range(0, Plain).Any(kind => made[kind] > originWish[kind]),
            generateLower = made.AsSpan(Math.Max(least + 1, 1)..Plain).ContainsAnyExcept(0),
            generateExchangeNumber = made[0],
            generateBombNumber = made[1],
            generateHorizonNumber = made[2],
            generateVerticalNumber = made[3],
            generateMissileNumber = made[4],
            matchNumber = made[Plain],
        };
    }

    /// <summary>Plain matches count only where no special was wished for.</summary>
    private GenerateState JudgeMade()
    {
        var counted = IsUsedUp(originWish) ? Plain..(Plain + 1) : 0..Plain;
        var (asked, came) = (originWish[counted], made[counted]);
        if (asked.All(count => count == 0)) return GenerateState.None;
        if (came.Zip(asked).All(kind => kind.First >= kind.Second)) return GenerateState.Whole;
        return came.Any(count => count > 0) ? GenerateState.Part : GenerateState.None;
    }
}
