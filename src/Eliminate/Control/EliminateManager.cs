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

    public EliminatePage[]? pages;
    public EliminatePage? currentPage;
    public SceneObject? pageRoot;
    public SceneObject? effectRoot;
    public SceneObject? poolRoot;
    public EliminatePool pool = null!;
    public EliminateResource resources = null!;
    public EliminateSound? sounds;
    public EliminateInteraction? interaction;
    public EliminateRule? rules;
    public EliminateReact? reactions;
    public EliminateMove? mover;
    public SceneObject? uiRoot;
    public SceneObject? uiCover;
    public EliminateGamingUI? gamingUI;
    public int currentLevel = -1;
    public int currentLevelPlayTimes = -1;
    public int currentLevelRetryTimes;
    public LevelDifficulty levelDifficulty;
    public EliminateLevelData? currentLevelData;
    public EliminateItemType[]? syntheticPopPropTypes;
    public bool interactSucceed;
    private bool touchDismissed; // a lesson, with the touch that is still down or was the last
    public bool isWin;
    public bool isWinLoop;
    public float winDelayBonusTime = 1.8f;
    public float winDelayCallBackTime = 1.2f;
    public float winForbidInteractionCountDown = 2.2f;
    public bool isWinBonusTimeEnd;
    public bool isLose;
    public bool isStartShow;
    public bool isShowing;
    public bool isMainClosed = true;
    public bool isStartBonusTime = true;
    public bool enableInteraction = true;
    public float startForbidCountDown = 1;
    public int interactionTotalCount;
    public int interactionUsedCount;
    public int interactionLeftCount;
    public int interactionIndexWidth;
    public int interactionIndexHeight;
    public int comboCount;
    public int refreshCount;
    public bool shouldCheckGridReaction;
    public bool shouldCheckFall;
    public bool isLastCheckFall;
    public bool shouldHint;
    public bool shouldRefresh;
    public bool shouldRefreshGrassShow;
    public bool shouldRefreshVirusShow;
    public bool shouldRefreshPlasticineShow;
    public bool muteMusic;
    public bool muteSound;
    public bool enableLog;
    public bool enableVibration = true;
    public bool downSizeGrid;
    public bool shouldGridStableTutoral;
    public DevicePerformanceLevel devicePerformanceLevel = DevicePerformanceLevel.Middle;
    public DynamicStrategy dynamicStrategyType;
    public int dynamicStrategyLevel;
    public EliminateDynamicStrategy? dynamicStrategyData;
    public DynamicStrategyGeneratePropInfor dynamicStrategyGeneratePropInfor = null!;
    public int dynamicStrategyPropNumber;
    public bool dynamicStrategyPropEnable = true;
    public int totalLevelNumber = 100;
    public int waitToGenerateCount;
    public EliminateSyntheticCounter syntheticCounter = null!;
    public EliminateScore score = null!;
    public PlayerType playerType;
    public PlayerType playerSubType;
    public string backgroundName = "normal";
    public Sprite? backgroundSprite;
    public Dictionary<EliminateItemType, bool> destroyedTypes = [];
    public EliminateTutoral? tutoral;
    public EliminatePop? pop;
    public int openVideoPropChestInteractionCountDown = 10;
    public SceneObject? grabPassGO;
    public Camera? baseCamera;
    public Camera? maskCamera;
    public Camera? uiCamera;
    public float baseCameraOriginAspect = 1;
    public SceneObject? backgroundGO;
    public SceneObject? backgroundStaticGO;
    public SceneObject? backgroundCover;
    public RenderTexture? backgroundPhotograph;
    public RenderTexture? backgroundGridMaskRenderTexture;
    public RenderTexture? backgroundMergeRenderTexture;
    public bool tapToContinueEnable = true;
    public bool tapToContinueShow;
    public int settingButtonShowMinLevel = -1;
    public int subLevelIndex;
    public bool isPageMove;
    public bool isMissleLockChanged;
    public bool isMissleLockChangedLast;
    public bool enableTargetFly = true;
    public bool isConveyBeltMoving;
    public bool lastStateIsBusy;
    public bool lastStateIsIdle = true;
    public bool existSomeReactionClearAllTarget;
    public Routine? viewPageMoveToNextSequence;
    public bool isSetPreProps;
}
