using Engine;

namespace EliminateModule;

using static RGrid.FromPathType;

/// <summary>The board of a rehearsal: which piece will stand where once all has fallen, and the roads it takes.</summary>
internal sealed class RehearsalBoard
{
    private const int PathBaseWeight = 1;
    private const int PathExtraWeight = 15;
    private const int CertainWeight = 2000;
    private const int SpawnerWeight = 10200;
    private const int CellWeight = 10000;

    private readonly RGrid?[] rGrids = new RGrid?[EliminateConstant.GetTotalGridCount()];
    private readonly RGrid[] fillOrder;
    private readonly EliminateManager manager;
    private int lastID;

    /// <param name="grids">The page in play.</param>
    /// <param name="manager">Has the dice for the colours of new pieces.</param>
    /// <param name="lastID">The pieces get the numbers after it.</param>
    public RehearsalBoard(EliminateGrid?[,] grids, EliminateManager manager, int lastID)
    {
        (this.manager, this.lastID) = (manager, lastID);
        foreach (var grid in grids) Add(grid);
        var known = rGrids.OfType<RGrid>().ToArray();
        foreach (var cell in known)
            if (cell.enableFall) cell.InitializeRoad(rGrids);
        CountSideStreams(known);
        foreach (var cell in known)
            if (cell.weight < 1 || cell.spawner is not null) SpreadWeight(cell);
        fillOrder = [.. known.OrderByDescending(cell => cell.weight).ThenByDescending(cell => cell.Cell)];
    }

    public int LastID => lastID;

    public RGrid? this[int cell] => rGrids[cell];

    public IEnumerable<RGrid> Cells => rGrids.OfType<RGrid>();

    private void Add(EliminateGrid? grid)
    {
        if (grid is null) return;
        var piece = grid.GetMatchItem();
        bool enableFall = IsGridEnableFall(grid), freezeMatch = IsGridFreezeMatch(grid, enableFall);
        if (!enableFall && (freezeMatch || (IsItemAlive(piece) && !piece!.enableMatch))) return;
        var cell = new RGrid(grid, freezeMatch, enableFall);
        if (IsItemAlive(piece)) cell.rItem = new RItem(++lastID, piece!);
        rGrids[cell.Cell] = cell;
    }

    private static bool IsItemAlive(EliminateItem? item) => item is { dying: false, Object.ActiveSelf: true };

    private static bool IsGridEnableFall(EliminateGrid grid) => !grid.enableInDisableOut
        && !Array.Exists(grid.items, item => item is { freezeFall: true } && IsItemAlive(item))
        && (grid.GetMatchItem() is not { } piece || !IsItemAlive(piece) || piece.enableFall);

    private static bool IsGridFreezeMatch(EliminateGrid grid, bool isGridEnableFall) =>
        Array.Exists(grid.items, item => item is { freezeMatch: true } && IsItemAlive(item) && (!item.enableFall || !isGridEnableFall));

    /// <summary>Where pieces also come from the side, a road carries more.</summary>
    private static void CountSideStreams(RGrid[] known)
    {
        var sources = Array.FindAll(known, cell => cell.spawner is not null);
        foreach (var cell in sources.SelectMany(source => source.Road())) cell.fromPathType = FromSpawnStraight;
        foreach (var source in sources.OrderByDescending(source => source.grid.hIndex))
            foreach (var cell in source.Road()) PreTreatSubHeads(cell);
        foreach (var source in sources) CountAlong(source);
    }

    private static void PreTreatSubHeads(RGrid cell)
    {
        foreach (var side in cell.subRoads)
            if (side.fromPathType == None) PreTreatSubHeadPathType(side);
    }

    private static void PreTreatSubHeadPathType(RGrid head)
    {
        foreach (var cell in head.Road()) cell.fromPathType = FromStraight;
        head.fromPathType = SubHead;
        foreach (var cell in head.Road()) PreTreatSubHeads(cell);
    }

    private static int CountAlong(RGrid head)
    {
        int streams = 0;
        foreach (var cell in head.Road())
        {
            streams += cell.subRoads.Where(side => side.fromPathType == SubHead).Select(PreTreatSubHeadPathCount).DefaultIfEmpty().Max();
            cell.toSubHeadCount = streams;
        }
        return streams;
    }

    private static int PreTreatSubHeadPathCount(RGrid head)
    {
        head.fromPathType = FromStraight; // a ring of portals leads back here
        int streams = CountAlong(head) + 1;
        head.fromPathType = SubHead;
        return streams;
    }

    private static void SpreadWeight(RGrid start)
    {
        start.weight = start.spawner is not null ? SpawnerWeight : CellWeight;
        var reached = new Queue<(RGrid Cell, int Steps)>([(start, 0)]);
        while (reached.TryDequeue(out var from))
        {
            if (from.Steps == EliminateConstant.GetTotalGridCount()) continue; // in a ring of portals
            if (from.Cell.mainRoad is { } road) Raise(road);
            foreach (var side in from.Cell.subRoads) Raise(side);

            void Raise(RGrid next)
            {
                int weight = next.toSubHeadCount * PathExtraWeight + from.Cell.weight + PathBaseWeight;
                if (weight <= next.weight) return;
                next.weight = weight;
                reached.Enqueue((next, from.Steps + 1));
            }
        }
    }

    /// <summary>Lets pieces fall into all empty cells, and new ones come.</summary>
    public void Fill()
    {
        foreach (var target in fillOrder)
        {
            if (target.rItem is not null) continue;
            UInt128 tried = 0;
            if (Search(target, ref tried) is not { } item) continue;
            target.rItem = item;
            item.finalFallToGrid = target;
        }
    }

