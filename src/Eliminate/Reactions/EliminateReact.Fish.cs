/*
 * Moves a fish out of a bowl that was hit into a random empty bowl beside it, or, where there is
 * none, collects it once the bowl is dying.
 */
using System.Numerics;

namespace EliminateModule;

/// <summary>Where a fish goes when its bowl is hit.</summary>
public sealed partial class EliminateReact
{
    /// <param name="fishBowl">The bowl that was hit.</param>
    /// <param name="fish">Its fish.</param>
    /// <param name="isCollect">The bowl breaks while the fish is still on its way there.</param>
    public void FishAlarm(EliminateItem fishBowl, EliminateFish fish, bool isCollect)
    {
        if (isCollect)
        {
            // The fish gets CollectOneFish to run after its move, so the bowl can let go of it
            // now.
            fish.SetCollectFishAfterMoveAction(CollectOneFish);
            fishBowl.SetFish(null);
            fish.Free();
            return;
        }
        if (fishBowl.GetContainGrid() is not { } cell) return;
        var free = EliminateGrid.Sides.Select(cell.Neighbor).OfType<EliminateGrid>().Where(IsFreeBowl).ToArray();
        if (free.Length > 0)
        {
            var next = Scene.Random.Pick(free);
            fishBowl.SetFish(null);
            next.GetMatchItem()!.SetFish(fish);
            fish.AddPath(next.Object.Position, next.wIndex);
            manager.PlaySound(EliminateSoundType.FishBowFishMove, cell.Object.Position);
        }
        else if (fishBowl.dying)
        {
            // With no free bowl beside it, the fish is collected now; a bowl that is not dying
            // keeps its fish.
            fishBowl.SetFish(null);
            fish.Free();
            CollectOneFish(fish);
        }
    }

    /// <summary>
    /// The range test needs the enum to list these bowl types in a row.
    /// </summary>
    private static bool IsFreeBowl(EliminateGrid cell) =>
        cell.GetMatchItem() is { dying: false, itemType: >= EliminateItemType.FishBowlEmpty1 and <= EliminateItemType.FishBowlWithFish5 } bowl && !bowl.ExistFish();

    private void CollectOneFish(EliminateFish fish)
    {
        // The copy starts from the fish's position, so it is made before the object is destroyed.
        if (manager.IsTarget(EliminateItemType.Fish))
            TargetFlyReaction([new FlyInfo().SetFlyInfo(fish.Object.Position, Vector3.One, Vector3.Zero, EliminateItemType.Fish, EliminateFlyType.TargetPop)]);
        fish.Object.Destroy();
    }
}
