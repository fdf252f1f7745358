using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A flower that closes again unless the next move hits it too.</summary>
internal static class FlowerObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Flower] = new()
        {
            Template = ITEM_FLOWER,
            Icon = "middle/29flower/target_flower",
            HitEffect = PARTICLE_FLOWER_UP,
            LastHitEffect = PARTICLE_FLOWER_DOWN,
            HitSounds = [Sound.FlowerDestroy, Sound.FlowerUnfold],
            MissileWeight = (20, 120),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_FLOWER = "e_flower";
    public const string PARTICLE_FLOWER_UP = "ef_floweru";
    public const string PARTICLE_FLOWER_DOWN = "ef_flowerd";
}
