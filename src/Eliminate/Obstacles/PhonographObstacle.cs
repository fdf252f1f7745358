using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A phonograph that holds the pieces on its side.</summary>
internal static class PhonographObstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Phonograph] = new() { Template = ITEM_PHONOGRAPH },
        [PhonographLeft] = new() { Template = ITEM_PHONOGRAPH_LEFT },
        [PhonographUp] = new() { Template = ITEM_PHONOGRAPH_UP },
        [PhonographDown] = new() { Template = ITEM_PHONOGRAPH_DOWN },
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_PHONOGRAPH = "e_phono";
    public const string ITEM_PHONOGRAPH_LEFT = "e_phonol";
    public const string ITEM_PHONOGRAPH_UP = "e_phonou";
    public const string ITEM_PHONOGRAPH_DOWN = "e_phonod";
}
