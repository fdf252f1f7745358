/*
 * Laundry breaks down in stages, from blocks of two by two cells to upright pairs to single
 * pieces. Each larger kind lays listeners over its cells and uses this class, whose FallApart asks
 * the reactions to split the item in two. All sizes count towards Diaper1, the last stage, which
 * has no behaviour and so does not split.
 */
using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Laundry that falls into smaller pieces.</summary>
internal sealed class DiaperObstacle : Obstacle
{
    /// <summary>
    /// Cells gives the listener type, then the width and the height: Diaper2 and Diaper3 are one
    /// wide and two high, Diaper4 to Diaper6 two by two. Within a size, a higher number has more
    /// hit effects, and its final one is that of the weakest kind: Diaper5 and Diaper6 both end
    /// with PARTICLE_DIAPER4.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Diaper1] = new()
        {
            Template = ITEM_DIAPER1,
            CountedAs = Diaper1,
            FlyingCopy = FLY_DIAPER1,
            HitEffect = PARTICLE_DIAPER1,
            HitSound = Sound.DiaperCollect,
        },
        [Diaper2] = new()
        {
            Template = ITEM_DIAPER2,
            Cells = (DiaperListener, 1, 2),
            Behaviour = () => new DiaperObstacle(),
            CountedAs = Diaper1,
            HitEffect = PARTICLE_DIAPER2,
            HitSound = Sound.DiaperShow,
        },
        [Diaper3] = new()
        {
            Template = ITEM_DIAPER3,
            Cells = (DiaperListener, 1, 2),
            Behaviour = () => new DiaperObstacle(),
            CountedAs = Diaper1,
            FlyingCopy = FLY_DIAPER3,
            HitEffect = PARTICLE_DIAPER3,
            LastHitEffect = PARTICLE_DIAPER2,
            HitSound = Sound.DiaperRive,
        },
        [Diaper4] = new()
        {
            Template = ITEM_DIAPER4,
            Cells = (DiaperListener, 2, 2),
            Behaviour = () => new DiaperObstacle(),
            CountedAs = Diaper1,
            HitEffect = PARTICLE_DIAPER4,
            HitSound = Sound.DiaperRive,
        },
        [Diaper5] = new()
        {
            Template = ITEM_DIAPER5,
            Cells = (DiaperListener, 2, 2),
            Behaviour = () => new DiaperObstacle(),
            CountedAs = Diaper1,
            HitEffect = PARTICLE_DIAPER5,
            LastHitEffect = PARTICLE_DIAPER4,
            HitSound = Sound.DiaperRive,
        },
        [Diaper6] = new()
        {
            Template = ITEM_DIAPER6,
            Cells = (DiaperListener, 2, 2),
            Behaviour = () => new DiaperObstacle(),
            CountedAs = Diaper1,
            HitEffects = [PARTICLE_DIAPER4, PARTICLE_DIAPER5, PARTICLE_DIAPER6],
            HitSound = Sound.DiaperRive,
        },
        [DiaperListener] = new() { Template = ITEM_DIAPER_LISTENER, IsHitOnceFromBeside = true },
    };

    public override void FallApart(EliminateReact reactions)
    {
        // Half a cell from the middle of a two-cell span is the centre of either half.
        Vector3 right = new(GRID_SIDE_SIZE / 2, 0, 0), up = new(0, GRID_SIDE_SIZE / 2, 0);
        // Relies on the enum order of the types. An upright pair becomes two Diaper1, one above
        // the other; a block becomes two Diaper3, side by side. One Diaper6 therefore ends as two
        // Diaper3 and then four Diaper1.
        if (Item.itemType <= Diaper3) reactions.Split(Item, Diaper1, -up, up);
        else reactions.Split(Item, Diaper3, -right, right);
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_DIAPER1 = "e_diaper1";
    public const string ITEM_DIAPER2 = "e_diaper2";
    public const string ITEM_DIAPER3 = "e_diaper3";
    public const string ITEM_DIAPER4 = "e_diaper4";
    public const string ITEM_DIAPER5 = "e_diaper5";
    public const string ITEM_DIAPER6 = "e_diaper6";
    /// <summary>
    /// The one listener template serves both the pairs and the blocks.
    /// </summary>
    public const string ITEM_DIAPER_LISTENER = "e_diaper_l";
    public const string FLY_DIAPER1 = "e_diaper_fly";
    public const string FLY_DIAPER3 = "e_diaper3_fly";
    public const string PARTICLE_DIAPER1 = "ef_diaper1";
    public const string PARTICLE_DIAPER2 = "ef_diaper2";
    public const string PARTICLE_DIAPER3 = "ef_diaper3";
    public const string PARTICLE_DIAPER4 = "ef_diaper4";
    public const string PARTICLE_DIAPER5 = "ef_diaper5";
    public const string PARTICLE_DIAPER6 = "ef_diaper6";
}
