/*
 * Registers the belt, which is laid by the page as a whole path worked out from its record.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A belt that carries pieces on after each move.</summary>
internal static class ConveyerBeltObstacle
{
    /// <summary>
    /// Lay needs a cell, since the path is asked of it; a null cell would fail here.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [ConveyerBelt] = new()
        {
            Template = ITEM_CONVEYER_BELT,
            Lay = (page, record, cell) => page.AddOneWholeConveyerBeltPath(cell!.PathOf(record), cell),
        },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_CONVEYER_BELT = "e_conb";
}
