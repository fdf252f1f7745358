using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A hive that throws orange pieces until the level has enough.</summary>
internal static class GeneratorObstacle
{
    private static readonly ItemKind generator = new() { LastHitEffect = PARTICLE_GENERATOR, HitSound = Sound.Generator };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Generator1] = generator with { CountedAs = CoverIce1 },
        [Generator2] = generator with { CountedAs = CoverIce1 },
        [Generator3] = generator with { Template = ITEM_GENERATOR, CountedAs = CoverIce1, MissileWeight = (20, 120) },
        [Generator4] = generator with { CountedAs = CoverIce1 },
        [Generator5] = generator,
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_GENERATOR = "e_generator";
    public const string PARTICLE_GENERATOR = "ef_generator";
}
