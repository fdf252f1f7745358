using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// One page of a level: up to 12 rows of 9 cells, row 0 at the bottom, with everything that is drawn and counted for them.
/// The page that is being built is the level manager's current one, so that its pieces are counted here.
/// </summary>
public sealed partial class EliminatePage : Component
{
    /// <summary>The board sits a little below the middle of the view: the status bar is above it.</summary>
    private const float DownShift = 0.5852f;

    private const int BackgroundOrder = -10;
    private const int OrdersPerLayer = 10;

    private EliminateManager manager = null!;
    private int pageIndex;
    private EliminateGrid?[,] grids = null!;
    private EliminateItem?[,] collectors = null!;
    private EliminateDirection pageMoveDirection = EliminateDirection.None;
    private bool connectToPrePage;
    private SceneObject gridsRoot = null!;
    private readonly SceneObject[] gridLayerRoots = new SceneObject[EliminateConstant.MAX_LAYER_NUMBER];
    private SceneObject backgroundShow = null!;
    private EliminateWind? wind;

    public int PageIndex => pageIndex;

    internal EliminateWindSign? WindSign => wind?.Sign;

    /// <summary>The way in which the page leaves the screen for the next one; up unless the level says otherwise.</summary>
    public EliminateDirection PageMoveDirection =>
        pageMoveDirection == EliminateDirection.None ? pageMoveDirection = EliminateDirection.Up : pageMoveDirection;

    public EliminateManager GetManager() => manager;

    public EliminateGrid?[,] GetGrids() => grids;

    public EliminateItem?[,] GetCollectors() => collectors;

    /// <summary>The cell there; none outside the page or at a hole.</summary>
    internal EliminateGrid? GridAt(int h, int w) =>
        h is >= 0 and < EliminateConstant.MAX_GRID_HEIGHT && w is >= 0 and < EliminateConstant.MAX_GRID_WIDTH ? grids?[h, w] : null;

    /// <summary>Where the cell is or would be, also outside the page.</summary>
    public Vector3 GetGridPosition(int h, int w) => GridAt(h, w)?.Object.Position
        ?? gridsRoot.Position + new Vector3(w * EliminateConstant.GRID_SIDE_SIZE, h * EliminateConstant.GRID_SIDE_SIZE, 0);

    public SceneObject GetGridRootInLayer(EliminateLayer layer, int hIndex, int wIndex) =>
        new($"grid_{hIndex}_{wIndex}", gridLayerRoots[(int)layer]) { Position = grids[hIndex, wIndex]!.Object.Position };

    /// <summary>Builds the page. The order counts: later steps read what earlier ones made.</summary>
    public void InitialPage(EliminatePageData pageData, EliminateManager manager, int pageIndex)
    {
        (this.manager, this.pageIndex) = (manager, pageIndex);
        InitialPageTarget(pageData.targets);
        (pageMoveDirection, connectToPrePage) = (pageData.moveDirection, pageData.connectToPrePage == 1);

        backgroundShow = new SceneObject("backgroundShow", Object);
        backgroundShow.Add<SortingGroup>().SortingOrder = BackgroundOrder;
        gridsRoot = new SceneObject("grids", Object) { LocalPosition = GridsPosition(pageData.grids) };
        for (int layer = 0; layer < gridLayerRoots.Length; layer++)
        {
            gridLayerRoots[layer] = new SceneObject($"layer_{layer}", gridsRoot);
            gridLayerRoots[layer].Add<SortingGroup>().SortingOrder = OrdersPerLayer * layer;
        }
        InitialOverlayRoots();
        InitialPathRoots();
        marks = new SceneObject("gridDyeRoot", backgroundShow);

        InitialGrids(pageData);
        InitialItemControllers(pageData.itemControllers);
        MarkCells();
        IntializeLetterListeners();
        InitialWind(pageData.wind);
        InitialBackground(new SceneObject("background", backgroundShow) { Position = gridsRoot.Position });
        RefreshJamShow(); // unlike the others it is drawn only when it changes
    }

    /// <summary>Centres the cells in use.</summary>
    private static Vector3 GridsPosition(EliminateGridData[] cells)
    {
        int minW = EliminateConstant.MAX_GRID_WIDTH, minH = EliminateConstant.MAX_GRID_HEIGHT, maxW = 0, maxH = 0;
        foreach (var cell in cells)
        {
            (minW, maxW) = (Math.Min(minW, cell.wIndex), Math.Max(maxW, cell.wIndex));
            (minH, maxH) = (Math.Min(minH, cell.hIndex), Math.Max(maxH, cell.hIndex));
        }
        const float half = EliminateConstant.GRID_SIDE_SIZE / 2;
        return new Vector3((minW + maxW) * -half, (minH + maxH) * -half - DownShift, 0);
    }

    private void InitialGrids(EliminatePageData pageData)
    {
        grids = new EliminateGrid?[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];
        collectors = new EliminateItem?[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];
        foreach (var record in pageData.grids)
        {
            var cell = new SceneObject($"grid_{record.hIndex}_{record.wIndex}", gridLayerRoots[(int)EliminateLayer.Middle])
            {
                Layer = EliminateConstant.LAYER_GRID,
                LocalPosition = new Vector3(record.wIndex, record.hIndex, 0) * EliminateConstant.GRID_SIDE_SIZE,
            };
            var grid = cell.Add<EliminateGrid>();
            grids[record.hIndex, record.wIndex] = grid;
            grid.PreInitialize(this, record);
        }
        foreach (var record in pageData.grids) grids[record.hIndex, record.wIndex]!.InitialGrid(record, grids);
        foreach (var record in pageData.grids) grids[record.hIndex, record.wIndex]!.InitialPortal(record.portal, grids);
        CreateTrainPathListeners();
        if (conveyerBeltList.Count > 0) conveyerBeltPaths.Draw();
        foreach (var record in pageData.grids) grids[record.hIndex, record.wIndex]!.InitialClapBoards(record.clapBoards, grids);
        FillRandomItems(pageData.grids, pageData.randomItem);
    }

    private void InitialWind(EliminateWindData windData)
    {
        if (!windData.existWind) return;
        wind = Object.Add<EliminateWind>();
        wind.InitialWind(windData, grids, manager, new SceneObject("windRoot", Object) { LocalPosition = gridsRoot.LocalPosition });
    }

    /// <summary>All cells, row by row from the bottom, each row from the left.</summary>
    private void ForEachGrid(Action<EliminateGrid> call)
    {
        if (grids is null) return;
        foreach (var grid in grids)
            if (grid is not null) call(grid);
    }
}
