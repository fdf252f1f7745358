using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Lawn: it spreads with each match that touches it.</summary>
internal static class GrassObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Grass] = new() { Template = ITEM_GRASS, Icon = "bottom/04grass/target_grass", MissileWeight = (20, 120) },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_GRASS = "e_grass";
    public const string PARTICLE_GRASS_GROW = "ef_gsgrow";
}
