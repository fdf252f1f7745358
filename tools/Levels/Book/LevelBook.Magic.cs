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

        Level("Two bottles bubble over on the alchemist's shelf", level => level
            .Page("""
                . . M . . . M . .
                . k k k . k k k .
                . k . k . k . k .
                . k k k . k k k .
                . . . . . . . . .
                A A A A A A A A A
                . . . 1 2 1 . . .
                . . . . 1 . . . .
                """, page => page.Spawn(FiveColours).Legend('M', MagicBottle))
            .Target(Cookie2, 16)
            .Target(ObstacleFive, 9)),

        Level("A fir tree with a bag on each side", level => level
            .Page("""
                . . . . T . . . .
                . . . T T T . . .
                . . T T T T T . .
                . T T T T T T T .
                . . . . A . . . .
                . . ? . A . ? . .
                . . . 1 2 1 . . .
                . . . . 1 . . . .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours).Legend('T', Cookie1).Legend('?', MysteryBag1))
            .Generate(Surprise)
            .Target(Cookie2, 16)
            .Target(ObstacleFive, 2)),

        Level("Bags on the market: one on every stall", level => level
            .Page("""
                . . . . . . . . .
                . ? . . ? . . ? .
                N N N . N N N . N
                . . . . . . . . .
                ? . . ? . . ? . .
                N . N N N . N N N
                . . . 1 2 1 . . .
                . . . . 1 . . . .
                """, page => page.Spawn(FiveColours).Legend('?', MysteryBag1))
            .Generate(Surprise)
            .Target(Coconut1, 14)),
    ];
}
