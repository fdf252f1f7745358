// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateManager
{
    public delegate string GetStringAndReturnString(int id);

    // Set-up, level start and close
    public EliminateManager InitialManager(Action<float, bool>? onResourceLoading) => this;
    public LoadingState Show(int level, int times, LevelDifficulty difficulty) => default;
    public void Close() { }
    public LoadingState LoadLevelData(int level, int times) => default;
    public SceneObject? GetInstance(string name, bool shouldCache) => default;
    public SceneObject NewSceneObject(string name, SceneObject parent) => new(name, parent);
    public bool IsLogEnable() => enableLog;
    public string GetLocalizationTextByID(int id) => default!;
    public void BackButtonClicked() { }
    public void SetButtonClicked() { }
    public void TutoralFinishStep(int step) { }
    public int GetCurrentLevel() => currentLevel;
    public LevelDifficulty GetLevelDifficulty() => levelDifficulty;
    public void ShowTutoral(bool next, int frame) { }

    // Win, bonus time and loss
    public bool IsWin() => default;
    public bool IsLose() => default;
    public bool IsWinBonusEnd() => isWinBonusTimeEnd;
    public bool IsInWinState() => isWin;
    public bool AddInteractionCount(int count) => default;
    public int GetInteractionCountDown() => default;
    public void MinusOneInteractionShow() { }
    public Vector3 GetInteractionShowPosition() => default;
    public void AddBonusCount(int count) { }
    public Vector3 GetBonusUIPosition() => default;
    public bool ExistCoinTarget() => default;
    public bool IsTapToContinueEnable() => tapToContinueEnable;
    public bool IsTapToContinueShow() => tapToContinueShow;

    // Requests and questions of the state loop
    public void CheckFall(bool isLastCheckFall) { }
    public bool ShouldCheckFall() => default;
    public bool IsLastCheckFall() => default;
    public void OnOneFallChanged() { }
    public void OnOneItemFallFinish() { }
    public void MissleLockChanged() { }
    public bool IsMissleLockChanged() => default;
    public bool IsPageBusy() => default;
    public bool IsPageBusyWithNoFlyingInfo() => default;
    public bool IsGridsFallLocked() => default;
    public bool IsLastStateIdle() => lastStateIsIdle;
    public void OnRefreshComplete() { }
    public void CheckFresh() { }

    // Moves and in-level props
    public void TrySwitch(EliminateGrid fromG, EliminateGrid toG, bool isTutoralSwitch) { }
    public void TryDoubleTap(EliminateGrid tapG) { }
    public void InteractionBegin(bool isInteract) { }
    public void InteractionFailed() { }
    public void OnlyClickOneGrid(EliminateGrid? clickedGrid) { }
    public bool IsUIPropSelected() => default;
    public bool CanHammerHit(EliminateGrid grid) => default;
    public void HammerButtonEvent(EliminateGrid grid) { }
    public void HorizonButtonEvent(EliminateGrid grid, Action? onComplete) { }
    public void VerticalButtonEvent(EliminateGrid grid, Action? onComplete) { }
    public void ShuffleButtonEvent() { }
    public bool IsInteractUIProp(PropType propType) => true;
    public void OnOneFunctionButtonClicked(PropType propType) { }
    public bool TutoralExistUIProp(PropType propType) => default;
    public void ClearInteraction() { }
    public void SetInteractionIndex(int h, int w) { }
    public void GetInteractionIndex(out int h, out int w) => (h, w) = (interactionIndexHeight, interactionIndexWidth);
    public bool IsRefreshing(bool shouldReset) => default;
    public void UsedOneButtonProp(PropType propType) { }
    public void BuyProp(PropType propType) { }
    public void SetWholeInteraction(bool enable) { }
    public void EnableInteraction(bool enable) { }
    public EliminateReactInfo Combine(EliminateItem? toItem, EliminateItem? fromItem) => new();
    public void OnInteractionReactionComplete() { }
    public Vector2 GetUIPropButtonScreenPosition(PropType propType) => default;
    public void TutoralInteractionDone() { }
    public void AddOnOneInteractionDoneListener(Action listener) { }

    // Targets and counters
    public bool IsTarget(EliminateItemType itemType) => default;
    public int TargetCount(EliminateItemType itemType, bool includePreCount) => default;
    public bool GetTargetInfo(EliminateItemType targetType, out Vector3 position, out Vector3 scale, out Vector3 angle)
    {
        (position, scale, angle) = (default, default, default);
        return false;
    }
    public void FreshTarget(EliminateItemType targetType, int count, bool isPreFrush) { }
    public bool IsCurrentPageTarget(EliminateItemType itemType) => default;
    public Sprite? GetItemIcon(EliminateItemType itemType) => default;
    public void AddTargetCollectDoneListener(Action<EliminateItemType> listener) { }
    public void RemoveTargetCollectDoneListener(Action<EliminateItemType> listener) { }
    public void OnTargetCollectDone(EliminateItemType itemType) { }
    public void AddSyntheticCount(EliminateItemType itemType) { }
    public void FallMatchReaction() { }
    public bool IsBabyItemType(EliminateItemType itemType) => default;
    public bool IsBabyTarget(EliminateItemType itemType) => default;
    public bool EnableSyntheticPop(EliminateItemType itemType) => default;
    public void TryOpenVideoPropChest(EliminateGrid syntheticGrid) { }
    public void BasketPropToGrid(EliminateGrid missleGrid, EliminateGrid? bombGrid, EliminateGrid? exchangeGrid) { }
    public bool ShouldTutoral() => default;
    public void TutoralAllShowGrids(out bool[,]? allShowGrids) => allShowGrids = null;
    public void TutoralMissleGrids(out bool[,]? missleGrids) => missleGrids = null;

    // What pieces and cells report
    public void OnOneItemDestroy(EliminateItem? item) { }
    public IEnumerator<Wait> LoopItemDestroyOneRound(EliminateItem item, float delay) { yield break; }
    public void GrassPackReaction(EliminateGrid[] grassGrids, bool isHorizon) { }
    public void UFOReaction(EliminateItem item) { }
    public void WaterBalloonReaction(EliminateItem item) { }
    public void GridDye(EliminateItem item) { }
    public void OnItemControllerDestroy(EliminateItem item, EliminateItemType targetType, EliminateItemType subType, EliminateFlyType flyType, int lifeCount) { }
    public void GenerateIce(EliminateGrid cell, float delay) { }
    public void GenerateJam(EliminateGrid cell, float delay) { }
    public void RefreshJamShow() { }
    public void GenerateBears(EliminateGrid cell) { }
    public void CookieBoxGenerateCookies(EliminateGrid cell) { }
    public void MagicBottleGenerateDrops(EliminateItem item) { }
    public void GenerateBubbleTargetFly(EliminateItem item) { }
    public void SomeItemWaitToGenerate() { }
    public void ItemGenerateTarget(EliminateItem item, EliminateItemType targetType, int count) { }
    public void OnGrassChanged() { }
    public void OnVirusChanged() { }
    public void OnPlasticineChanged() { }
    public void OnOneItemGenerateDone() { }
    public void OnOneItemDyeChanged() { }
    public void OnBubbleChangeItem(EliminateItem item) { }
    public void CollectOneJigsawPiece(EliminateItem item) { }
    public void TryExitMove(EliminateGrid grid) { }

    // The board and its rules
    public EliminateGrid?[,]? GetCurrentGrids() => currentPage?.GetGrids();
    public EliminateItem?[,]? GetCollectors() => currentPage?.GetCollectors();
    public EliminatePage? GetCurrentPage() => currentPage;
    public Vector3 GetGridPosition(int h, int w) => default;
    public int GetItemCount(EliminateItemType itemType) => default;
    public void ScreenScale(out float xScale, out float yScale) => (xScale, yScale) = (default, default);
    public Vector3 GetScreenCornerPosition(EliminateSceneCorner corner) => default;
    public List<EliminateReactInfo> MatchSynthetic(EliminateGrid grid) => [];
    public EliminateGrid? FindMostDestroyGrid(bool ignoreUnderGrass, out int priority, EliminateItemType missleType)
    {
        priority = 0;
        return null;
    }
    public int CountOneGridPriority(EliminateGrid grid, bool ignoreUnderGrass, EliminateItemType missleType) => default;
    public bool IsMiniGameItemType(EliminateItemType itemType) => default;

    // The difficulty strategy
    public float GetDynamicStrategySpawnSameTypeRate(EliminateSpawn spawn) => -1;
    public bool IsDynamicStrategyEnabled() => default;
    public void OnDynamicStrategyGoWrong() { }
    public int JudgeDynamicStrategyShape(EliminateItemType syntheticType, EliminateItemType matchType, int[] matchH, int[] matchW) => default;

    // Presentation services
    public void PlaySound(EliminateSoundType soundType, Vector3 position, bool timeControl = true, int index = 0) { }
    public void PlaySound(EliminateItemType itemType, Vector3 position, bool timeControl, int lifeCount) { }
    public void StopSound(EliminateSoundType soundType) { }
    public void SetMusicAndSound(bool shouldPlaySound, bool shouldPlayMusic) { }
    public void PlayBackgroundMuslc() { }
    public void MuteBackgroundMusic() { }
    public bool IsMusicMuted() => muteMusic;
    public bool IsSoundMuted() => muteSound;
    public void NotifyMusicAndSoundChanged() { }
    public SceneObject? GetItemInstance(string itemName, EliminateItemType itemType) => default;
    public void AddItemCount(EliminateItemType itemType) { }
    public void MinusItemCount(EliminateItemType itemType) { }
    public void ReleaseItemInstance(SceneObject itemGO, EliminateItem? item, EliminateItemType itemType) { }
    public void ReleaseInstance(SceneObject go, bool hangOnPollRoot) { }
    public SceneObject? GetEffect(string effectName, bool shouldActive) => default;
    public void ReleaseEffect(SceneObject? effect) { }
    public SceneObject? GetEffectRoot() => effectRoot;
    public void ShowBaseParticle(string effectResName, Vector3 pos, SceneObject? hook = null, float distance = -1, float oppositeDistance = -1,
        int syntheticCount = -1, EliminateItemType syntheticType = EliminateItemType.None, bool rightNowPlay = false, bool showAdditional = false, int lifeIndex = 0) { }
    public void GetTargetInstance(EliminateItemType targetType, Action<SceneObject?>? onComplete) { }
    public void PlayComboSound() { }
    public void ShowPraise() { }
    public void ShakeScreen(ScreenShakeArea area) { }
    public void BesierMove(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, bool shouldRotate, float cornerScale, float cornerAngle,
        Action<bool, float, float>? onComplete, bool shouldPlayTargetFlySound, float speedScale, float speedAccelerate, bool needCurve) { }
    public void SegmentMove(SceneObject go, Vector3[] path, EliminateMove.SegmentMoveType moveType, float[] angles, float[] scales, Vector3[] shadowOffsets, float delay,
        Action<bool, float, float>? onComplete, bool shouldResetSortingOrder, bool shouldPlayTargetCollectSound) { }
    public void ShakeFly(SceneObject go, float delay, float shakeTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost, Vector3 start, Vector3 corner, Vector3 end, Action<bool>? onComplete) { }
    public void PopFly(SceneObject go, float delay, float popTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost, Vector3 start, Vector3 corner, Vector3 end, Action<bool>? onComplete) { }
    public void StepAddFly(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, Action<bool>? onComplete) { }
    public Routine? MissleFly(EliminateGrid missleGrid, Vector3 targetPosition, SceneObject go, float delay, EliminateItemType combineType, Action<bool, float, float>? onComplete) => default;
    public void InteractionToPropFly(Vector2 startP, Vector2 cornerP, Vector2 endP, SceneObject flyGO, float delay, Action<bool, float, float>? onComplete) { }
    public EliminateMove? GetMover() => mover;
    public void AddSkeletonUpdate(Action<float> listener) { }
    public void RemoveSkeletonUpdate(Action<float> listener) { }
    public void AddSkeletonLateUpdate(Action listener) { }
    public void RemoveSkeletonLateUpdate(Action listener) { }
}

public sealed partial class EliminateScore
{
    public void CountInteractionScore(List<EliminateReactInfo> reactions) { }
    public void CountAutoScore(List<EliminateReactInfo> reactions) { }
    public void CountReactionScore(EliminateReactType reactionType, bool shouldCountReactionStep) { }
}

public sealed partial class EliminateSyntheticCounter
{
}
