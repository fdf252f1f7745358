using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>An egg. With the last hit a chick hatches.</summary>
internal static class ChickenObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Chicken] = new()
        {
            Template = ITEM_CHICKEN,
            Icon = "middle/36chicken/target_chicken",
            FlyingCopy = FLY_CHICKEN,
            HitEffects = [PARTICLE_CHICKEN1, PARTICLE_CHICKEN2, PARTICLE_CHICKEN3, PARTICLE_CHICKEN4],
            HitSound = Sound.Chicken,
            HasSoundPerLife = true,
            MissileWeight = (20, 120),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_CHICKEN = "e_chicken";
    public const string FLY_CHICKEN = "e_chicken_fly";
    public const string PARTICLE_CHICKEN1 = "ef_chicken1";
    public const string PARTICLE_CHICKEN2 = "ef_chicken2";
    public const string PARTICLE_CHICKEN3 = "ef_chicken3";
    public const string PARTICLE_CHICKEN4 = "ef_chicken4";
}
