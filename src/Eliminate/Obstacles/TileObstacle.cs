using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Clay over a piece.</summary>
internal static class TileObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Tile] = new()
        {
            Template = ITEM_TILE,
            Icon = "top/04tile/target_tile",
            HitEffect = PARTICLE_TILE,
            HitSound = Sound.Tile,
            MissileWeight = (20, 120),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_TILE = "e_tile";
    public const string PARTICLE_TILE = "ef_tile";
}