    /// <summary>The piece that comes next through a cell: straight ahead first, then from the side that feeds more.</summary>
    private RItem? Search(RGrid cell, ref UInt128 tried)
    {
        if (cell.rItem is { } item)
        {
            cell.rItem = null;
            return item;
        }
        if (cell.spawner is not null)
        {
            item = new RItem(++lastID, cell.spawner);
            cell.spawnRItems.Add(item);
            return item;
        }
        if (tried.Has(cell.Cell)) return null;
        tried |= UInt128.One << cell.Cell;
        item = cell.mainPreRoad is { } road ? Search(road, ref tried) : null;
        if (item is null)
            foreach (var side in cell.subPreRoads.OrderByDescending(side => side.passItems.Count).ThenByDescending(side => side.Cell))
                if ((item = Search(side, ref tried)) is not null) break;
        if (item is not null) cell.passItems.Add(item);
        return item;
    }

    /// <summary>The cells whose piece is missing or has no colour yet.</summary>
    public UInt128 Undecided()
    {
        UInt128 cells = 0;
        foreach (var cell in Cells)
            if (cell.rItem?.IsUndecided != false) cells |= UInt128.One << cell.Cell;
        return cells;
    }

    /// <summary>How deep each cell lies; known pieces come before all others.</summary>
    public int[] CertainAndPathWeights() =>
        Array.ConvertAll(rGrids, cell => cell is null ? 0 : cell.weight + (cell.rItem?.IsUndecided == false ? CertainWeight : 0));

    /// <summary>For each colour the cells that have it.</summary>
    public UInt128[] Colours()
    {
        var colours = new UInt128[EliminateItemType.Match6 - EliminateItemType.None];
        foreach (var cell in Cells)
            if (cell.rItem?.itemType is { } colour && colour.IsColour())
                colours[colour - EliminateItemType.Match1] |= UInt128.One << cell.Cell;
        return colours;
    }

    /// <summary>For each cell the colours that may match there, a bit each.</summary>
    public int[,] GridsState()
    {
        int[,] states = new int[CellSet.Height, CellSet.Width];
        foreach (var cell in Cells)
        {
            if (cell is not { freezeMatch: false, rItem: { enableMatch: true, isReserved: false } item }) continue;
            int state = Bit(item.itemType);
            foreach (var type in item.IsUndecided ? item.spawnItemTypes : []) state |= Bit(type);
            states.At(cell.grid) = state;
        }
        return states;

        static int Bit(EliminateItemType type) => type.IsColour() ? 1 << type - EliminateItemType.Match1 : 0;
    }

    /// <summary>No new piece beside the cell takes that colour: it would make the match larger than planned.</summary>
    public void DeleteNeighbor(int cell, EliminateItemType itemType)
    {
        var (centerH, centerW) = Math.DivRem(cell, CellSet.Width);
        foreach (var (h, w) in ((int, int)[])[(0, 1), (0, -1), (1, 0), (-1, 0)])
            if (At(centerH + h, centerW + w)?.rItem is { IsUndecided: true } item) item.spawnItemTypes.Remove(itemType);
    }

    /// <summary>Gives the pieces a colour that have to pass a cell before another whose colour is known.</summary>
    public void SettlePassing()
    {
        foreach (var cell in Cells)
        {
            bool isBeforeKnown = false;
            for (int i = cell.passItems.Count - 1; i >= 0; i--)
                if (!cell.passItems[i].IsUndecided) isBeforeKnown = true;
                else if (isBeforeKnown) Settle(cell.passItems[i]);
        }
    }

    /// <summary>Gives every piece a colour that still has none, so that no match comes by chance.</summary>
    public void MutualSetGrids()
    {
        foreach (var cell in Cells)
            if (cell.rItem is { IsUndecided: true } item) Settle(item);
    }

    private void Settle(RItem item)
    {
        if (item.finalFallToGrid is { } cell) item.itemType = MutualExclusionRandomType(item, cell.grid.hIndex, cell.grid.wIndex);
        item.finalFallToGrid = null;
    }

    private EliminateItemType MutualExclusionRandomType(RItem item, int h, int w)
    {
        var matching = Completions.TypesAround((dh, dw) => At(h + dh, w + dw)?.rItem?.itemType ?? EliminateItemType.None).ToHashSet();
        var types = item.spawnItemTypes.FindAll(type => !matching.Contains(type));
        if (types.Count == 0) types = item.spawnItemTypes;
        if (types.Count > 0) return manager.StrategyDice.Pick(types);
        if (manager.IsLogEnable()) Log.Info($"<color=red>rGrids[{h},{w}]无法设置元素生成类型</color>");
        return EliminateItemType.None; // the spawner chooses
    }

    private RGrid? At(int h, int w) => h is >= 0 and < CellSet.Height && w is >= 0 and < CellSet.Width ? rGrids[h * CellSet.Width + w] : null;

    /// <summary>Tells the real cells in which order pieces pass, the spawners what to bring, and the rules which matches are planned.</summary>
    public void WritePlan()
    {
        foreach (var cell in Cells)
        {
            cell.grid.SetDynamicStrategyItemIDs(cell.passItems.ConvertAll(item => item.ID));
            if (cell.spawnRItems.Count > 0)
                cell.spawner!.SetDynamicStrategyGenerateItems(cell.spawnRItems.ConvertAll(item => item.ID), cell.spawnRItems.ConvertAll(item => item.itemType));
            if (cell.matchInfors.Count > 0) cell.grid.SetDynamicStrategySyntheticProp(cell.matchInfors);
        }
    }
}
