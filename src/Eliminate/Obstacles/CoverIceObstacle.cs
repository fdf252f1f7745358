/*
 * Two strengths of ice share one base kind, with the same effect and sound for both, and count
 * towards CoverIce1.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Ice over a piece.</summary>
internal static class CoverIceObstacle
{
    /// <summary>
    /// Must stay above Kinds, which copies it while the static fields are being set.
    /// </summary>
    private static readonly ItemKind coverIce = new()
    {
        CountedAs = CoverIce1,
        FallsOnPieces = true,
        Icon = "top/02cover_ice/target_coverice",
        FlyingCopy = FLY_COVER_ICE,
        HitEffect = PARTICLE_COVER_ICE,
        HitSound = Sound.CoverIce,
        KeepsDyeOff = true,
        PieceSize = 0.8f,
    };

    /// <summary>
    /// The missile weight is set for CoverIce1 alone, so it is not part of the base.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CoverIce1] = coverIce with { Template = ITEM_COVER_ICE1, MissileWeight = (20, 120) },
        [CoverIce2] = coverIce with { Template = ITEM_COVER_ICE2 },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COVER_ICE1 = "e_cice1";
    public const string ITEM_COVER_ICE2 = "e_cice2";
    public const string FLY_COVER_ICE = "e_cicefly";
    public const string PARTICLE_COVER_ICE = "ef_cice";
}
