/*
 * Keeps a fish and its bowl together and moves the fish on when the bowl is hit. A bowl that loses
 * a life reports through the manager to EliminateReact.FishAlarm, which looks for a free bowl
 * among the neighbouring cells and hands the fish over. Without one, the fish stays as long as its
 * bowl holds and is collected when the bowl breaks. Swimmer is the link that all of this reads, so
 * a fish must be taken out of one bowl before it is set into the next.
 */
using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Bowls, by how many hits they take. A fish flees from a hit bowl into an empty one.</summary>
internal sealed class FishBowlObstacle : Obstacle
{
    private static readonly ItemKind fishBowl = new()
    {
        Behaviour = () => new FishBowlObstacle(),
        CountedAs = Fish,
        LastHitEffect = PARTICLE_FISH_BOWL,
        SoundOfLife = life => life == 0 ? Sound.FishBowClear : Sound.FishBowDestroy,
    };

    /// <summary>
    /// A bowl with a fish shares the template of the empty one of its number and stands for it:
    /// FishBowlWithFish3 uses ITEM_FISH_BOWL3 and StandsFor FishBowlEmpty3.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Fish] = new() { FlyingCopy = FLY_FISH },
        [FishBowlEmpty1] = fishBowl with { Template = ITEM_FISH_BOWL1 },
        [FishBowlEmpty2] = fishBowl with { Template = ITEM_FISH_BOWL2 },
        [FishBowlEmpty3] = fishBowl with { Template = ITEM_FISH_BOWL3 },
        [FishBowlEmpty4] = fishBowl with { Template = ITEM_FISH_BOWL4 },
        [FishBowlEmpty5] = fishBowl with { Template = ITEM_FISH_BOWL5 },
        [FishBowlWithFish1] = fishBowl with { Template = ITEM_FISH_BOWL1, StandsFor = FishBowlEmpty1 },
        [FishBowlWithFish2] = fishBowl with { Template = ITEM_FISH_BOWL2, StandsFor = FishBowlEmpty2 },
        [FishBowlWithFish3] = fishBowl with { Template = ITEM_FISH_BOWL3, StandsFor = FishBowlEmpty3 },
        [FishBowlWithFish4] = fishBowl with { Template = ITEM_FISH_BOWL4, StandsFor = FishBowlEmpty4 },
        [FishBowlWithFish5] = fishBowl with { Template = ITEM_FISH_BOWL5, StandsFor = FishBowlEmpty5 },
    };

    /// <summary>
    /// Null while the bowl is empty. This, not the item's type, tells whether a fish is in it.
    /// </summary>
    public EliminateFish? Swimmer { get; private set; }

    public override void SetUpShow(SceneObject show) => show.Find(EliminateItem.LifeChangeShow)?.Get<EliminateFishBowl>()?.Initialize(Cell.hIndex, Cell.wIndex);

    public override bool Read(EliminateItemData record)
    {
        // The range test needs the five WithFish types to stay next to each other in the enum.
        // Other types return false and add no fish.
        if (record.itemType is < FishBowlWithFish1 or > FishBowlWithFish5) return false;
        Cell.GetParentPage().AddOneFish(Item);
        return true;
    }

    public void SetFish(EliminateFish? fish)
    {
        // Null only clears the link and leaves the old fish as it is, so the caller must free it
        // or rehouse it. A fish that is set needs the item's showGO to exist.
        Swimmer = fish;
        fish?.Join(Item.showGO!);
    }

    /// <summary>The fish looks for another bowl.</summary>
    public override void OnLifeLost()
    {
        if (Swimmer is null) return;
        // A fish still swimming isn't sent on a second time: the hit matters to it only if the
        // bowl is dying, and then it is collected after its move.
        if (!Swimmer.IsMoving()) Manager.FishAlarm(Item, Swimmer, false);
        else if (Item.dying) Manager.FishAlarm(Item, Swimmer, true);
    }

    public override void OnFallTo(EliminateGrid cell) => Swimmer?.ChangeGrid(cell.wIndex);
}

