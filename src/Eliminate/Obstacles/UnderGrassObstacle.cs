using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Carpet below a piece, by how many hits it takes.</summary>
internal static class UnderGrassObstacle
{
    private static readonly ItemKind underGrass = new()
    {
        CountedAs = UnderGrass1,
        Icon = "bottom/01under_grass/target_under_grass",
        HitEffect = PARTICLE_UNDER_GRASS2,
        LastHitEffect = PARTICLE_UNDER_GRASS1,
        HitSound = Sound.UnderGrassIndenpendence,
        MissileWeight = (10, 110),
        Work = (work, _) => work.Lives(UnderGrass1, UnderGrass2, IceGenerator) + 32 * work.Count(IceGenerator),
    };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [UnderGrass1] = underGrass with { Template = ITEM_UNDER_GRASS1 },
        [UnderGrass2] = underGrass with { Template = ITEM_UNDER_GRASS2 },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_UNDER_GRASS1 = "e_ugrass1";
    public const string ITEM_UNDER_GRASS2 = "e_ugrass2";
    public const string PARTICLE_UNDER_GRASS2 = "ef_ugrass2";
    public const string PARTICLE_UNDER_GRASS1 = "ef_ugrass1";
}
