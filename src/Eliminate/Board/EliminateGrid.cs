using Engine;

namespace EliminateModule;

/// <summary>
/// One cell of a page: the items in its nine layers, the cells its pieces may fall to, and the cached answers that gravity
/// reads every step. Whoever changes a slot itself calls <see cref="OnItemChanged"/>, or those answers are old.
/// </summary>
public sealed partial class EliminateGrid : Component
{
    public int wIndex;
    public int hIndex;
    public int weight;
    public EliminateItem?[] items = new EliminateItem?[EliminateConstant.MAX_LAYER_NUMBER];
    public SceneObject?[] gridRoots = new SceneObject?[EliminateConstant.MAX_LAYER_NUMBER];
    public EliminateDirection direction = EliminateDirection.Down;
    public EliminateGrid?[,] directionGrids = new EliminateGrid?[4, 3];
    public List<EliminateGrid[]> enabledDirGrids = [];
    public List<bool[]> enabledDirGridsIsStraight = [];
    public EliminateManager manager = null!;
    public EliminatePage parentPage = null!;
    public EliminateSpawn?[] spawners = new EliminateSpawn?[4];
    public EliminateExit?[] exits = new EliminateExit?[4];
    public EliminatePortal? portal;
    public bool isPortalRemoved;
    public bool enableDoubleTap = true;
    public bool enableSwitch = true;

    /// <summary>Set by what holds the piece: the player has tried to move it.</summary>
    internal Action? Refused { get; set; }

    public EliminateItemType varyType;
    public EliminateClapBoard?[] clapBoards = new EliminateClapBoard?[4];
    public bool[,] clapBoardStopedGrids = new bool[3, 3];
    public bool missleLock;
    public float fallLockCountDown = -1;
    public EliminateGridBackground? background;
    public bool isFallFreezed;
    public bool canFallFrom;
    public bool[] canFallTo = new bool[EliminateConstant.MAX_LAYER_NUMBER];
    public bool isGridBusyWithNoMissleInfo;
    public bool grassSpreaded;
    public bool enableInDisableOut;
    public List<int>? dynamicStrategyItemIDList;
    public List<DynamicStrategyGeneratePropInfor.MatchInfor>? dynamicStrategySyntheticPropMatchInforList;
    public bool existConveyBelt;
    public float speed;
    public int missleLockCount;
    public bool generateLock;
}