public sealed partial class EliminateItem
{
    /// <summary>Puts a fish into the bowl, or with none takes it out.</summary>
    public void SetFish(EliminateFish? fish) => (obstacle as FishBowlObstacle)?.SetFish(fish);

    public bool ExistFish() => obstacle is FishBowlObstacle { Swimmer: not null };
}

public sealed partial class EliminateReact
{
    /// <param name="fishBowl">The bowl that was hit.</param>
    /// <param name="fish">Its fish.</param>
    /// <param name="isCollect">The bowl breaks while the fish is still on its way there.</param>
    public void FishAlarm(EliminateItem fishBowl, EliminateFish fish, bool isCollect)
    {
        if (isCollect)
        {
            // The fish gets its last action before it is let go, as the bowl no longer knows it
            // afterwards.
            fish.SetCollectFishAfterMoveAction(CollectOneFish);
            fishBowl.SetFish(null);
            fish.Free();
            return;
        }
        if (fishBowl.GetContainGrid() is not { } cell) return;
        // Sides without a cell give null, which OfType drops.
        var free = EliminateGrid.Sides.Select(cell.Neighbor).OfType<EliminateGrid>().Where(IsFreeBowl).ToArray();
        if (free.Length > 0)
        {
            var next = Scene.Random.Pick(free);
            fishBowl.SetFish(null);
            // IsFreeBowl let only cells with a match item through, so this one isn't null.
            next.GetMatchItem()!.SetFish(fish);
            fish.AddPath(next.Object.Position, next.wIndex);
            manager.PlaySound(Sound.FishBowFishMove, cell.Object.Position);
            manager.ShowBaseParticle(PARTICLE_FISH_OUT, cell.Object.Position);
            manager.ShowBaseParticle(PARTICLE_FISH_IN, next.Object.Position);
        }
        else if (fishBowl.dying)
        {
            // The fish is at rest here, so it is collected at once and not after a move.
            fishBowl.SetFish(null);
            fish.Free();
            CollectOneFish(fish);
        }
    }

    /// <summary>
    /// Accepts both kinds of bowl, since a FishBowlWithFish2 whose fish has left is free too. The
    /// range relies on the enum listing the empty bowls before those with fish.
    /// </summary>
    private static bool IsFreeBowl(EliminateGrid cell) =>
        cell.GetMatchItem() is { dying: false, itemType: >= FishBowlEmpty1 and <= FishBowlWithFish5 } bowl && !bowl.ExistFish();

    private void CollectOneFish(EliminateFish fish)
    {
        // Reads the fish's position, so it must come before Destroy. When the level doesn't want
        // fish, nothing flies and the fish just goes.
        if (manager.IsTarget(Fish))
            TargetFlyReaction([new FlyInfo().SetFlyInfo(fish.Object.Position, Vector3.One, Vector3.Zero, Fish, EliminateFlyType.TargetPop)]);
        fish.Object.Destroy();
    }
}

public sealed partial class EliminateManager
{
    public void FishAlarm(EliminateItem fishBowl, EliminateFish fish, bool isCollect) => reactions!.FishAlarm(fishBowl, fish, isCollect);
}

public static partial class EliminateConstant
{
    public const string ITEM_FISH_BOWL1 = "e_fishbowl1";
    public const string ITEM_FISH_BOWL2 = "e_fishbowl2";
    public const string ITEM_FISH_BOWL3 = "e_fishbowl3";
    public const string ITEM_FISH_BOWL4 = "e_fishbowl4";
    public const string ITEM_FISH_BOWL5 = "e_fishbowl5";
    public const string FLY_FISH = "e_fishfly";
    public const string PARTICLE_FISH_BOWL = "ef_fishbowl";
    public const string PARTICLE_FISH_OUT = "ef_fish_out";
    public const string PARTICLE_FISH_IN = "ef_fish_in";
}
