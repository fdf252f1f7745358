// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateGrid
{
    public void PreInitialize(EliminatePage page, EliminateGridData gridData) { }
    public void InitialGrid(EliminateGridData gridData, EliminateGrid?[,] grids) { }
    public EliminateItem? GetMatchItem() => default;
    public EliminateItem? GetItemInLayer(EliminateLayer layer) => default;
    public EliminateItem?[] GetAllItems() => items;
    public void GetGridFallItems(out EliminateItem?[] fallItems) => fallItems = items;
    public EliminateItem? GetTopCoverItem() => default;
    public bool IsGridEmpty() => default;
    public SceneObject GetLayerRoot(EliminateLayer layer) => default!;
    public EliminatePage GetParentPage() => parentPage;
    public void InitialItem(EliminateItem item) { }
    public void ReplaceItem(EliminateItem? item, bool shouldReset, bool shouldResetTrans, bool shouldFrush) { }
    public bool RemoveItem(EliminateItem? item, bool shouldFrush) => default;
    public EliminateItem FallTo(EliminateItem fallItem) => fallItem;
    public EliminateItem LeaveFrom(EliminateItem fallItem, float speed) => fallItem;
    public void OnItemChanged() { }
    public bool IsFallFreezed() => isFallFreezed;
    public bool CanFallFrom() => canFallFrom;
    public bool CanFallTo(EliminateLayer layer) => default;
    public bool CanFallToWithNoFallLock(EliminateLayer layer) => default;
    public void GetNextGrids(out EliminateGrid[] nextGrids, out bool[] nextStraights) => (nextGrids, nextStraights) = ([], []);
    public void FrushEnabledNextGrids() { }
    public void ChangeDirection(EliminateDirection direction) { }
    public EliminateDirection GetCurrentDirection() => direction;
    public bool FallLockCountDown(float newCountDown) => default;
    public void ForceSetFallLockCountDown(float newCountDown) { }
    public float GetFallLockCountDown() => fallLockCountDown;
    public bool IsFallLocked() => fallLockCountDown > 0;
    public bool CanDoubleTap() => default;
    public bool CanSwitch() => default;
    public bool CanMatch() => default;
    public bool CanMatchWithNoBusyInfor() => default;
    public bool CanBorn() => default;
    public bool EnableGenerateItem() => default;
    public bool IsGridBusy() => default;
    public bool IsGridBusyWithNoMissleInfo() => default;
    public void SetEnableDoubleTap(bool enable) { }
    public void SetEnableSwitch(bool enable) { }
    public void SetEnableInDisableOut(bool enable) { }
    public bool EnableInDisableOut() => enableInDisableOut;
    public void SetConveryBelt(bool exist) { }
    public bool ExistConveyBelt() => existConveyBelt;
    public void MissleLock(bool shouldLock, bool record) { }
    public bool IsMissleLock() => missleLock;
    public int MissleLockCount() => missleLockCount;
    public void GenerateLock(bool shouldLock) { }
    public bool IsGenerateLock() => generateLock;
    public EliminateItem[]? Spawn(EliminateGrid spawnedToGrid) => default;
    public bool CanSpawn(EliminateItemType itemType) => default;
    public bool ExistSpawner() => default;
    public bool ExistSpawner(EliminateDirection direction) => default;
    public EliminateSpawn? GetSpawner() => default;
    public void AddPrePageItems(List<EliminateSpawn.OneGridItems> prePageItems, EliminateDirection direction) { }
    public void SetDynamicStrategyItemIDs(List<int>? itemIDList) { }
    public bool IsDynamicStrategyItemIDMatch(int itemID) => true;
    public bool IsDynamicStrategyItemIDExist(int itemID) => true;
    public bool RemoveDynamicStrategyItemID(int itemID) => default;
    public void ResetSpawnerDynamicStrategyItems() { }
    public void SetDynamicStrategySyntheticProp(List<DynamicStrategyGeneratePropInfor.MatchInfor>? propMatchInforList) { }
    public DynamicStrategyGeneratePropInfor.MatchInfor? GetDynamicStrategySyntheticPropMatchInfor() => default;
    public bool RemoveDynamicStrategySyntheticProp(EliminateItemType propType, bool shouldRemoveWholeShape) => default;
    public void OnOneInteractionDoneBeforeReaction() { }
    public void OnOneInteractionDoneAfterReaction() { }
    public void OnOneInteractionReactionDone() { }
    public void OnOneInteractionDone(Dictionary<EliminateItemType, bool> destroyTypes) { }
    public void StopTimedSequences() { }

    public List<EliminateItem> TryNormalDestroy(EliminateItemType destroyItemType) => [];
    public List<EliminateItem> TryPropDestroy(EliminateItemType destroyItemType) => [];
    public List<EliminateItem> TryEliminateInfluenceDestroy(EliminateItemType itemTpye) => [];
    public List<EliminateItem> TryPropInfluenceDestroy(EliminateItemType itemType) => [];
    public List<EliminateItem> TryItemDestroyInfluence(EliminateItemType itemType) => [];
    public void Born(EliminateItem bornItem, EliminateLayer layer, bool isPropBorn, bool shouldLock) { }
    public void Wave(Vector3 influenceCenter, float influenceFactor, float delay) { }
    public bool EnableDye() => default;
    public EliminateItem? DyeItem() => default;
    public bool ExistGrass() => default;
    public bool FreezeGrassSpread() => default;
    public bool CanSpreadGrass() => default;
    public bool SpreadGrass() => default;
    public bool ExistVirus() => default;
    public bool ExistNotDestroyedVirus() => default;
    public bool CanVirusSpread() => default;
    public bool ExistPlasticine() => default;
    public bool ExistNotDestroyedPlasticine() => default;
    public bool CanPlasticineSpread() => default;
    public bool ExistLineStopper() => default;
    public bool ExistOverMiddleDestroyItem() => default;
    public EliminateItem? TryExchangeShine(EliminateItemType itemType) => default;
    public void SwitchFail(Vector3 endPosition, EliminateGrid? neighborGrid) { }
    public void Clicked() { }

    public void InitialClapBoards(EliminateClapBoardData[]? clapBoardDatas, EliminateGrid?[,] grids) { }
    public bool ExistClapBoard(EliminateDirection direction) => default;
    public void AddClapBoard(EliminateClapBoard clapBoard, EliminateDirection direction) { }
    public void RemoveClapBoard(EliminateDirection direction) { }
    public void RemoveClapBoard(Action<SceneObject>? onOneClapboardDestroyed) { }
    public void RemoveClapBoard(List<int> removeIndexs, Action<SceneObject>? onOneClapboardDestroyed) { }
    public List<int> CoveredClapBoard(bool[,] outOfRangeMap) => [];
    public void FrushClapboardInfluence() { }
    public void FrushNeighborClapboardInfluence() { }

    public void InitialPortal(EliminatePortalData? portalData, EliminateGrid?[,] grids) { }
    public bool ExistPortal(out Vector3 portalPosition, out Vector3 freightPosition, out EliminateGrid? outterGrid)
    {
        (portalPosition, freightPosition, outterGrid) = (default, default, null);
        return false;
    }
    public void RemovePortal() { }
    public void InitialExits(EliminateExitData[]? exitDatas) { }
    public bool Exit(EliminateItem exitItem, out Vector3 exitPosition)
    {
        exitPosition = default;
        return false;
    }
    public bool Exit(EliminateItemType itemType, out Vector3 exitPosition)
    {
        exitPosition = default;
        return false;
    }
    public void SetGridBackground(EliminateGridBackground background) { }
    public void ShowGridEffect() { }
}

