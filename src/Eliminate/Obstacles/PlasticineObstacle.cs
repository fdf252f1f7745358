using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Grows by a cell after each move that destroys none of it.</summary>
internal static class PlasticineObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Plasticine] = new() { Template = ITEM_PLASTICINE, FlyingCopy = FLY_PLASTICINE, HitEffect = PARTICLE_PLASTICINE, HitSound = Sound.Plasticine },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_PLASTICINE = "e_plast";
    public const string FLY_PLASTICINE = "e_plast_fly";
    public const string PARTICLE_PLASTICINE = "ef_plast";
}
