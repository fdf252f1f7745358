namespace EliminateModule;

using MatchInfor = DynamicStrategyGeneratePropInfor.MatchInfor;

/// <summary>
/// Chooses which of all the matches that are possible at one moment of a rehearsal are to happen. Matches of a better kind, on surer
/// cells and nearer to the specials that they belong with come first.
/// </summary>
/// <param name="wholeMatchInfors">The possible matches by kind, the best kind first.</param>
/// <param name="certainAndPathWeights">How sure and how deep each cell is.</param>
/// <param name="isSpawnItemGrids">The cells whose piece has no colour yet.</param>
/// <param name="occupationWholeList">For each colour the cells that have it.</param>
internal sealed class ShapeChoice(List<List<MatchInfor>> wholeMatchInfors, int[] certainAndPathWeights, UInt128 isSpawnItemGrids, UInt128[] occupationWholeList)
{
    private static readonly int[] emptyWeights = new int[EliminateConstant.GetTotalGridCount()];

    /// <summary>In the order of their choice.</summary>
    public List<MatchInfor> Chosen { get; } = [];

    /// <summary>Leaves out what something surer forestalls, and what would become a larger match than it seems.</summary>
    public void DeleteOverlapResult()
    {
        UInt128 certain = 0;
        foreach (var kind in wholeMatchInfors)
            kind.RemoveAll(shape =>
            {
                if ((shape.Cells & certain) != 0) return true;
                if ((shape.Cells & isSpawnItemGrids) == 0) certain |= shape.Cells;
                return false;
            });

        // Two matches of a colour that need the same new pieces are one. These are kept by colour and by their first cell.
        int cellCount = certainAndPathWeights.Length;
        var needed = new List<UInt128>?[occupationWholeList.Length * cellCount];
        foreach (var kind in wholeMatchInfors)
            kind.RemoveAll(shape =>
            {
                int colour = ColourOf(shape) * cellCount;
                for (var cells = shape.Cells; cells != 0;)
                    if (HoldsOne(shape.Cells, needed[colour + cells.TakeFirst()])) return true;
                if ((shape.Cells & isSpawnItemGrids) is var own && own != 0) (needed[colour + (int)UInt128.TrailingZeroCount(own)] ??= []).Add(own);
                return false;
            });
    }

    private static bool HoldsOne(UInt128 cells, List<UInt128>? parts)
    {
        if (parts is null) return false;
        foreach (var part in parts)
            if ((part & ~cells) == 0) return true;
        return false;
    }

    /// <summary>Chooses specials, up to the wished number of each kind.</summary>
    /// <param name="propCounts">The wish.</param>
    /// <param name="gathers">Pulls specials together.</param>
    /// <param name="weightThreshold">How near they must be.</param>
    /// <param name="isPropGenerateDone">They are only to be prepared: the player makes them with a swap.</param>
    public void FilterPropMatchResult(int[] propCounts, PropGathers gathers, int weightThreshold, bool isPropGenerateDone)
    {
        for (int kind = 0; kind < MatchKinds.Plain; kind++)
        {
            Weigh(kind, gathers[kind], bornCellCounts: !isPropGenerateDone);
            Choose(kind, propCounts[kind], weightThreshold, shape => (-shape.maxWeight, -shape.totalWeight, shape.index),
                shape => gathers.UpdatePropGatherWeights(kind, shape.syntheticIndexH, shape.syntheticIndexW));
        }
    }

    /// <summary>Chooses plain matches.</summary>
    public void FilterMatchResult(int matchCount)
    {
        Weigh(MatchKinds.Plain, emptyWeights, bornCellCounts: false);
        Choose(MatchKinds.Plain, matchCount, 0, shape => (-shape.totalWeight, -shape.maxWeight, shape.index), null);
    }

    private void Weigh(int kind, int[] propDistanceWeights, bool bornCellCounts)
    {
        var shapes = wholeMatchInfors[kind];
        for (int i = 0; i < shapes.Count; i++)
        {
            var shape = shapes[i];
            (shape.index, shape.maxWeight, shape.totalWeight) = (i, 0, 0);
            for (var cells = shape.Cells; cells != 0;)
            {
                int cell = cells.TakeFirst(), weight = certainAndPathWeights[cell] + propDistanceWeights[cell];
                shape.minWeight = Math.Min(shape.minWeight, weight);
                shape.maxWeight = Math.Max(shape.maxWeight, weight);
                shape.totalWeight += weight;
            }
            if (bornCellCounts) shape.maxWeight = certainAndPathWeights[shape.BornCell] + propDistanceWeights[shape.BornCell];
        }
    }

    private void Choose(int kind, int count, int weightThreshold, Func<MatchInfor, (int, int, int)> order, Action<MatchInfor>? onChosen)
    {
        if (count <= 0) return;
        var shapes = wholeMatchInfors[kind];
        var gone = new HashSet<MatchInfor>();
        var candidates = shapes.OrderBy(order).ToList();
        for (int i = 0; i < candidates.Count && count > 0 && candidates[i].maxWeight >= weightThreshold; i++)
        {
            var shape = candidates[i];
            if (gone.Contains(shape) || IsCoverHighPriorityOrHighWeightShape(kind, shape, gone)) continue;
            Chosen.Add(shape);
            onChosen?.Invoke(shape);
            count--;
            // A colour takes no second match that touches the first, nor one that touches other pieces of it.
            var taken = occupationWholeList[ColourOf(shape)] |= shape.Cells;
            foreach (var other in shapes.Skip(shape.index + 1).Concat(candidates.Skip(i + 1)))
                if ((other.Cells & taken) != 0 && !Chosen.Contains(other)) gone.Add(other);
            foreach (var lower in wholeMatchInfors.Skip(kind + 1)) lower.RemoveAll(other => (other.Cells & taken) != 0);
        }
        shapes.RemoveAll(gone.Contains);
    }

    /// <summary>Whether the board would make something else of the shape: a better match with what lies around it, or one that is ready sooner.</summary>
    private bool IsCoverHighPriorityOrHighWeightShape(int kind, MatchInfor shape, HashSet<MatchInfor> gone)
    {
        var shapes = wholeMatchInfors[kind];
        var occupied = occupationWholeList[ColourOf(shape)] | shape.Cells;
        for (int i = 0; i < shape.index; i++)
            if ((shapes[i].Cells & ~occupied) == 0 && !gone.Contains(shapes[i])) return true;
        for (int better = 0; better < kind; better++)
            foreach (var other in wholeMatchInfors[better])
                if ((other.Cells & ~occupied) == 0) return true;

        if ((shape.Cells & ~isSpawnItemGrids) == 0) return false;
        for (int i = shape.index + 1; i < shapes.Count; i++)
            if (shapes[i].minWeight > shape.minWeight && (shapes[i].Cells & shape.Cells) != 0 && !gone.Contains(shapes[i])) return true;
        for (int lower = kind + 1; lower < wholeMatchInfors.Count; lower++)
            foreach (var other in wholeMatchInfors[lower])
                if (other.minWeight > shape.minWeight && (other.Cells & shape.Cells) != 0) return true;
        return false;
    }

    private static int ColourOf(MatchInfor shape) => shape.matchType - EliminateItemType.Match1;
}
