/*
 * Holds what the board's classes share while a level runs: links to the board's parts, the level's
 * progress, requests to the loop and the host's settings. Other classes read these members
 * directly, and a private or internal setter marks what they may not write from outside this class
 * or this assembly. The plain public fields, such as subLevelIndex and shouldCheckFall, can be
 * written from anywhere. Parts declared with a question mark may be missing and need a check
 * before use.
 */
using Engine;

namespace EliminateModule;

/// <summary>
/// Runs one level: builds it, drives the board step by step, decides win and loss. Every class of the board reaches pool, sounds,
/// effects, flights, targets and state through it.
/// </summary>
public sealed partial class EliminateManager : Component
{
    /// <summary>Moves and targets of the running level; empty while none runs.</summary>
    public LevelState State { get; private set; } = new();

    // The parts of the running board.
    public EliminatePage[]? pages { get; private set; }
    public EliminatePage? currentPage { get; internal set; }
    public SceneObject? effectRoot { get; internal set; }
    /// <summary>
    /// Typed as not null, yet null until it is assigned, so a read that comes too early fails at
    /// its first use without a compiler warning. The same holds for score,
    /// dynamicStrategyGeneratePropInfor, pool and syntheticCounter.
    /// </summary>
    public EliminateResource resources { get; private set; } = null!;
    public EliminateInteraction? interaction { get; internal set; }
    public EliminateRule? rules { get; internal set; }
    public EliminateReact? reactions { get; internal set; }
    public EliminateMove? mover { get; internal set; }
    public SceneObject? uiCover { get; private set; }
    /// <summary>
    /// Has a say in enableInteraction as well: only a false from it blocks the player, while a
    /// missing UI blocks nothing.
    /// </summary>
    public EliminateGamingUI? gamingUI { get; private set; }
    public EliminateTutoral? tutoral { get; internal set; }
    /// <summary>
    /// The cover UI projects cell positions through this camera to the screen and from there into
    /// its own world, so it must be set before the basket's pieces fly.
    /// </summary>
    public Camera? baseCamera { get; internal set; }
    public Camera? maskCamera { get; private set; }
    public Camera? uiCamera { get; private set; }
    public SceneObject? backgroundGO { get; private set; }
    public SceneObject? backgroundStaticGO { get; private set; }
    public EliminateScore score { get; private set; } = null!;
    public DynamicStrategyGeneratePropInfor dynamicStrategyGeneratePropInfor { get; private set; } = null!;

    // The level, and how far it is.
    public int currentLevel { get; private set; } = -1;
    /// <summary>
    /// EliminateScore reads it at each star count: Normal ends at three stars, other values at six.
    /// </summary>
    public LevelDifficulty levelDifficulty { get; private set; }
    public EliminateLevelData? currentLevelData { get; internal set; }
    public EliminateItemType[]? syntheticPopPropTypes { get; internal set; }
    public int subLevelIndex;
    public bool isShowing { get; private set; }
    public bool isPageMove { get; private set; }
    public bool isWin { get; internal set; }
    public bool isWinBonusTimeEnd { get; internal set; }
    /// <summary>
    /// Stored apart from isWin, and setting one does not clear the other. Both are false at first,
    /// before either outcome is recorded.
    /// </summary>
    public bool isLose { get; private set; }
    /// <summary>
    /// Total, used and left are three stored numbers, none computed from the others. Code that
    /// changes one has to write the others too, or they drift apart.
    /// </summary>
    public int interactionTotalCount { get; internal set; }
    public int interactionUsedCount { get; internal set; }
    public int interactionLeftCount { get; internal set; }
    public bool existSomeReactionClearAllTarget { get; private set; }

    // What the loop still has to do; see EliminateManager.Loop.
    public bool interactSucceed;
    /// <summary>
    /// Any class may raise this request and shouldCheckFall, while shouldHint below can be set by
    /// the manager alone.
    /// </summary>
    public bool shouldCheckGridReaction;
    public bool shouldCheckFall;
    public bool shouldHint { get; private set; }

    /// <summary>False while something on the board has the player wait, or the host does.</summary>
    public bool enableInteraction { get => field && gamingUI?.enableInteraction != false; internal set; } = true;

    public float startForbidCountDown { get; private set; } = 1;
    public int refreshCount { get; set; }
    public int waitToGenerateCount { get; private set; }
    public bool lastStateIsBusy { get; private set; }
    /// <summary>
    /// Starts true while lastStateIsBusy starts false. They are two separate flags, so setting one
    /// does not turn the other.
    /// </summary>
    public bool lastStateIsIdle { get; internal set; } = true;
    public bool isSetPreProps { get; private set; }

    // What the host has set.
    public bool muteMusic { get; private set; }
    public bool muteSound { get; private set; }
    public bool enableLog { get; internal set; }
    public bool enableVibration { get; internal set; } = true;
    public bool downSizeGrid { get; internal set; }
    public DevicePerformanceLevel devicePerformanceLevel { get; private set; } = DevicePerformanceLevel.Middle;
    public bool dynamicStrategyPropEnable { get; internal set; } = true;
    public PlayerType playerType { get; private set; }
    public PlayerType playerSubType { get; internal set; }
    public string backgroundName { get; internal set; } = "normal";
    public Sprite? backgroundSprite { get; internal set; }
    public bool tapToContinueEnable { get; private set; } = true;
    public bool tapToContinueShow { get; private set; }
    public int settingButtonShowMinLevel { get; internal set; } = -1;
    public bool enableTargetFly { get; internal set; } = true;

    private SceneObject? poolRoot;
    private EliminatePool pool = null!;
    private EliminateSound? sounds;
    private SceneObject? uiRoot;
    private int currentLevelRetryTimes;
    private bool isStartShow;
    private int comboCount;
    private int clearedCount; // since the last move began
    private bool isLastCheckFall;
    private bool shouldRefresh;
    private bool shouldRefreshGrassShow;
    private bool shouldRefreshVirusShow;
    private bool shouldRefreshPlasticineShow;
    private bool shouldGridStableTutoral;
    private EliminateSyntheticCounter syntheticCounter = null!;
    private Dictionary<EliminateItemType, bool> destroyedTypes = [];
    private EliminatePop? pop;
    private SceneObject? backgroundCover;
    private RenderTexture? backgroundPhotograph;
    private RenderTexture? backgroundGridMaskRenderTexture;
    private RenderTexture? backgroundMergeRenderTexture;
    private bool isConveyBeltMoving;
    private Routine? viewPageMoveToNextSequence;
}
