namespace EliminateModule;

/// <summary>A cell in the rehearsal, with the roads that lead from it and to it.</summary>
internal sealed class RGrid(EliminateGrid grid, bool freezeMatch, bool enableFall)
{
    public readonly EliminateGrid grid = grid;
    public readonly bool freezeMatch = freezeMatch;
    public readonly bool enableFall = enableFall;
    public readonly EliminateSpawn? spawner = grid.GetSpawner();

    /// <summary>The planned piece in the cell.</summary>
    public RItem? rItem;

    /// <summary>The deeper on a busy road, the more; such cells fill first.</summary>
    public int weight = -1;

    public FromPathType fromPathType;

    /// <summary>How many side streams have joined the road up to here.</summary>
    public int toSubHeadCount;

    /// <summary>Where a piece falls straight on or through a portal.</summary>
    public RGrid? mainRoad;

    public readonly List<RGrid> subRoads = [];
    public RGrid? mainPreRoad;
    public readonly List<RGrid> subPreRoads = [];

    // The plan for the real cell.
    public readonly List<RItem> passItems = [];
    public readonly List<RItem> spawnRItems = [];
    public readonly List<DynamicStrategyGeneratePropInfor.MatchInfor> matchInfors = [];

    /// <summary>How pieces get here.</summary>
    public enum FromPathType { None, SubHead, FromStraight, FromSpawnStraight }

    public int Cell => grid.hIndex * CellSet.Width + grid.wIndex;

    public void InitializeRoad(RGrid?[] rGrids)
    {
        if (grid.ExistPortal(out _, out _, out var far) && Of(far!) is { } freight) SetMainRoad(freight);
        grid.GetNextGrids(out var nextGrids, out bool[] straights);
        for (int i = 0; i < nextGrids.Length; i++)
        {
            if (Of(nextGrids[i]) is not { } road) continue;
            if (straights[i] && mainRoad is null) SetMainRoad(road);
            else
            {
                subRoads.Add(road);
                road.subPreRoads.Add(this);
            }
        }

        RGrid? Of(EliminateGrid cell) => rGrids[cell.hIndex * CellSet.Width + cell.wIndex];
    }

    private void SetMainRoad(RGrid road) => (mainRoad, road.mainPreRoad) = (road, this);

    /// <summary>The cell and all that its pieces fall through straight. Portals may close the road to a ring: it ends where it began.</summary>
    public IEnumerable<RGrid> Road()
    {
        int length = 0;
        for (var cell = this; cell is not null && length < EliminateConstant.GetTotalGridCount(); cell = cell.mainRoad, length++) yield return cell;
    }
}
