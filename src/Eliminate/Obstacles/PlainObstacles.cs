/*
 * Lists obstacle kinds that need no behaviour class, only a template and in some cases a clearance
 * rule. PlaceHolder, TrainTail and TrainTarget use the same template, so their item types tell
 * them apart.
 */
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Obstacles with a template and nothing else that the board must know.</summary>
internal static class PlainObstacles
{
    /// <summary>
    /// An entry that names no Clearance keeps ItemKind's default; that is the one difference
    /// between TrainTail and TrainTarget here.
    /// </summary>
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [DevilAngel] = new() { Template = ITEM_DEVIL_ANGEL, Clearance = Clearance.Stays },
        [Filth] = new() { Template = ITEM_FILTH },
        [VirusSpawner] = new() { Template = ITEM_VIRUS_SPAWNER },
        [PlaceHolder] = new() { Template = ITEM_PLACE_HOLDER, Clearance = Clearance.Stays },
        [TrainTail] = new() { Template = ITEM_PLACE_HOLDER },
        [TrainTarget] = new() { Template = ITEM_PLACE_HOLDER, Clearance = Clearance.Stays },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_DEVIL_ANGEL = "e_devil";
    public const string ITEM_FILTH = "e_filth";
    public const string ITEM_VIRUS_SPAWNER = "e_viruss";
    public const string ITEM_PLACE_HOLDER = "e_place";
}
