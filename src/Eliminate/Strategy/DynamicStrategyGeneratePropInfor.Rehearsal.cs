namespace EliminateModule;

public sealed partial class DynamicStrategyGeneratePropInfor
{
    /// <summary>A rehearsal in which everything was known from the start and nothing came of it costs more of the budget.</summary>
    private const int FruitlessCost = 10;

    private int lastID;

    /// <summary>Plays the falls and matches to come, makes the wished specials happen in them, and writes that down as the board's plan.</summary>
    public void Rehearsal()
    {
        if (segment is null || manager.GetCurrentGrids() is not { } grids) return;
        roundExcuteTimes--;
        // Lessons need the board as it is, and in bonus time the spawners follow no plan.
        if (manager.ShouldTutoral() || manager.isWin || roundExcuteTimes < 1)
        {
            ClearAllDynamicPath(grids);
            return;
        }

        var board = new RehearsalBoard(grids, manager, lastID);
        var run = new Run(this, manager, board);
        run.Play(roundExcuteDepth);
        if (run is { MadeSpecials: false, SawNewPieces: false }) roundExcuteTimes = Math.Max(roundExcuteTimes - FruitlessCost, 0);

        foreach (var grid in grids) ClearPlan(grid);
        board.WritePlan();
        (lastID, isCleared) = (board.LastID, false);
        if (run.IsFulfilled) rehearsalState = RehearsalState.Whole;
        else if (rehearsalState == RehearsalState.None && (run.MadeSpecials || (run.MadeMatches && originWish[Plain] >= 1))) rehearsalState = RehearsalState.Part;
    }

    private static bool IsUsedUp(int[] wish) => !wish.AsSpan(0, Plain).ContainsAnyExcept(0);

    /// <summary>One rehearsal: cascade by cascade, first for what falling pieces are to make, then for what the player is to find.</summary>
    private sealed class Run(DynamicStrategyGeneratePropInfor planner, EliminateManager manager, RehearsalBoard board)
    {
        private int[] left = [.. planner.wish];

        /// <summary>The specials are only prepared: a swap will make them.</summary>
        private bool isOneSwap;

        private bool isInterWishUsedUp = IsUsedUp(planner.interWish);

        /// <summary>Specials wait until the open part of the board is deep enough for them.</summary>
        private bool holdsSpecials = true;

        public bool MadeSpecials { get; private set; }

        public bool MadeMatches { get; private set; }

        public bool SawNewPieces { get; private set; }

        public bool IsFulfilled => isOneSwap && isInterWishUsedUp;

        private PropGathers Gathers => isOneSwap ? planner.interGathers : planner.gathers;

        public void Play(int depth)
        {
            GoOnToSwaps();
            for (; depth > 0; depth--)
            {
                board.Fill();
                if (!IsFulfilled && PlayCascade()) continue;
                board.MutualSetGrids();
                return;
            }
        }

        private void GoOnToSwaps()
        {
            if (isOneSwap || !IsUsedUp(left) || left[Plain] > 0) return;
            (isOneSwap, left) = (true, [.. planner.interWish]);
        }

        /// <summary>False when the next one is not worth while.</summary>
        private bool PlayCascade()
        {
            var undecided = board.Undecided();
            SawNewPieces |= undecided != 0;
            var chosen = Choose(undecided);
            bool advances = chosen.Exists(match => match.syntheticType != EliminateItemType.None || (match.Cells & ~undecided) != 0);
            if (chosen.Count == 0 || (!advances && left[Plain] <= 0)) return false;

            foreach (var match in chosen) Apply(match);
            foreach (var match in chosen)
                if (!IsPrepared(match))
                    for (var cells = match.Cells; cells != 0;) board.DeleteNeighbor(cells.TakeFirst(), match.matchType);
            board.SettlePassing();

            if (!isOneSwap) GoOnToSwaps();
            else if (IsUsedUp(left) && left[Plain] < 1) isInterWishUsedUp = true;
            return advances && !IsFulfilled;
        }

        private List<MatchInfor> Choose(UInt128 undecided)
        {
            int specials = left.Take(Plain).Sum();
            int openDepth = undecided == 0 ? 0 : CellSet.Height - (int)UInt128.TrailingZeroCount(undecided) / CellSet.Width;
            Gathers.Reset();
            var choice = new ShapeChoice(manager.RehearsalMatchSynthetic(board.GridsState(), isOneSwap), board.CertainAndPathWeights(), undecided, board.Colours());
            choice.DeleteOverlapResult();

            if (specials >= 1 && !(holdsSpecials && openDepth < specials))
                choice.FilterPropMatchResult(left, Gathers, PropGathers.propDistanceWeightThreshold, isOneSwap);
            holdsSpecials &= openDepth < specials;
            // Plain matches clear the way for specials.
            if (specials >= 1 && (choice.Chosen.Count == 0 || holdsSpecials)) choice.FilterMatchResult(int.MaxValue);
            if (choice.Chosen.Count == 0)
            {
                if (specials >= 1) choice.FilterPropMatchResult(left, Gathers, 0, isOneSwap);
                if (left[Plain] >= 1) choice.FilterMatchResult(left[Plain]);
            }
            return choice.Chosen;
        }

        private bool IsPrepared(MatchInfor match) => isOneSwap && match.syntheticType != EliminateItemType.None;

        private void Apply(MatchInfor match)
        {
            bool makesSpecial = match.syntheticType != EliminateItemType.None, isPrepared = IsPrepared(match);
            for (var cells = match.Cells; cells != 0;)
            {
                var cell = board[cells.TakeFirst()]!;
                cell.rItem!.itemType = match.matchType;
                if (!isPrepared) cell.matchInfors.Add(match);
                if (isPrepared || (makesSpecial && cell.Cell == match.BornCell)) cell.rItem.isReserved = true;
                else cell.rItem = null;
            }
            if (isPrepared && board[match.BornCell]?.rItem is { } gap) gap.isReserved = true;
            if (makesSpecial) MadeSpecials = true;
            else MadeMatches = true;
            int kind = makesSpecial ? Array.IndexOf(IndexToPropType, match.syntheticType) : Plain;
            left[kind] = Math.Max(left[kind] - 1, 0);
        }
    }
}
