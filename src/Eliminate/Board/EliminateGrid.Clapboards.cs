using Engine;

namespace EliminateModule;

/// <summary>The walls on the cell's sides. A wall between two cells is one object that both know.</summary>
public sealed partial class EliminateGrid
{
    internal static readonly EliminateDirection[] Sides = [EliminateDirection.Up, EliminateDirection.Down, EliminateDirection.Right, EliminateDirection.Left];

    private static readonly int[] wallOrders = [3809, 3800, 3801, 3802];
    private static readonly (EliminateDirection Vertical, EliminateDirection Horizontal)[] corners =
    [
        (EliminateDirection.Up, EliminateDirection.Left), (EliminateDirection.Up, EliminateDirection.Right),
        (EliminateDirection.Down, EliminateDirection.Left), (EliminateDirection.Down, EliminateDirection.Right),
    ];

    /// <summary>Makes the cell's walls; also for a cell without any, since its neighbours' walls bar it too.</summary>
    public void InitialClapBoards(EliminateClapBoardData[] clapBoardDatas, EliminateGrid?[,] grids)
    {
        foreach (var record in clapBoardDatas)
        {
            if (record.direction == EliminateDirection.None || ExistClapBoard(record.direction)) continue;
            string assetName = EliminateConstant.GetItemAssetName(EliminateItemType.ClapBoard, manager.IsBabyItemType(EliminateItemType.ClapBoard));
            if (manager.GetItemInstance(assetName, EliminateItemType.ClapBoard) is not { } wallObject) continue;
            var wall = wallObject.GetOrAdd<EliminateClapBoard>();
            clapBoards[(int)record.direction] = wall;
            wallObject.SetParent(Object, keepWorld: false);
            wall.InitialClapBoard(record, grids);
            var group = wallObject.GetOrAdd<SortingGroup>();
            (group.SortingOrder, group.AtRoot) = (wallOrders[(int)record.direction], true); // over what covers the pieces beside it
            wall.GetNextGrid()?.AddClapBoard(wall, wall.GetNextDirection());
        }
        OnClapBoardsChanged();
    }

    private void OnClapBoardsChanged()
    {
        FrushClapboardInfluence();
        FrushNeighborClapboardInfluence();
        OnItemChanged(); // a wall may cut the cell's spawner off
    }

    internal IEnumerable<EliminateClapBoard> Walls => clapBoards.OfType<EliminateClapBoard>();

    public bool ExistClapBoard(EliminateDirection direction) => direction != EliminateDirection.None && clapBoards[(int)direction] is not null;

    public void AddClapBoard(EliminateClapBoard clapBoard, EliminateDirection direction) => SetClapBoard(clapBoard, direction);

    public void RemoveClapBoard(EliminateDirection direction) => SetClapBoard(null, direction);

    private void SetClapBoard(EliminateClapBoard? clapBoard, EliminateDirection direction)
    {
        clapBoards[(int)direction] = clapBoard;
        OnClapBoardsChanged();
    }

    /// <summary>Destroys every wall of the cell; the callback gets each wall's object.</summary>
    public void RemoveClapBoard(Action<SceneObject>? onOneClapboardDestroyed) => RemoveClapBoard([0, 1, 2, 3], onOneClapboardDestroyed);

    public void RemoveClapBoard(List<int> removeIndexs, Action<SceneObject>? onOneClapboardDestroyed)
    {
        foreach (int side in removeIndexs)
        {
            if (clapBoards[side] is not { } wall) continue;
            manager.PlaySound(EliminateSoundType.Clapboard, Object.Position);
            wall.RemoveClapBoard();
            onOneClapboardDestroyed?.Invoke(wall.Object);
            manager.ReleaseItemInstance(wall.Object, null, EliminateItemType.ClapBoard);
            clapBoards[side] = null;
        }
    }

    /// <summary>The sides whose wall lies inside a blast.</summary>
    public List<int> CoveredClapBoard(bool[,] outOfRangeMap)
    {
        var covered = new List<int>();
        for (int side = 0; side < clapBoards.Length; side++)
            if (clapBoards[side]?.IsDestroyCoverd(outOfRangeMap) == true) covered.Add(side);
        return covered;
    }

    /// <summary>
    /// Finds the neighbours that walls cut off. A diagonal one is cut off when both ways round the shared corner hold a wall.
    /// </summary>
    public void FrushClapboardInfluence()
    {
        clapBoardStopedGrids = new bool[3, 3];
        foreach (var side in Sides)
        {
            var (dh, dw) = Offset(side);
            clapBoardStopedGrids[dh + 1, dw + 1] = ExistClapBoard(side);
        }
        foreach (var (vertical, horizontal) in corners)
        {
            int dh = Offset(vertical).H, dw = Offset(horizontal).W;
            if (Neighbor(dh, dw) is not { } diagonal) continue;
            var (beside, above) = (Neighbor(0, dw), Neighbor(dh, 0));
            bool besideWay = ExistClapBoard(horizontal) || Walled(beside, vertical) || diagonal.ExistClapBoard(EliminateUtility.OppositeDirection(vertical));
            bool aboveWay = ExistClapBoard(vertical) || Walled(above, horizontal) || diagonal.ExistClapBoard(EliminateUtility.OppositeDirection(horizontal));
            clapBoardStopedGrids[dh + 1, dw + 1] = besideWay && aboveWay;
        }
        FrushEnabledNextGrids();

        static bool Walled(EliminateGrid? grid, EliminateDirection side) => grid?.ExistClapBoard(side) ?? false;
    }

    public void FrushNeighborClapboardInfluence()
    {
        for (int dh = -1; dh <= 1; dh++)
            for (int dw = -1; dw <= 1; dw++)
                if (dh != 0 || dw != 0) Neighbor(dh, dw)?.FrushClapboardInfluence();
    }

    internal static (int H, int W) Offset(EliminateDirection side) => side switch
    {
        EliminateDirection.Up => (1, 0),
        EliminateDirection.Down => (-1, 0),
        EliminateDirection.Left => (0, -1),
        EliminateDirection.Right => (0, 1),
        _ => (0, 0),
    };

    /// <summary>The side on which that neighbour lies.</summary>
    internal EliminateDirection SideTo(EliminateGrid neighbor) => (neighbor.hIndex - hIndex, neighbor.wIndex - wIndex) switch
    {
        (1, 0) => EliminateDirection.Up,
        (-1, 0) => EliminateDirection.Down,
        (0, -1) => EliminateDirection.Left,
        (0, 1) => EliminateDirection.Right,
        _ => EliminateDirection.None,
    };

    internal EliminateGrid? Neighbor(int dh, int dw) => parentPage.GridAt(hIndex + dh, wIndex + dw);

    internal EliminateGrid? Neighbor(EliminateDirection side) => Neighbor(Offset(side).H, Offset(side).W);
}
