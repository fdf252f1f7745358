using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A slot machine: every hit spins its three reels, which pay in specials.</summary>
internal static class SlotsObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Slots] = new() { Template = ITEM_SLOTS, Cells = (SlotsListener, 3, 2) },
        [SlotsListener] = new() { Template = ITEM_SLOTS_LISTENER },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_SLOTS = "e_slots";
    public const string ITEM_SLOTS_LISTENER = "e_slotsl";
}