public sealed partial class EliminatePage : Component
{
    public EliminateManager manager = null!;
    public int pageIndex;
    public EliminateGrid?[,] grids = null!;
    public EliminateItem?[,] collectors = null!;

    public int PageIndex => pageIndex;
    public EliminateDirection PageMoveDirection => default;
    public EliminateManager GetManager() => manager;
    public EliminateGrid?[,] GetGrids() => grids;
    public EliminateItem?[,] GetCollectors() => collectors;
    public SceneObject GetGrassShowRoot() => default!;
    public void InitialPage(EliminatePageData pageData, EliminateManager manager, int pageIndex) { }
    public Vector3 GetGridPosition(int h, int w) => default;
    public SceneObject GetGridRootInLayer(EliminateLayer layer, int hIndex, int wIndex) => default!;
    public void AddOneLetter(EliminateItem letter, EliminateItemType letterType) { }
    public void AddPrePageItems(EliminateGrid?[,] prePageGrids) { }

    public void AddItemCount(EliminateItemType itemType) { }
    public void MinusItemCount(EliminateItemType itemType) { }
    public int GetItemCount(EliminateItemType itemType) => default;
    public void FreshTarget(EliminateItemType itemType, int count) { }
    public bool IsTarget(EliminateItemType itemType) => default;
    public bool IsPageTargetFinished() => default;
    public void AddOnGridDestroyListener(Action<int, int> listener) { }
    public void RemoveOnGridDestroyListener(Action<int, int> listener) { }
    public void OnGridDestroy(int h, int w) { }
    public void CollectOneJigsawPiece(EliminateItem jigsawItem) { }
    public int GetJigsawLeftCount() => default;
    public bool IsSomethingFlying() => default;
    public void SpreadOneInteractionDoneBeforeReactionEvent() { }
    public void SpreadOneInteractionDoneAfterReactionEvent() { }
    public void SpreadOneInteractionReactionDoneEvent() { }
    public void SpreadOneInteractionDoneEvent(Dictionary<EliminateItemType, bool> destroyTypes) { }
    public bool Convey() => default;
    public bool WindWave() => default;
    public void StopTimedSequences() { }

