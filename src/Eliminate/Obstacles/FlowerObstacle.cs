/*
 * Gives the flower two states by its life index: 1 is closed, 0 is open. A hit moves it from 1 to
 * 0, and OnReactionsDone sets it back to 1 unless it was hit in that round.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A flower that closes again when a move leaves it alone.</summary>
internal sealed class FlowerObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Flower] = new()
        {
            Template = ITEM_FLOWER,
            Behaviour = () => new FlowerObstacle(),
            Icon = "middle/29flower/target_flower",
            HitEffect = PARTICLE_FLOWER_UP,
            LastHitEffect = PARTICLE_FLOWER_DOWN,
            HitSounds = [Sound.FlowerDestroy, Sound.FlowerUnfold],
            MissileWeight = (20, 120),
        },
    };

    /// <summary>The first hit opens it.</summary>
    public override void OnHammer(EliminateReact reactions)
    {
        // An open flower, at index 0, gets no hit from here.
        if (Item.lifeIndex > 0) reactions.DestroyOneGridOneLife(Cell, Missle, reactions.ReactionCount(), false);
    }

    public override void OnReactionsDone()
    {
        // A flower hit this round has itemDestroyedOneRound set and stays open, and a dying one is
        // left alone.
        if (Item is not { itemDestroyedOneRound: false, lifeIndex: 0, dying: false }) return;
        // The life goes back first, then the display of life 1 and the folding follow.
        Item.LifeIndex = 1;
        Item.ChangeLifeShowGO(1, false);
        Item.Fold();
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_FLOWER = "e_flower";
    public const string PARTICLE_FLOWER_UP = "ef_floweru";
    public const string PARTICLE_FLOWER_DOWN = "ef_flowerd";
}
