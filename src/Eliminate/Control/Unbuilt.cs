// Mechanics that come later: others may call these members already, and the board plays on without them.
#pragma warning disable IDE0060, CA1822
namespace EliminateModule;

public sealed partial class EliminateManager
{
    // The difficulty strategy
    public void FallMatchReaction() { }
    public float GetDynamicStrategySpawnSameTypeRate(EliminateSpawn spawn) => -1;
    public bool IsDynamicStrategyEnabled() => false;
    public void OnDynamicStrategyGoWrong() { }
    public int JudgeDynamicStrategyShape(EliminateReactInfo shapeResult, EliminateGrid?[,] grids) => 0;
}
