using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A box of lemonade: the lid, then the bottles.</summary>
internal static class CokeObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Coke] = new() { Template = ITEM_COKE, Cells = (CokeListener, 3, 2), Icon = "middle/30coke/target_coke", MissileWeight = (20, 120) },
        [CokeListener] = new() { Template = ITEM_COKE_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COKE = "e_coke";
    public const string ITEM_COKE_LISTENER = "e_cokel";
    public const string PARTICLE_COKE = "ef_coke";
    public const string PARTICLE_COKE_BOTTOM = "ef_cokeb";
    public const string PARTICLE_COKE_COVER = "ef_cokec";
}
