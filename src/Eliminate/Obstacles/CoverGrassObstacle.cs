/*
 * Two strengths of ivy are described as data and count towards one goal, CoverGrass, with the work
 * measured in lives. Both hide the cell beneath them.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Ivy over a piece.</summary>
internal static class CoverGrassObstacle
{
    /// <summary>
    /// The entries share no base, so a change to the icon, weight or flags has to be made in both.
    /// The stronger ivy has its own hit effect but ends with the weaker one's, so its last hit
    /// looks the same as a hit on single ivy.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CoverGrass] = new()
        {
            Template = ITEM_COVER_GRASS,
            CountedAs = CoverGrass,
            Icon = "top/01cover_grass/target_covergrass",
            FlyingCopy = FLY_COVER_GRASS,
            HitEffect = PARTICLE_COVER_GRASS1,
            HitSound = Sound.CoverGrass,
            MissileWeight = (10, 110),
            Work = TargetWork.ByLives,
            HidesCell = true,
            HoldsInSight = true,
        },
        [CoverGrass2] = new()
        {
            Template = ITEM_COVER_GRASS2,
            CountedAs = CoverGrass,
            Icon = "top/01cover_grass/target_covergrass",
            FlyingCopy = FLY_COVER_GRASS,
            HitEffect = PARTICLE_COVER_GRASS2,
            LastHitEffect = PARTICLE_COVER_GRASS1,
            HitSound = Sound.CoverGrass,
            MissileWeight = (10, 110),
            Work = TargetWork.ByLives,
            HidesCell = true,
            HoldsInSight = true,
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COVER_GRASS = "e_cgrass1";
    public const string ITEM_COVER_GRASS2 = "e_cgrass2";
    public const string FLY_COVER_GRASS = "e_cgrssfly";
    public const string PARTICLE_COVER_GRASS1 = "ef_cgrass1";
    public const string PARTICLE_COVER_GRASS2 = "ef_cgrass2";
}
