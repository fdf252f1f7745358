using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>An oyster that opens and closes with every move. Only an open one can be hit.</summary>
internal static class ScallopObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Scallop] = new()
        {
            Template = ITEM_DIAMOND_RING,
            CountedAs = Scallop,
            Icon = "middle/27diamond_ring/target_diamond_ring",
            FlyingCopy = FLY_DIAMOND_RING,
            HitSound = Sound.DiamondRing,
            MissileWeight = (20, 120),
        },
        [ScallopFold] = new() { Template = ITEM_DIAMOND_RING_FOLD, CountedAs = Scallop, HitSound = Sound.DiamondRing, WeighsLike = Scallop },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_DIAMOND_RING = "e_diam_ring";
    public const string ITEM_DIAMOND_RING_FOLD = "e_diam_ringf";
    public const string FLY_DIAMOND_RING = "e_diam_ring_fly";
    public const string PARTICLE_DIAMOND_RING = "ef_diam_ring";
}
