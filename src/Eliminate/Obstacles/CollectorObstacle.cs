using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A blanket over pieces that goes when it has taken enough of one type.</summary>
internal static class CollectorObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Collector] = new() { Template = ITEM_COLLECTOR, HitSound = Sound.Collector },
        [CollectorPlaceHoder] = new() { Template = ITEM_COLLECTOR_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COLLECTOR = "e_collector";
    public const string ITEM_COLLECTOR_LISTENER = "e_coll_lis";
    public const string PARTICLE_COLLECTOR_PLATE = "ef_coll_plate";
}
