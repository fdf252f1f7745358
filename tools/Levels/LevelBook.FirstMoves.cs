using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Levels 1 to 10: matches, the five specials, cookies and ice.
internal static partial class LevelBook
{
    private static LevelDesign[] FirstMoves =>
    [
        Level("A plain square and four colours: swap and match", 16, level => level
            .Page("""
                . . . . . . .
                . . . . . . .
                . 2 3 1 4 2 .
                . 3 1 2 1 3 .
                . 4 2 3 2 4 .
                . . . . . . .
                . . . . . . .
                """, page => page.Random(FourColours).Spawn(FourColours)
                .TeachSwap("Swap two neighbours to bring three of a colour together.", (4, 3), (3, 3), (3, 2), (3, 4))
                .TellAboutTargets("Collect what is shown here...")
                .TellAboutMoves("...before you run out of moves."))
            .Target(Match1, 15)),

        Level("A tall board where four in a line clear a whole line", 18, level => level
            .Page("""
                - . . . . . -
                . . . . . . .
                . 4 2 3 4 2 .
                3 2 3 1 4 3 2
                3 1 1 2 1 4 2
                2 4 3 4 3 2 4
                . . . . . . .
                - . . . . . -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .TeachSwap("Four in a line make something special.", (4, 3), (3, 3), (3, 1), (3, 2), (3, 4))
                .Tell("Tap it twice, or swap it, and it clears a whole line.", (3, 3)))
            .Target(Match2, 16)
            .Target(Match3, 16)),

        Level("A round plate on which four in a square take off", 20, level => level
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
                .TeachSwap("Four in a square make a missile.", (4, 4), (3, 4), (3, 3), (2, 3), (2, 4))
                .Tell("It flies to the cell where it helps you most."))
            .Target(Match1, 14)
            .Target(Match4, 14)),

        Level("A wide crown; a corner of five makes a bomb", 20, level => level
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
                .TeachSwap("A corner of five makes a bomb.", (3, 1), (3, 2), (3, 3), (3, 4), (2, 2), (1, 2))
                .Tell("Two specials next to each other? Swap them and see."))
            .Target(Match2, 18)
            .Target(Match5, 18)),

        Level("A broad hall with room for five in a line", 22, level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . 2 3 4 3 2 . .
                . 3 4 2 1 4 3 2 .
                . 2 1 1 3 1 1 4 .
                . 4 3 2 4 2 3 2 .
                . . . . . . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .TeachSwap("Five in a line make the colour ball.", (4, 4), (3, 4), (3, 2), (3, 3), (3, 5), (3, 6))
                .Tell("Swap it with any piece to collect all of that colour."))
            .Target(Match1, 25)
            .Target(Match3, 25)
            .Target(Match5, 25)),

        Level("Eight cookies around a plate: matches beside them crack them", 18, level => level
            .Page("""
                - . . . . . . . -
                . . . . . . . . .
                . . . c c c . . .
                . . . c . c . . .
                . . . c c c . . .
                . . . . . . . . .
                . . . . . . . . .
                - . . . . . . . -
                """, page => page.Spawn(FiveColours)
                .Tell("Match right beside a cookie to crack it.", (3, 3), (3, 4), (3, 5), (4, 3), (4, 5), (5, 3), (5, 4), (5, 5)))
            .Target(Cookie2, 8)),

        Level("A cookie face with thick lips and two gifts for a nose", 22, level => level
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
                """, page => page.Spawn(FiveColours))
            .Target(Cookie2, 9)),

        Level("A snowflake of ice: match the frozen pieces themselves", 22, level => level
            .Page("""
                . . . . . . . . .
                . i . . i . . i .
                . . i . i . i . .
                . . . i i i . . .
                . i i i i i i i .
                . . . i i i . . .
                . . i . i . i . .
                . i . . i . . i .
                . . . . . . . . .
                """, page => page.Spawn(FiveColours)
                .Tell("Frozen pieces can't be swapped. Match them to melt the ice.", (4, 1), (4, 2), (4, 3), (4, 4), (4, 5), (4, 6), (4, 7)))
            .Target(CoverIce1, 25)),

        Level("A frosted cake with a colour ball baked in", 25, level => level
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

        Hard("A castle with thick walls and a frozen gate", 26, level => level
            .Page("""
                . - . - . - . - .
                . . . 1 2 1 . . .
                . k k . 1 . k k .
                . K K . i . K K .
                . . . i i i . . .
                . . . i I i . . .
                c c c i I i c c c
                . . . i I i . . .
                """, page => page.Spawn(FiveColours))
            .Target(Cookie2, 14)
            .Target(CoverIce1, 13)),
    ];
}
