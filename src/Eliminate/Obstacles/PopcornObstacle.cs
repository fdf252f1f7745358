/*
 * Describes the popcorn kind and how it leaves the board. SetUp asks for news of targets, and when
 * the target is met OnTargetMet shows the last effect and destroys the item, whatever lives it has
 * left.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Popcorn: each hit brings some, until the level has enough.</summary>
internal sealed class PopcornObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Popcorn] = new()
        {
            Template = ITEM_POPCORN,
            Behaviour = () => new PopcornObstacle(),
            Icon = "middle/26popcorn/target_popcorn",
            FlyingCopy = FLY_POPCORN,
            Foreseen = Foreseen.ByHits,
            BringsSeveral = true,
            HitSound = Sound.PopcornCollect,
            MissileWeight = (20, 120),
            KeepsTemplateLife = true,
            FlightDelay = 0.3f,
        },
    };

    public override void SetUp()
    {
        // An item without a parent grid does not ask for the news.
        if (Item.parentGrid is not null) Item.HearOfTargets();
    }

    public override void OnTargetMet()
    {
        Show(PARTICLE_POPCORN, Sound.PopcornDestroy);
        // Set before DestroyItem, so that whatever runs during the destruction already sees the
        // item as dying.
        Item.dying = true;
        Item.DestroyItem();
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_POPCORN = "e_popcorn";
    public const string FLY_POPCORN = "e_popcorn_fly";
    public const string PARTICLE_POPCORN = "ef_popcorn";
}
