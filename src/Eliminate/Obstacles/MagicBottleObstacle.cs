using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Shoots three drops that hit like missiles.</summary>
internal sealed class MagicBottleObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [MagicBottle] = new()
        {
            Template = ITEM_MAGIC_BOTTLE,
            Behaviour = () => new MagicBottleObstacle(),
            HitEffect = PARTICLE_MAGIC_BOTTLE,
            LastHitEffect = "",
            HitSound = Sound.MagicBottle,
        },
    };

    public override void OnLastLifeLost() => Manager.MagicBottleGenerateDrops(Item);
}

public static partial class EliminateConstant
{
    public const string ITEM_MAGIC_BOTTLE = "e_mbottle";
    public const string PARTICLE_MAGIC_BOTTLE = "ef_mbottle";
    public const string PARTICLE_MAGIC_BOTTLE_OPEN = "ef_mbottle_open";
    public const string PARTICLE_MAGIC_BOTTLE_TAIL = "ef_mbottle_tail";
}
