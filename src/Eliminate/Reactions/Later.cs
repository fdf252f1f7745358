// Mechanics that no level uses yet: their members stand here so that pieces and the manager can call them, and do nothing.
#pragma warning disable IDE0060, CA1822
using System.Numerics;

namespace EliminateModule;

public sealed partial class EliminateReact
{
    /// <summary>Pieces that the generators may still make.</summary>
    private int generatorGenerateMatch6LeftCount = -1;

    public void GenerateItemsOnDestroy(EliminateItem destroyedItem, EliminateGenerateData[]? generateDatas) { }
    public void GenerateItemController(EliminateItem destroyItem, int times) { }
    public void InitializeGenerateMatch6Count() { }

    /// <summary>A copy of a destroyed piece flies to the baby of the care game.</summary>
    private void CheckBabyTarget(EliminateItem? item, EliminateItemType itemType, Vector3 startPosition, float delay) { }
}
