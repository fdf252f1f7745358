using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A jelly bear under the ice, by how many cells it is wide and high.</summary>
internal static class LetterObstacle
{
    private static readonly ItemKind letter = new() { Template = ITEM_LETTER, CountedAs = Letter };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Letter] = new()
        {
            Template = ITEM_LETTER,
            CountedAs = Letter,
            Icon = "bottom/03jelly_bear/target_jelly_bear",
            FlyingCopy = FLY_LETTER,
            HitSound = Sound.Letter,
            MissileWeight = (20, 120),
        },
        [Letter1x2] = letter,
        [Letter2x4] = letter,
        [Letter3x6] = letter,
        [Letter2x1] = letter,
        [Letter4x2] = letter,
        [Letter6x3] = letter,
    };
}

public static partial class EliminateConstant
{
    public const string ITEM_LETTER = "e_jellyb";
    public const string FLY_LETTER = "e_jelly_fly";
}
