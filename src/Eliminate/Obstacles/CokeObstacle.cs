using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A box of lemonade: the lid, then the bottles.</summary>
internal sealed class CokeObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Coke] = new()
        {
            Template = ITEM_COKE,
            Cells = (CokeListener, 3, 2),
            Behaviour = () => new CokeObstacle(),
            Icon = "middle/30coke/target_coke",
            MissileWeight = (20, 120),
            Work = TargetWork.ByLives,
            BringsSeveral = true,
            JumpsWhenHit = true,
        },
        [CokeListener] = new() { Template = ITEM_COKE_LISTENER },
    };

    private const int LivesWithoutLid = 5;

    public override bool TakesHit(EliminateItemType by, EliminateItem? listener, out EliminateItemType flavour) =>
        base.TakesHit(by, listener, out flavour) && (by.IsSpecial() || Item.OfLife(Item.matchInfluence) != None);

    public override void ShowHit(EliminateItem? listener)
    {
        if (!Item.dying && Item.lifeIndex == LivesWithoutLid) Show(PARTICLE_COKE_COVER, Sound.CokeBoxCover);
        else Show(PARTICLE_COKE, Sound.Coke, life: Item.dying ? 0 : Item.lifeIndex + 1);
        if (Item.dying) Show(PARTICLE_COKE_BOTTOM, Sound.CokeBoxBottom);
    }

    public override (Vector3 Place, Sprite? Look) LostPart(int life, EliminateItemType flavour, Vector3 start) => (PlaceInCrate(life), null);
}

public static partial class EliminateConstant
{
    public const string ITEM_COKE = "e_coke";
    public const string ITEM_COKE_LISTENER = "e_cokel";
    public const string PARTICLE_COKE = "ef_coke";
    public const string PARTICLE_COKE_BOTTOM = "ef_cokeb";
    public const string PARTICLE_COKE_COVER = "ef_cokec";
}
