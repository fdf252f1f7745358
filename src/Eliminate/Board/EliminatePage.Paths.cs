using Engine;

namespace EliminateModule;

/// <summary>Items that are drawn as one shape over their cells: the tracks of trains, belts, the cloths of linkers, wafers.</summary>
public sealed partial class EliminatePage
{
    private const int TrackOrder = 35;

    private SceneObject trainPathRoot = null!;
    private PathOverlay trainPaths = null!;
    private PathOverlay linkerPaths = null!;
    private WaferOverlay wafers = null!;
    private readonly List<(EliminateItem Train, EliminateGrid[] Path)> trains = [];
    private readonly Dictionary<EliminateGrid, SceneObject> trainGoals = [];
    private SceneObject conveyerBeltRoot = null!;
    private PathOverlay conveyerBeltPaths = null!;
    private readonly List<EliminateConveyerBelt> conveyerBeltList = [];

    private void InitialPathRoots()
    {
        trainPathRoot = new SceneObject("trainPathRoot", Object) { Position = gridsRoot.Position };
        trainPathRoot.Add<SortingGroup>().SortingOrder = TrackOrder;
        conveyerBeltRoot = new SceneObject("conveyerBeltRoot", gridsRoot);
        conveyerBeltPaths = new(this, conveyerBeltRoot, EliminateConstant.CONVEYER_BELT_SHOW, EliminateConstant.CONVEYER_BELT_MERGE_SHOW, conveyerBeltRoot);
        var pieces = gridLayerRoots[(int)EliminateLayer.Middle];
        trainPaths = new(this, trainPathRoot, EliminateConstant.TRAIN_PATH, EliminateConstant.TRAIN_PATH_MERGE, trainPathRoot);
        linkerPaths = new(this, new SceneObject("linkerPathRoot", Object), EliminateConstant.LINKER_PATH_SHOW, EliminateConstant.LINKER_PATH_MERGE, pieces);
        wafers = new(this, new SceneObject("waferBiscuitsPathRoot", Object), pieces);
    }

    /// <param name="train">The train, which already knows its way.</param>
    /// <param name="path">From its goal back to its first step.</param>
    /// <param name="trainGrid">Where it stands.</param>
    public void AddOneWholeTrainPath(EliminateItem train, EliminateGrid[] path, EliminateGrid trainGrid)
    {
        trains.Add((train, path));
        trainPaths.Add(train, [.. path, trainGrid]);
        if (manager.GetInstance(EliminateConstant.TRAIN_FLOAT) is not { } goal) return;
        goal.SetParent(trainPathRoot, keepWorld: false);
        goal.Position = path[0].Object.Position;
        trainGoals[path[0]] = goal;
    }

    /// <summary>Lays the tracks, once all cells stand: nothing else lies on them.</summary>
    private void CreateTrainPathListeners()
    {
        foreach (var (train, path) in trains)
        {
            var listeners = new List<EliminateItem>();
            foreach (var cell in path)
            {
                cell.GetMatchItem()?.ForceDestroy();
                if (manager.TakeItem(EliminateItemType.TrainPathListener) is not { } listener) continue;
                cell.ReplaceItem(listener, shouldReset: true);
                listener.SetItemController(train);
                listeners.Add(listener);
            }
            train.JustSetItemListeners([.. listeners]);
        }
        if (trains.Count > 0) MergeTrianPath();
    }

    private void MergeTrianPath() => trainPaths.Draw();

    /// <summary>The train has left that cell: its track goes.</summary>
    public void TrainPathShrink(EliminateGrid grid)
    {
        if (trainPaths.ShapeOf(grid) is not { } path) return;
        path.Remove(grid);
        ShowPathShrinkAnimation(grid, path);
        MergeTrianPath();
        if (trainGoals.Remove(grid, out var goal)) goal.Destroy();
    }

    /// <summary>Several trains may be on their way, and each track goes in its own time.</summary>
    private void ShowPathShrinkAnimation(EliminateGrid grid, HashSet<EliminateGrid> path)
    {
        if (NewLiquid(EliminateConstant.TRAIN_PATH_SHRINK_ANIMATION, trainPathRoot, shouldCache: true) is not { } track) return;
        track.PlayAnimation(grid.Object.Position, NeighborMask(grid, path.Contains), null, () => manager.ReleaseInstance(track.Object, hangOnPollRoot: true));
    }

    /// <summary>Seen after <see cref="MergeLinkerPath"/>.</summary>
    public void AddOneWholeLinkerPath(EliminateItem linker) => linkerPaths.Add(linker, linker.GetListenerGrids());

    public void MergeLinkerPath() => linkerPaths.Draw();

    /// <param name="path">The belt's other cells, from its end back to its second one.</param>
    /// <param name="conveyerBeltGrid">Its first cell.</param>
    public void AddOneWholeConveyerBeltPath(EliminateGrid[] path, EliminateGrid conveyerBeltGrid)
    {
        string assetName = EliminateConstant.GetItemAssetName(EliminateItemType.ConveyerBelt, false);
        if (path.Length == 0 || manager.GetInstance(assetName) is not { } item || item.Get<EliminateConveyerBelt>() is not { } belt) return;
        item.SetParent(conveyerBeltRoot, keepWorld: false);
        EliminateGrid[] cells = [conveyerBeltGrid, .. path.Reverse()];
        belt.Initialize(manager, cells, conveyerBeltRoot);
        conveyerBeltList.Add(belt);
        conveyerBeltPaths.Add(belt, cells);
    }

    /// <summary>Moves every belt on by a cell. False when there is none.</summary>
    public bool Convey()
    {
        if (conveyerBeltList.Count == 0) return false;
        foreach (var belt in conveyerBeltList) belt.Convey();
        manager.PlaySound(EliminateSoundType.ConveyerBelt, default, false);
        return true;
    }

    public void RemoveLinkerPath(EliminateItem linker)
    {
        if (!linkerPaths.Remove(linker)) return;
        foreach (var grid in linker.GetListenerGrids()) manager.ShowBaseParticle(EliminateConstant.PARTICLE_LINKER_PATH, grid.Object.Position);
        MergeLinkerPath();
    }

    /// <summary>Seen after <see cref="MergeWaferBiscuitsPath"/>.</summary>
    public void AddOneWholeWaferBiscuitsPath(EliminateItem waferBiscuits) => wafers.Add(waferBiscuits);

    public void MergeWaferBiscuitsPath() => wafers.Draw();

    public void DestroyOneWholeWaferBiscuits(EliminateItem waferBiscuits, EliminateItem destroyListener) => wafers.Break(waferBiscuits, destroyListener.GetContainGrid()!);
}
