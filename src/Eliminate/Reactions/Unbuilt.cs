// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateReact : Component
{
    // State, flags, effects and the swap
    public bool somethingFlying;
    public bool switching;
    public bool somethingSynthetic;
    public bool isReactionForDynamicStrategy;
    public int reactionCount;
    public EliminateManager manager = null!;

    public EliminateReact InitialReact(EliminateManager manager) => this;
    public bool IsSomethingFlying() => default;
    public bool IsLastSomethingFlyingAndCurrentNoFly() => default;
    public bool IsSwitching() => default;
    public bool IsSomthetingSynthetic() => default;
    public int GetFlySortingOrder() => default;
    public int ReactionCount() => default;
    public EliminateParticle? ShowBaseParticle(string effectResName, Vector3 pos, SceneObject? hook = null, float distance = -1, float oppositeDistance = -1,
        int syntheticCount = -1, EliminateItemType syntheticType = EliminateItemType.None, bool rightNowPlay = false, bool showAdditional = false, int lifeIndex = -1) => default;
    public IEnumerator<Wait> DelayShowBaseParticle(string effectResName, Vector3 pos, SceneObject? hook, float distance, float oppositeDistance, int syntheticCount, float delay) { yield break; }
    public void Switch(EliminateGrid fromG, EliminateGrid toG, bool isUniDirection, float delay, bool isSwitchBack, Action? onComplete) { }

    // Synthesis
    public void SyntheticReactions(List<EliminateReactInfo> reacts, bool isAutoFall, Action? onComplete) { }
    public void SyntheticAndPropReactions(EliminateReactInfo propReact, EliminateReactInfo syntheticReact) { }
    public void DelaySyntheticReaction(EliminateReactInfo react, bool lockBorn, Action? onComplete) { }
    public void DestroyInfluenceItems(EliminateGrid[] destroyGrids, EliminateReactInfo reactInfo, float lockDelay, EliminateItemType reactItemType) { }
    public void CountAndShowSyntheticPop(EliminateItemType propType, Vector3 position) { }

    // Firing
    public void PropReactions(List<EliminateReactInfo> reacts, float stagger, Action? onComplete) { }
    public IEnumerator<Wait> DelayPropReaction(float delay, EliminateReactInfo react, bool isExchangeReact, bool isStepToProp, int reactionIndex, Action? onComplete) { yield break; }
    public bool DestroyMixPropItem(EliminateItem? mixItem) => default;
    public void SecondDestroy(EliminateItem destroyedItem, bool isMatchDestroy, int reactionIndex, EliminateGrid grid) { }
    public void AddBonusCountAfterPropReact(int count, Vector3 position) { }

    // The area engine
    public void SpreadPropEffect(ref int[,] effectMap, ref float[] effectDelay, ref float[] waveEffectMap, ref bool[] includeGrass, int centerH, int centerW,
        EliminateItemType propType, bool isDirect, int reactionIndex, bool isGatherPop, Action<List<EliminateItemType>>? onComplete) { }
    public void DestroyOneGridOneLife(EliminateGrid grid, EliminateItemType destroyType, int reactionIndex, bool shouldSpreadGrass) { }
    public bool PropDestroyItem(EliminateItem destroyItem, EliminateItemType destroyType, int targetAddCount, ref List<FlyInfo> flyList, int reactionIndex) => default;
    public bool DestroyPropItem(EliminateItem propItem, int reactionIndex, bool destroyDirectly, float destroyDelay) => default;
    public void PropDestroyItemPop(List<EliminateItemType> destroyItemList, Vector2 position) { }
    public void ReactionDyeItem(EliminateItem dyeItem, int reactionIndex) { }
    public void DestroyCoveredClapBoards(int[,] coverMap, float[] delays, int centerH, int centerW) { }

    // Target and collection flights
    public EliminateItem? GetTypeCollector(EliminateItemType itemType) => default;
    public void CollectFlyReaction(FlyInfo flyItem, EliminateItem collector) { }
    public void TargetFlyReaction(FlyInfo[] flyItems, bool gradientCorner) { }
    public void StepAddFlyReaction(Vector3 startPosition, EliminateItemType itemType, int addStep) { }
    public void ItemGenerateTarget(EliminateItem generateItem, EliminateItemType targetTpye) { }

    // Spreading obstacles and dye
    public void GrassSpread(EliminateGrid[] spreadGrids) { }
    public IEnumerator<Wait> UnpackGrass(EliminateGrid[] grassGrids, bool isHorizon) { yield break; }
    public EliminateGrid? VirusSpread() => default;
    public EliminateGrid? PlasticineSpread() => default;
    public void CheckGridDyeAtFirst() { }
    public void GridDye(EliminateItem item) { }
    public void SetDyeRates(EliminateLevelData levelData) { }
    public bool NormalDestroyItem(EliminateItem destroyItem, EliminateItemType destroyType, int targetAddCount, ref List<FlyInfo> flyList, int reactionIndex, float delayTime) => default;

    /// <summary>One copy that is to fly to the target display or to a collector.</summary>
    public sealed class FlyInfo
    {
        public EliminateItemType itemType;
        public EliminateItemType targetType;
        public EliminateItemType subType;
        public Vector3 position;
        public Vector3 eulerAngle;
        public Vector3 scale;
        public float delay = -1;
        public EliminateFlyType flyType;
        public Sprite? sprite;

        public FlyInfo SetFlyInfo(EliminateItem item, EliminateItemType targetType, float delay, EliminateItemType subType) => this;
        public FlyInfo SetFlyInfo(Vector3 position, Vector3 scale, Vector3 angle, EliminateItemType targetType, EliminateFlyType flyType, float delay) => this;
    }
}
