using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Glaze on the ground.</summary>
internal static class CeramicTileObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CeramicTile] = new()
        {
            Template = ITEM_CERAMIC_TILE,
            Icon = "bottom/05ceramic_tile/target_ceramic_tile",
            HitEffect = PARTICLE_CERAMIC_TILE2,
            LastHitEffect = PARTICLE_CERAMIC_TILE1,
            HitSound = Sound.CeramicTile,
            MissileWeight = (20, 120),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_CERAMIC_TILE = "e_cetile";
    public const string PARTICLE_CERAMIC_TILE2 = "ef_cetile2";
    public const string PARTICLE_CERAMIC_TILE1 = "ef_cetile1";
}
