using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A rocket that flies off when it has taken enough pieces of its colour.</summary>
internal static class CollectRocketObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [CollectRocketRedUp] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketRedDown] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketRedLeft] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketRedRight] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketGreenUp] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketGreenDown] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketGreenLeft] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketGreenRight] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketBlueUp] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketBlueDown] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketBlueLeft] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketBlueRight] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketYellowUp] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketYellowDown] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketYellowLeft] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketYellowRight] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketPuppleUp] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketPuppleDown] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketPuppleLeft] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketPuppleRight] = new() { Template = ITEM_COLLECT_ROCKET },
        [CollectRocketListener] = new() { Template = ITEM_COLLECT_ROCKET_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_COLLECT_ROCKET = "e_crocket";
    public const string ITEM_COLLECT_ROCKET_LISTENER = "e_crocketl";
    public const string PARTICLE_COLLECT_ROCKET = "ef_crocket";
}
