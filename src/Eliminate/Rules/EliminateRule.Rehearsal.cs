namespace EliminateModule;

using MatchInfor = DynamicStrategyGeneratePropInfor.MatchInfor;

/// <summary>What would match on a board that does not exist yet.</summary>
public sealed partial class EliminateRule
{
    /// <param name="gridStates">For each cell the colours that it may hold, a bit each.</param>
    /// <param name="isInteractionShape">Specials are to be one swap away instead of complete.</param>
    /// <returns>For each kind of match its places, which may share cells.</returns>
    public List<List<MatchInfor>> RehearsalMatchSynthetic(int[,] gridStates, bool isInteractionShape)
    {
        var grids = manager.GetCurrentGrids()!;
        var swaps = isInteractionShape ? SwapMap.Within(SwappableCells(grids), grids) : default;
        var matches = new List<List<MatchInfor>>();
        foreach (var _ in MatchKinds.Complete) matches.Add([]);
        for (int colour = 0; colour < matchTypes.Length; colour++)
        {
            UInt128 cells = 0;
            for (int h = 0; h < CellSet.Height; h++)
                for (int w = 0; w < CellSet.Width; w++)
                    if ((gridStates[h, w] & 1 << colour) != 0) cells |= CellSet.Of(h, w);
            for (int kind = 0; kind < matches.Count; kind++)
                Rehearse(matchTypes[colour], cells, (isInteractionShape && kind < MatchKinds.Plain ? MatchKinds.OneSwapAway : MatchKinds.Complete)[kind], swaps, matches[kind]);
        }
        return matches;
    }

    /// <summary>Lists the places of one kind, at most one for each lower left corner. Nothing is taken away, so they may overlap.</summary>
    private static void Rehearse(EliminateItemType colour, UInt128 cells, MatchKind kind, in SwapMap swaps, List<MatchInfor> matches)
    {
        for (var corners = kind.CornersIn(cells, swaps); corners != 0;)
        {
            int corner = corners.TakeFirst();
            var shape = kind.FirstAt(corner, cells, swaps)!;
            var (bornH, bornW) = Math.DivRem(corner + shape.Center, CellSet.Width);
            matches.Add(new() { syntheticType = kind.Special, matchType = colour, Cells = shape.CellsAt(corner), syntheticIndexH = bornH, syntheticIndexW = bornW });
        }
    }
}
