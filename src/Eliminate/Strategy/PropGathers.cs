namespace EliminateModule;

/// <summary>Which specials pull one another together, and how near each cell is to those already planned.</summary>
internal sealed class PropGathers
{
    private const int PropDistanceMaxWeight = 8_000_000;
    private const int PropDistanceWeight = 100_000;

    /// <summary>Takes the cells up to three steps from every special that pulls.</summary>
    public const int propDistanceWeightThreshold = 7_700_000;

    private readonly bool[,] pulls = new bool[MatchKinds.Plain, MatchKinds.Plain];
    private readonly int[][] weights = new int[MatchKinds.Plain][];

    /// <param name="gatherPropArrays">For each kind of special those that it should stand near.</param>
    public PropGathers(EliminateDynamicStrategy.PropSegment.PropType[][] gatherPropArrays)
    {
        for (int kind = 0; kind < gatherPropArrays.Length; kind++)
            foreach (int other in gatherPropArrays[kind])
                pulls[kind, other] = pulls[other, kind] = true;
        for (int kind = 0; kind < weights.Length; kind++) weights[kind] = new int[EliminateConstant.GetTotalGridCount()];
    }

    /// <summary>The weights of a special's cells.</summary>
    public int[] this[int kind] => weights[kind];

    public void Reset()
    {
        foreach (int[] grid in weights) Array.Fill(grid, PropDistanceMaxWeight);
    }

    /// <summary>Where several specials pull, the farthest counts.</summary>
    public void UpdatePropGatherWeights(int kind, int centerH, int centerW)
    {
        for (int other = 0; other < weights.Length; other++)
            if (pulls[kind, other])
                for (int cell = 0; cell < weights[other].Length; cell++)
                {
                    var (h, w) = Math.DivRem(cell, CellSet.Width);
                    weights[other][cell] = Math.Min(weights[other][cell], PropDistanceMaxWeight - PropDistanceWeight * (Math.Abs(centerH - h) + Math.Abs(centerW - w)));
                }
    }
}
