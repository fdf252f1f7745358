using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateGrid
{
    private static readonly HashSet<EliminateItemType> markers = [EliminateItemType.None, EliminateItemType.Random, EliminateItemType.TrainPathListener];

    /// <summary>First for every cell of a page, then <see cref="InitialGrid"/> for every cell, portals, and last the walls.</summary>
    public void PreInitialize(EliminatePage page, EliminateGridData gridData)
    {
        parentPage = page;
        manager = page.GetManager();
        (wIndex, hIndex, weight) = (gridData.wIndex, gridData.hIndex, gridData.weight);
        (varyType, direction) = (gridData.varyType, gridData.direction);
        gridRoots[(int)EliminateLayer.Middle] = Object;
    }

    public void InitialGrid(EliminateGridData gridData, EliminateGrid?[,] grids)
    {
        InitialNextGrids(gridData, grids);
        InitialItems(gridData);
        InitialSpawners(gridData.spawners);
        InitialExits(gridData.exits);
        OnItemChanged();
    }

    private void InitialNextGrids(EliminateGridData gridData, EliminateGrid?[,] grids)
    {
        for (int side = 0; side < 4; side++)
            for (int next = 0; next < 3; next++)
            {
                int h = gridData.nextGridsH[side].nexts[next], w = gridData.nextGridsW[side].nexts[next];
                if (h >= 0 && w >= 0) directionGrids[side, next] = grids[h, w];
            }
    }

    private void InitialItems(EliminateGridData gridData)
    {
        foreach (var record in gridData.items)
        {
            if (markers.Contains(record.itemType)) continue;
            var kind = Obstacles.Of(record.itemType);
            if (kind.Lay is { } lay)
            {
                lay(parentPage, record, this);
                continue;
            }
            string assetName = EliminateConstant.GetItemAssetName(record.itemType, manager.IsBabyItemType(record.itemType));
            if (manager.GetItemInstance(assetName, record.itemType)?.Get<EliminateItem>() is not { } item)
            {
                manager.MinusItemCount(record.itemType);
                Log.Error($"grid[{hIndex},{wIndex}] type=<color=orange>{record.itemType}</color> assetName={assetName}");
                continue;
            }
            if (!kind.StandsInNoCell) items[(int)item.layer] = item;
            item.Object.SetParent(GetLayerRoot(item.layer), keepWorld: false);
            item.InitialItem(this);
            item.SetSortingOrder(hIndex, wIndex);
            if (!item.Read(record) && record.lifeCount > 0) item.ResetTotalLifeCount(record.lifeCount);
            parentPage.AddCollector(record, item);
            if (item.enableGrassSpread) manager.OnGrassChanged();
        }
    }

    /// <summary>The way that a record names.</summary>
    internal EliminateGrid[] PathOf(EliminateItemData record) =>
        [.. record.pathH.Zip(record.pathW, parentPage.GridAt).OfType<EliminateGrid>()];

    private void InitialSpawners(EliminateSpwanData[] spawnDatas)
    {
        foreach (var record in spawnDatas)
        {
            if (record.direction == EliminateDirection.None) continue;
            var spawner = manager.GetInstance(EliminateConstant.GRID_SPAWNER)!;
            spawner.SetParent(Object, keepWorld: false);
            // Pieces come from the side behind the cell.
            spawner.Rest(-Step(record.direction));
            var spawn = spawner.GetOrAdd<EliminateSpawn>();
            spawners[(int)record.direction] = spawn;
            spawn.InitialSpawner(manager, this, record, record.direction);
            ShowSource(spawn, record.direction);
        }
    }

    /// <summary>The opening in the board's frame through which new pieces come.</summary>
    internal SceneObject? Hatch { get; private set; }

    /// <summary>Everybody expects new pieces from above the board, and the wind itself tells when they come from its side.</summary>
    private void ShowSource(EliminateSpawn spawner, EliminateDirection way)
    {
        if (Neighbor(EliminateUtility.OppositeDirection(way)) is not null) spawner.Spout = EliminatePortal.Spout(this, way)?.Get<Animator>();
        else if (way == direction && way != EliminateDirection.Down) Hatch = EliminatePortal.Hatch(this, way);
    }

    /// <summary>The way from a cell to its neighbour on that side.</summary>
    internal static Vector3 Step(EliminateDirection side) => EliminateConstant.GRID_SIDE_SIZE * side switch
    {
        EliminateDirection.Up => Vector3.UnitY,
        EliminateDirection.Down => -Vector3.UnitY,
        EliminateDirection.Left => -Vector3.UnitX,
        EliminateDirection.Right => Vector3.UnitX,
        _ => Vector3.Zero,
    };
}
