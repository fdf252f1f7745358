// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateItem
{
    public int LifeIndex { get => lifeIndex; set => lifeIndex = value; }
    public int DynamicStrategyID { get => dynamicStrategyID; set => dynamicStrategyID = value; }
    public EliminateItemType CollectType { get; set; }

    public EliminateItemType GetItemType() => default;
    public EliminateItemType GetOriginItemType() => itemType;
    public EliminateLayer GetItemLayer() => layer;
    public bool EnableMatch() => enableMatch;
    public bool FreezeMatch() => freezeMatch;
    public bool EnableSwitch() => enableSwitch;
    public bool EnableDoubleTap() => enableDoubleTap;
    public bool FreezeSwitch() => freezeSwitch;
    public bool FreezeDoubleTap() => freezeDoubleTap;
    public bool EnableFall() => enableFall;
    public bool FreezeFall() => freezeFall;
    public bool EnableWave() => enableWave;
    public bool FreezeWave() => freezeWave;
    public bool EnableGrassSpread() => enableGrassSpread;
    public bool EnableGenerateItem() => enableGenerateItem;
    public bool FreezeVirusSpread() => freezeVirusSpread;
    public bool FreezePlasticineSpread() => freezePlasticineSpread;
    public bool EnableSyntheticMove() => enableSyntheticMove;
    public bool EnableSpreadInfluence() => enableSpreadInfluence;
    public bool EnableSecondDestroy() => enableSecondDestroy;
    public bool EnableLifeLoop() => enableLifeLoop;
    public bool IgnoreCover() => ignoreCover;
    public int StepAdd() => default;
    public bool FreezeGrassSpread() => default;
    public bool StopLineInfluence() => default;
    public EliminateItemType TargetType() => default;
    public EliminateFlyType FlyType() => default;
    public EliminateItemType TargetTypeOnDestroy() => default;
    public EliminateFlyType FlyTypeOnDestroy() => default;
    public bool MatchInfluence(EliminateItemType type) => default;
    public bool PropInfluence(EliminateItemType type) => default;
    public bool ItemDestroyInfluence(EliminateItemType type) => default;
    public int LifeHitWeight() => default;
    public EliminateItemType DyeType() => dyeType;
    public Sprite? GetMaxSprite() => default;
    public Sprite? GetLifeSprite(int index) => default;
    public int BroadLifeCount() => default;

    public bool CanInterrupt() => default;
    public bool IsItemBusy() => default;
    public bool IsDying() => dying;
    public void Dying() => dying = true;
    public bool IsSwitching() => switching;
    public void SetSwitching(bool value) => switching = value;
    public bool IsFalling() => falling;
    public bool IsConveying() => conveying;
    public void LockItem() { }
    public void UnLockItem() { }
    public bool IsItemLocked() => itemLock;
    public void SetAnimating(bool value) => animating = value;
    public void SetPop(bool value) => isPoped = value;
    public bool IsPoped() => isPoped;
    public EliminateGrid? GetContainGrid() => parentGrid;
    public void JustSetParentGrid(EliminateGrid grid) => parentGrid = grid;
    public void SetItemController(EliminateItem? controller) => itemController = controller;
    public EliminateItem? GetItemController() => itemController;
    public SceneObject? GetWaveTransform() => waveTransform;
    public void GetPromptGlowRenderer(out SpriteRenderer? renderer) => renderer = null;
    public void ShowPromptGlow() { }
    public void HidePromptGlow() { }
    public void SetSortingOrder(int h, int w) { }
    public void InitialItem(EliminateGrid? cell) { }
    public void ResetTotalLifeCount(int count) { }
    public void Born(bool isPropBorn, bool shouldLock, bool isBonusTime) { }
    public void Clicked() { }
    public void OnRelease() { }

    public void OnDestroyAnimaDone() { }
    public void OnBornAnimaDone() { }
    public void AnimationDone() { }
    public void OnBornLockDone() { }
    public void DisableAnimator() { }
    public void OnFallFinishAnimaDone() { }
    public void OnLifeChangeDestroyAnimationDone() { }
    public void OnLifeChangeIdleAnimationDone() { }
    public void OnBubbleChangeShowAnimateDone() { }

    public bool EnableDestroy(EliminateItemType type) => default;
    public bool CanDestroy(EliminateItemType type) => default;
    public bool CanPropDestroyWithNoLock(EliminateItemType type) => default;
    public bool NormalDestroy(bool isTarget, int reactionIndex, bool destroyDirectly, EliminateItemType type, float delayTime) => default;
    public bool PropDestroy(bool isTarget, int reactionIndex, EliminateItemType propType) => default;
    public bool ExchangeDestroy(bool isTarget, int reactionIndex) => default;
    public bool RuinDestroy(bool isTarget, int reactionIndex) => default;
    public bool SyntheticAfterExchangeDestroy(bool isTarget, EliminateGrid? syntheticGrid, int reactionIndex) => default;
    public bool SyntheticDestroy(bool isTarget, EliminateGrid syntheticGrid, int reactionIndex) => default;
    public void ExitDestroy() { }
    public bool ForceDestroy(int reactionIndex, float delay) => default;
    public void FromControllerDestroy() { }
    public bool CollectDestroy(bool isTarget) => default;
    public void FromListenerDestroy(EliminateItemType type, EliminateItem listener, int reactionIndex) { }
    public void StartItemDestroy(bool isTarget, bool destroyDirectly, float delayTime) { }
    public void DestroyItem(bool shouldDelay) { }
    public void DyeItem(EliminateItemType type) { }

    public bool CanFall() => default;
    public void StartFall(bool isSpawnFall) { }
    public void FallTo(EliminateGrid cell) { }
    public void SomeItemFallToSameGrid() { }
    public void FinishFall(float fallSpeed) { }
    public void StartConvey() { }
    public void FinishConvey() { }
    public void SetControllerMove(EliminateMove.ControllerMove? move) => controllerMoveInfor = move;
    public EliminateMove.ControllerMove? GetControllerMove() => controllerMoveInfor;
    public void Upper() { }
    public void ResetSwitchShowSortingOrder() { }
    public void SwitchFailed(Vector3 startPosition, Vector3 endPosition) { }
    public bool ExchangeShine() => default;
    public void ExchangeShineOver() { }
    public void PlayExchangeShineHitAnimation() { }
    public void Wave(Vector3 influenceForce, float delay) { }
    public void ResetWaveTransform() { }
    public void GetTargetFlyInfo(out Vector3 position, out Vector3 scale, out Vector3 angle, ref float delay, EliminateItemType subType) =>
        (position, scale, angle) = (default, default, default);

    // Per-turn behaviour and multi-cell items.
    public void OnOneInteractionDoneBeforeReaction() { }
    public void OnOneInteractionDoneAfterReaction() { }
    public void OnOneInteractionReactionDone() { }
    public void OnOneInteractionDone(Dictionary<EliminateItemType, bool> destroyTypes) { }
    public void OnBelongedGridRemoveItem() { }
    public void OnTargetCollectDone(EliminateItemType collectItemType) { }
    public void OnItemGenerateEnough() { }
    public void SetItemListeners(EliminateItem[] listeners, EliminateItemType controlType) { }
    public EliminateGrid[] GetListenerGrids() => [];
    public void SetCollector(EliminateItemData data, EliminateGrid?[,] grids, EliminateManager manager) { }
    public void PreMinusCollectCount() { }
    public int GetCollectCount() => collectCount;
    public bool ExistBubbleItem() => default;
}

public sealed partial class EliminateClapBoard : Component
{
    public EliminateDirection direction;
    public EliminateGrid? grid;
    public EliminateDirection nextDirection;
    public EliminateGrid? nextGrid;

    public bool InitialClapBoard(EliminateClapBoardData clapBoardData, EliminateGrid?[,] grids) => default;
    public EliminateGrid? GetNextGrid() => nextGrid;
    public EliminateDirection GetNextDirection() => nextDirection;
    public bool IsDestroyCoverd(bool[,] outOfRangeMap) => default;
    public bool RemoveClapBoard() => default;
}

public sealed partial class EliminateItemWeight
{
    public const int targetFallPathWeight = 200;
    public const int targetFallFreezeWeight = 210;
    public const int targetCoverWeight = 100;
    public const int targetWeight = 100;

    public Dictionary<EliminateItemType, int[]> itemWeights = [];
}
