using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Bags with specials in them, and bottles whose drops fly to what is in the way.
internal static partial class LevelBook
{
    /// <summary>What a bag leaves behind.</summary>
    internal static EliminateGenerateData Surprise => new() { destroyType = MysteryBag1, mustTypes = [Missle], mayCount = 1, mayTypes = [Horizon, Vertical], mayRates = [1, 1] };

    private static LevelDesign[] Magic =>
    [
        .. Picture("A sleigh full of surprises", """
            ---...---
            -.......-
            -..b.b..-
            ..b.m.b..
            .........
            rrrrrrr-a
            rrrrrrr-a
            -a---a--a
            aaaaaaaaa
            """, "r=red2 a=~crate1 b=~bag m=~bottle 4 through"),

        .. Picture("A cauldron bubbles over", """
            --ggggg--
            -ggggggg-
            nnnnnnnnn
            -neeeeen-
            n.......n
            n...m...n
            n.......n
            -n.....n-
            --nnnnn--
            --c---c--
            """, "n=nut1 c=~crate1 g=gem1 m=~bottle e=entry 4"),
    ];
}
