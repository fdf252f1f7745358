using Engine;

namespace EliminateModule;

/// <summary>
/// Every piece that stands on the board: colours, specials, covers and obstacles. What it may do stands in the flags and per-life lists
/// that its template sets; what only one kind does, in its <see cref="Obstacle"/>.
/// </summary>
public sealed partial class EliminateItem : Component
{
    // Set by the template. A list "per life" has an entry for each life, or one for all when oneType is set.
    public EliminateItemType itemType = EliminateItemType.Match1;
    public EliminateLayer layer = EliminateLayer.Middle;
    public int totalLifeCount = 1;
    public bool oneType;
    public bool enableLifeLoop;
    public bool countLifeFromListeners;
    public bool enableMatch;
    public bool freezeMatch;
    public EliminateItemType[] destroyRestrictType = [];
    public bool ignoreCover;
    public int[] stepAdd = [];
    public bool enableGrassSpread;
    public bool[] freezeGrassSpread = [];
    public bool enableSwitch;
    public bool enableDoubleTap;
    public bool freezeSwitch;
    public bool freezeDoubleTap;
    public bool enableGenerateItem;
    public bool freezeVirusSpread;
    public bool freezePlasticineSpread;
    public EliminateItemType[] matchInfluence = [];
    public EliminateItemType[] propInfluence = [];
    public EliminateItemType[] itemDestroyInfluence = [];
    public bool[] stopLineInfluence = [];
    public bool enableFall;
    public bool freezeFall;
    public EliminateItemType[] targetType = [];
    public EliminateFlyType[] flyType = [];
    public bool enableWave;
    public bool freezeWave;
    public Sprite?[]? lifeSprites;
    public bool enableSyntheticMove;
    public SceneObject?[]? lifeShowGOs;
    public EliminateItemType destroyTargetType;
    public bool enableSpreadInfluence;
    public TextRenderer? lifeText;
    public bool enableSecondDestroy;
    public bool[]? enableDye;
    public Sprite?[]? dyeSprites;
    public SceneObject?[]? dyeFills;
    public bool enableDelayRelease = true;
    public bool enableParticleFollow;
    public bool playParticleWhenTargetFly;
    public bool isSortingOrderHAscending;
    public bool isSortingOrderWAscending = true;
    public int[]? lifeHitWeights;
    public SpriteRenderer? spriteRenderer;

    // The state of the piece in play.
    public int lifeIndex;
    public EliminateGrid? parentGrid;
    public bool falling;
    public bool switching;
    public bool dying;
    public bool animating;
    public bool bornFallLock;
    public bool itemLock;
    public bool syntheticFallLock;
    public bool conveying;
    public bool exchangeShine;
    public EliminateItemType dyeType;
    public int reactionIndex = -1;
    public bool isPoped = true;
    public bool initialized;
    public bool itemDestroyedOneRound;
    public bool oneInteractionRoundDestroyed;
    public int dynamicStrategyID = -1;
    public int originShowSortingOrder = -100000;
    public int switchOriginShowSortingOrder = -1;
    public EliminateItem? itemController;
    public EliminateItem[]? itemListeners;
    public int collectCount;
    public EliminateMove.ControllerMove? controllerMoveInfor;
    public SceneObject? showGO;
    public SceneObject? waveTransform;
}
