// Mechanics that come later: others may call these members already, and the board plays on without them.
#pragma warning disable IDE0060, CA1822
using System.Numerics;

namespace EliminateModule;

public sealed partial class EliminateManager
{
    public void GenerateIce(EliminateGrid cell, float delay) { }
    public void GenerateJam(EliminateGrid cell, float delay) { }
    public void GenerateBears(EliminateGrid cell) { }
    public void CookieBoxGenerateCookies(EliminateGrid cell) { }
    public void MagicBottleGenerateDrops(EliminateItem item) { }
    public void GenerateBubbleTargetFly(EliminateItem item) { }
    public void SlotGenerateItems(EliminateItemType[] itemType, Vector3[] slotPositions) { }

    // The difficulty strategy
    public void FallMatchReaction() { }
    public float GetDynamicStrategySpawnSameTypeRate(EliminateSpawn spawn) => -1;
    public bool IsDynamicStrategyEnabled() => false;
    public void OnDynamicStrategyGoWrong() { }
    public int JudgeDynamicStrategyShape(EliminateReactInfo shapeResult, EliminateGrid?[,] grids) => 0;
}
