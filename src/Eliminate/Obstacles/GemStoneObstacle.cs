/*
 * Describes the two gems as data alone, with no behaviour of their own; both count as GemStone1,
 * so one target covers them.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A gem, by how many hits it takes.</summary>
internal static class GemStoneObstacle
{
    /// <summary>
    /// Work adds the lives on the board to twice the number of missing gems: with 3 lives and 2
    /// missing it is 3 + 2 * 2 = 7. The last hit shows PARTICLE_GEMSTONE1, those before it
    /// PARTICLE_GEMSTONE2.
    /// </summary>
    private static readonly ItemKind gemStone = new()
    {
        CountedAs = GemStone1,
        Icon = "middle/10gemstone/target_gemstone",
        FlyingCopy = FLY_GEMSTONE,
        HitEffect = PARTICLE_GEMSTONE2,
        LastHitEffect = PARTICLE_GEMSTONE1,
        HitSound = Sound.GemStone,
        MissileWeight = (60, 160),
        Work = (work, target) => work.Lives(GemStone1, GemStone2) + 2 * work.Missing(target, GemStone1, GemStone2),
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [GemStone1] = gemStone with { Template = ITEM_GEM_STONE1 },
        [GemStone2] = gemStone with { Template = ITEM_GEM_STONE2, OwnIcon = "middle/10gemstone/2" },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_GEM_STONE1 = "e_gem1";
    public const string ITEM_GEM_STONE2 = "e_gem2";
    public const string FLY_GEMSTONE = "e_gem_fly";
    public const string PARTICLE_GEMSTONE2 = "ef_gem2";
    public const string PARTICLE_GEMSTONE1 = "ef_gem1";
}
