using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A hive that throws orange pieces until the level has enough.</summary>
internal sealed class GeneratorObstacle() : RefillingObstacle(0.3f)
{
    private static readonly ItemKind generator = new() { CountedAs = CoverIce1, LastHitEffect = PARTICLE_GENERATOR, HitSound = Sound.Generator };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Generator1] = generator,
        [Generator2] = generator,
        [Generator3] = generator with { Template = ITEM_GENERATOR, Behaviour = () => new GeneratorObstacle(), MissileWeight = (20, 120) },
        [Generator4] = generator,
        [Generator5] = new() { LastHitEffect = PARTICLE_GENERATOR, HitSound = Sound.Generator },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_GENERATOR = "e_generator";
    public const string PARTICLE_GENERATOR = "ef_generator";
}