    public void SetGridBackground(RenderTexture pageGridTexture, float xScale, float yScale) { }
    public void ShowPageGridBackground(bool show) { }
    public void HideBackgroundStaticPieces() { }
    public void ShowBackgroundStaticPieces() { }
    public void RefreshGrassShow() { }
    public void RefreshVirusShow() { }
    public void RefreshPlasticineShow() { }
    public void RefreshJamShow() { }
    public void PlayVirusSpreadAnimation(EliminateGrid? virusGrid) { }
    public void PlayPlasticineSpreadAnimation(EliminateGrid? plasticineGrid) { }
    public void SetCollectorDecal() { }
}

public sealed partial class EliminateSpawn : Component
{
    public EliminateItemType[] canDynamicSpawnTypes = [];
    public EliminateDirection direction;
    public EliminateGrid belongGrid = null!;

    public void InitialSpawner(EliminateManager manager, EliminateGrid belongGrid, EliminateSpwanData spwanData, EliminateDirection direction) { }
    public EliminateItem[] Spawn(EliminateGrid spawnedToGrid) => [];
    public EliminateItem[] WinnedSpwan(EliminateGrid spawnedToGrid) => [];
    public void OnOneInteractionDone() { }
    public int DistanceToInteractionLine() => default;
    public void SetDynamicStrategyGenerateItems(List<int> itemIDs, List<EliminateItemType> itemTypes) { }
    public void AddPrePageItems(List<OneGridItems> prePageItems) { }
    public EliminateItemType[] GetCanDynamicSpawnTypes() => canDynamicSpawnTypes;
    public bool CanSpawn(EliminateItemType itemType) => default;
    public List<EliminateItemType> SpawnMatchTypes() => [];

    public sealed class OneGridItems
    {
        public EliminateItem? middleLayerItem;
        public EliminateItem? upLayerItem;
    }
}

public sealed partial class EliminatePortal : Component
{
}

public sealed partial class EliminateExit : Component
{
}

public sealed partial class EliminateGridBackground : Component
{
    public void HideAllPieces() { }
    public void ShowGridEffect() { }
}

public sealed partial class EliminateBackground : Component
{
    public Material? spriteWithScreenMask;
    public Sprite? BackgroundSprite(string backgroundName) => default;
}
