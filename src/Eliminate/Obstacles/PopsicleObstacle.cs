using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A pail that throws three popsicles at a time until the level has enough.</summary>
internal sealed class PopsicleObstacle() : RefillingObstacle(-1)
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [PopsicleBucket] = new()
        {
            Template = ITEM_POPSICLE_BUCKET,
            Behaviour = () => new PopsicleObstacle(),
            HitSound = Sound.PopsicleBucket,
            HasSoundPerLife = true,
            MissileWeight = (20, 120),
        },
        [Popsicle] = new()
        {
            Template = ITEM_POPSICLE,
            Icon = "middle/35popsicle_bucket/target_popsicle",
            FlyingCopy = FLY_POPSICLE,
            HitEffect = PARTICLE_POPSICLE2,
            LastHitEffect = PARTICLE_POPSICLE1,
            HitSound = Sound.Popsicle,
            HasSoundPerLife = true,
            MissileWeight = (20, 120),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_POPSICLE_BUCKET = "e_popbuck";
    public const string ITEM_POPSICLE = "e_popsicle";
    public const string FLY_POPSICLE = "e_popsicle_fly";
    public const string PARTICLE_POPSICLE2 = "ef_popsicle2";
    public const string PARTICLE_POPSICLE1 = "ef_popsicle1";
}
