using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Honey jars and jugs on a table: each hit breaks one.</summary>
internal sealed class BottlesObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Bottles] = new()
        {
            Template = ITEM_BOTTLES,
            Cells = (BottlesListener, 2, 2),
            Behaviour = () => new BottlesObstacle(),
            Icon = "middle/01bottles/target_bottles",
            FlyingCopy = FLY_BOTTLES,
            MissileWeight = (80, 180),
            Work = TargetWork.ByLives,
            IsAimedAtMiddle = true,
            BringsSeveral = true,
            JumpsWhenHit = true,
            CountsEveryHit = true,
        },
        [BottlesListener] = new() { Template = ITEM_BOTTLES_LISTENER },
        [HardBottles] = new()
        {
            Template = ITEM_HARD_BOTTLES,
            Cells = (HardBottleListener, 2, 2),
            Behaviour = () => new BottlesObstacle(),
            Icon = "middle/02hard_bottles/target_hard_bottles",
            MissileWeight = (80, 180),
            Work = TargetWork.ByLives,
            IsAimedAtMiddle = true,
            BringsSeveral = true,
            JumpsWhenHit = true,
        },
        [HardBottleListener] = new() { Template = ITEM_HARD_BOTTLE_LISTENER },
    };

    public override bool TakesHit(EliminateItemType by, EliminateItem? listener, out EliminateItemType flavour)
    {
        var (effect, sound, last) = Item.itemType == Bottles
            ? (PARTICLE_BOTTLES, Sound.Bottles, Sound.BottleTable)
            : (PARTICLE_HARD_BOTTLES, Sound.HardBottles, Sound.HardBottleTable);
        Show(effect, sound, life: Item.lifeIndex);
        if (Item.lifeIndex == 0) Manager.PlaySound(last, Position);
        return base.TakesHit(by, listener, out flavour);
    }

    public override (Vector3 Place, Sprite? Look) LostPart(int life, EliminateItemType flavour, Vector3 start) => (PlaceInCrate(life), null);
}

public static partial class EliminateConstant
{
    public const string ITEM_BOTTLES = "e_bottles";
    public const string ITEM_BOTTLES_LISTENER = "e_bottlesl";
    public const string ITEM_HARD_BOTTLES = "e_hbottles";
    public const string ITEM_HARD_BOTTLE_LISTENER = "e_hbottlesl";
    public const string FLY_BOTTLES = "e_bottles_fly";
    public const string PARTICLE_BOTTLES = "ef_bottles";
    public const string PARTICLE_HARD_BOTTLES = "ef_hbottles";
}
