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

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Fish] = new() { FlyingCopy = FLY_FISH },
        [FishBowlEmpty1] = fishBowl with { Template = ITEM_FISH_BOWL1 },
        [FishBowlEmpty2] = fishBowl with { Template = ITEM_FISH_BOWL2 },
        [FishBowlEmpty3] = fishBowl with { Template = ITEM_FISH_BOWL3 },
        [FishBowlEmpty4] = fishBowl with { Template = ITEM_FISH_BOWL4 },
        [FishBowlEmpty5] = fishBowl with { Template = ITEM_FISH_BOWL5 },
        [FishBowlWithFish1] = fishBowl with { Template = ITEM_FISH_BOWL1 },
        [FishBowlWithFish2] = fishBowl with { Template = ITEM_FISH_BOWL2 },
        [FishBowlWithFish3] = fishBowl with { Template = ITEM_FISH_BOWL3 },
        [FishBowlWithFish4] = fishBowl with { Template = ITEM_FISH_BOWL4 },
        [FishBowlWithFish5] = fishBowl with { Template = ITEM_FISH_BOWL5 },
    };

    public EliminateFish? Swimmer { get; private set; }

    public override void SetUpShow(SceneObject show) => show.Find(EliminateItem.LifeChangeShow)?.Get<EliminateFishBowl>()?.Initialize(Cell.hIndex, Cell.wIndex);

    public override bool Read(EliminateItemData record)
    {
        if (record.itemType is < FishBowlWithFish1 or > FishBowlWithFish5) return false;
        Cell.GetParentPage().AddOneFish(Item);
        return true;
    }

    public void SetFish(EliminateFish? fish)
    {
        Swimmer = fish;
        fish?.Object.SetParent(Item.showGO);
    }

    /// <summary>The fish looks for another bowl.</summary>
    public override void OnLifeLost()
    {
        if (Swimmer is null) return;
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

public static partial class EliminateConstant
{
    public const string ITEM_FISH_BOWL1 = "e_fishbowl1";
    public const string ITEM_FISH_BOWL2 = "e_fishbowl2";
    public const string ITEM_FISH_BOWL3 = "e_fishbowl3";
    public const string ITEM_FISH_BOWL4 = "e_fishbowl4";
    public const string ITEM_FISH_BOWL5 = "e_fishbowl5";
    public const string FLY_FISH = "e_fishfly";
    public const string PARTICLE_FISH_BOWL = "ef_fishbowl";
}
