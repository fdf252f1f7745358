using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Levels 1 to 10: matches, the five specials, cookies and ice.
internal static partial class LevelBook
{
    private static LevelDesign[] FirstMoves =>
    [
        Level("A plain square and four colours: swap and match", level => level
            .Page("""
                . . . . . . .
                . . . . . . .
                . 2 3 1 4 2 .
                . 3 1 2 1 3 .
                . 4 2 3 2 4 .
                . . . . . . .
                . . . . . . .
                """, page => page.Random(FourColours).Spawn(FourColours)
                .TeachSwap(Lessons.Swap, (4, 3), (3, 3), (3, 2), (3, 4))
                .TellAboutTargets(Lessons.Targets)
                .TellAboutMoves(Lessons.Moves))
            .Target(Match1, 35)),

        Level("The potter's jug, where four in a line clear a whole line", level => level
            .Page("""
                - - . . . - -
                - - . . . - -
                - . . . . . -
                . 4 2 4 3 2 .
                3 2 3 1 4 3 2
                2 1 1 2 1 4 3
                3 4 2 4 3 2 4
                . . . . . . .
                - . . . . . -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .TeachSwap(Lessons.FourInLine, (4, 3), (3, 3), (3, 1), (3, 2), (3, 4))
                .TeachTap(Lessons.LineBlast, (3, 3)))
            .Target(Match2, 35)
            .Target(Match3, 35)),

        Level("A round plate on which four in a square take off", level => level
            .Page("""
                - - . . . . . - -
                - . . . . . . . -
                . . 4 3 2 4 . . .
                . . 3 4 1 3 2 . .
                . . 2 1 3 2 4 . .
                . . 4 1 1 4 3 . .
                - . . 2 4 . . . -
                - - . . . . . - -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Square, (4, 4), (3, 4), (3, 3), (2, 3), (2, 4))
                .TeachTap(Lessons.Rocket, (2, 4)))
            .Target(Match1, 30)
            .Target(Match4, 30)),

        Level("A wide crown; a corner of five makes a bomb", level => level
            .Page("""
                . - . . . - .
                . . . . . . .
                . 3 4 2 3 . .
                . 4 3 2 4 3 .
                2 1 2 1 1 4 .
                . 3 1 4 2 3 .
                . 4 1 3 4 2 .
                . . 3 . . . .
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Corner, (3, 1), (3, 2), (3, 3), (3, 4), (2, 2), (1, 2))
                .TeachTap(Lessons.Bomb, (1, 2)))
            .Target(Match2, 25)
            .Target(Match5, 25)),

        Level("The bear's head, with room for five in a line", level => level
            .Page("""
                . . . - - - . . .
                . . . . . . . . .
                . . . . . . . . .
                . . 2 3 4 1 4 . .
                . 3 4 2 1 3 2 4 .
                . 2 1 1 3 1 1 4 .
                . 4 3 4 4 2 3 2 .
                - . . . . . . . -
                - - . . . . . - -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.FiveInLine, (4, 4), (3, 4), (3, 2), (3, 3), (3, 5), (3, 6))
                .TeachSwap(Lessons.ColourBall, (3, 4), (3, 5)))
            .Target(Match1, 35)
            .Target(Match3, 35)
            .Target(Match5, 35)),

        Level("A plate with a rim of cookies: matches beside them crack them", level => level
            .Page("""
                - . . . . . . . -
                . . c c c c c . .
                . . c . . . c . .
                . . c . . . c . .
                . . c c c c c . .
                . . . 1 2 1 . . .
                . . . . 1 . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Cookie, (1, 4), (2, 4), (2, 3), (2, 5), (3, 3), (3, 4), (3, 5)))
            .Target(Cookie2, 14)),

        Level("A cookie face with thick lips and two gifts for a nose", level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . c . . . c . .
                . . . . v . . . .
                . . . . h . . . .
                . k . . . . . k .
                . . k k k k k . .
                . . . . . . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.SpecialPair, (5, 4), (4, 4)))
            .Target(Cookie2, 9)),

        Level("A snowflake of ice: match the frozen pieces themselves", level => level
            .Page("""
                . . . . . . . . .
                . i . . i . . i .
                . . i . i . i . .
                1 . . i i i . . .
                2 j j i i i i i .
                . . . i i i . . .
                . . i . i . i . .
                . i . . i . . i .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Legend('j', Match1, CoverIce1)
                .TeachSwap(Lessons.Ice, (5, 0), (4, 0), (4, 1), (4, 2)))
            .Target(CoverIce1, 25)),

        Level("A frosted cake with a colour ball baked in", level => level
            .Page("""
                - - 1 1 2 1 . - -
                - . . i i i . . -
                . . i c c c i . .
                . i c . . . c i .
                . i c . x . c i .
                . i c . . . c i .
                . . i c c c i . .
                - . . i i i . . -
                - - . . . . . - -
                """, page => page.Spawn(FiveColours))
            .Target(Cookie2, 12)
            .Target(CoverIce1, 16)),

        Level("A castle with thick walls and a frozen gate", level => level
            .Page("""
                . - . - . - . - .
                . . . 1 2 1 . . .
                . c k . 1 . k c .
                . k k . i . k k .
                . . . i i i . . .
                . h . i i i . v .
                . c c i i i c c .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours))
            .Target(Cookie2, 12)
            .Target(CoverIce1, 10)),
    ];
}
