using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Lawn: it spreads with each match that touches it.</summary>
internal static class GrassObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Grass] = new() { Template = ITEM_GRASS, Icon = "bottom/04grass/target_grass", MissileWeight = (20, 120), Clearance = Clearance.Stays, Foreseen = Foreseen.ByGrowing },
    };
}

public sealed partial class EliminateReact
{
    /// <summary>When one of the cells has grass, all of them get it, save under covers.</summary>
    public void GrassSpread(EliminateGrid[] spreadGrids)
    {
        if (!Array.Exists(spreadGrids, cell => cell.ExistGrass())) return;
        foreach (var cell in spreadGrids)
            if (cell.GetTopCoverItem() is null) cell.SpreadGrass();
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_GRASS = "e_grass";
    public const string PARTICLE_GRASS_GROW = "ef_gsgrow";
}
