/*
 * Puts a fish on the page for a bowl that already stands in a cell, and hands it to that bowl.
 */
using Engine;

namespace EliminateModule;

/// <summary>The fish that live in bowls on the page.</summary>
public sealed partial class EliminatePage
{
    private SceneObject? fishRoot;

    public void AddOneFish(EliminateItem fishBowlItem)
    {
        if (manager.GetInstance(EliminateConstant.ITEM_FISH) is not { } item || item.Get<EliminateFish>() is not { } fish) return;
        // Made with the first fish and shared by all later ones, so a page without fish has no
        // such root.
        fishRoot ??= new SceneObject("fishRoot", gridsRoot);
        item.SetParent(fishRoot, keepWorld: false);
        var cell = fishBowlItem.GetContainGrid()!;
        fish.Initialize(cell.Object.Position, fishRoot, cell.wIndex);
        fishBowlItem.SetFish(fish);
    }
}
