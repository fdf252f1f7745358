namespace EliminateModule;

/// <summary>A cell that may get something, with its rank: the heaviest first, then by a number that was drawn for it.</summary>
internal sealed class RankedGrid(EliminateGrid grid) : IComparable<RankedGrid>
{
    public EliminateGrid Grid => grid;

    public int Weight { get; set; }

    public int Draw { get; set; }

    public int CompareTo(RankedGrid? other) =>
        (-Weight, Draw, grid.hIndex, grid.wIndex).CompareTo((-other!.Weight, other.Draw, other.Grid.hIndex, other.Grid.wIndex));
}
