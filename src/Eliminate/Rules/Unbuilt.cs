// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
namespace EliminateModule;

public sealed partial class EliminateRule
{
    public bool RefreshGrids(out List<EliminateRefreshInfo> refreshInfos)
    {
        refreshInfos = [];
        return false;
    }
    public bool UIRefreshGrids(out List<EliminateRefreshInfo> refreshInfos)
    {
        refreshInfos = [];
        return false;
    }
    public void SetLevelMissleDestroyWeights(EliminateItemType[] missleDestroyTypes, int[] missleHitWeights, int[] missleHitTargetWeights) { }
    public EliminateGrid? FindMostDestroyGrid(bool ignoreUnderGrass, out int targetGridPriority, EliminateItemType missleType)
    {
        targetGridPriority = -100000;
        return null;
    }
    public int CountOneGridPriority(EliminateGrid grid, bool ignoreUnderGrass, EliminateItemType missleType) => default;
    public List<List<DynamicStrategyGeneratePropInfor.MatchInfor>> RehearsalMatchSynthetic(int[,] gridStates, bool isInteractionShape) => [];
    public bool[,]? GetCanGenerateGrids() => default;
    public EliminateGrid[]? GetCanGenerateGrids(int count) => default;
    public int CountGridsPropBonus() => default;
}
