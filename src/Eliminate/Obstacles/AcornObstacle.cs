using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>An acorn.</summary>
internal static class AcornObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Acorn] = new()
        {
            Template = ITEM_ACORN,
            Icon = "middle/20acorn/target_acorn",
            FlyingCopy = FLY_ACORN,
            HitEffect = PARTICLE_ACORN2,
            HitSound = Sound.Acorn,
            MissileWeight = (20, 120),
            Work = (work, target) => work.Lives(Acorn) + 2 * work.Missing(target, Acorn),
            LastLifeEffect = PARTICLE_ACORN1,
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_ACORN = "e_acorn";
    public const string FLY_ACORN = "e_acorn_fly";
    public const string PARTICLE_ACORN2 = "ef_acorn2";
    public const string PARTICLE_ACORN1 = "ef_acorn1";
}
