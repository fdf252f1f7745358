// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateReact
{
    // The area engine
    public void SpreadPropEffect(int[,] effectMap, float[] effectDelay, float[] waveEffectMap, bool[] includeGrass, int centerH, int centerW,
        EliminateItemType propType, bool isDirect, int reactionIndex, bool isGatherPop, Action<List<EliminateItemType>>? onComplete) { }
    public void DestroyOneGridOneLife(EliminateGrid grid, EliminateItemType destroyType, int reactionIndex, bool shouldSpreadGrass) { }
    /// <summary>
    /// Answers false and leaves flyList as it came, so a caller finds nothing destroyed and nothing
    /// to fly.
    /// </summary>
    public bool PropDestroyItem(EliminateItem destroyItem, EliminateItemType destroyType, int targetAddCount, List<FlyInfo> flyList, int reactionIndex) => default;
    /// <summary>
    /// False here tells the caller that the special was not destroyed.
    /// </summary>
    public bool DestroyPropItem(EliminateItem propItem, int reactionIndex, bool destroyDirectly, float destroyDelay) => default;
    public void PropDestroyItemPop(List<EliminateItemType> destroyItemList, Vector2 position) { }
    public void ReactionDyeItem(EliminateItem dyeItem, int reactionIndex) { }
    public void DestroyCoveredClapBoards(int[,] coverMap, float[] delays, int centerH, int centerW) { }

    // Spreading obstacles and dye
    public void GrassSpread(EliminateGrid[] spreadGrids) { }
    /// <summary>
    /// An iterator without steps: the first MoveNext returns false, so whoever runs it goes on
    /// without a wait.
    /// </summary>
    public IEnumerator<Wait> UnpackGrass(EliminateGrid[] grassGrids, bool isHorizon) { yield break; }
    /// <summary>
    /// Null stands for no cell taken, so callers have to accept a turn in which nothing spreads.
    /// </summary>
    public EliminateGrid? VirusSpread() => default;
    /// <summary>
    /// Null as for the virus: no cell was taken.
    /// </summary>
    public EliminateGrid? PlasticineSpread() => default;
    public void CheckGridDyeAtFirst() { }
    public void GridDye(EliminateItem item) { }
    public void SetDyeRates(EliminateLevelData levelData) { }
    /// <summary>
    /// Differs from PropDestroyItem in taking a delay. It too answers false and adds nothing to
    /// flyList.
    /// </summary>
    public bool NormalDestroyItem(EliminateItem destroyItem, EliminateItemType destroyType, int targetAddCount, List<FlyInfo> flyList, int reactionIndex, float delayTime) => default;
}
