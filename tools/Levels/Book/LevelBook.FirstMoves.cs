/*
 * Builds the ten opening levels, which teach swapping, the specials, cookies and ice one after
 * another. Unlike levels made from a picture and a legend, these are laid by hand: Level takes a
 * title and a callback, which sets a page and then chains on one or more targets. Within the page
 * callback come the colours, hidden portals where needed, and the lessons, which point at cells of
 * the drawing by row and column. The digits under a lesson are therefore fixed on purpose: change
 * one, or add a row, and the taught move may no longer make its match.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Levels 1 to 10: matches, the five specials, cookies and ice.
internal static partial class LevelBook
{
    /// <summary>
    /// Rows count from zero at the bottom. TeachSwap names the two cells to swap, then others the
    /// lesson points at: in the heart, 1 at (5, 4) trades with 2 at (4, 4) and lands between the 1s
    /// at (4, 3) and (4, 5). TeachTap follows, on a cell of the match just made. Targets for
    /// cookies and ice equal the cells drawn: the paw's 18 k and 3 c make 21, the lolly's 12 i and
    /// 2 j make 14. Edit a drawing and its target must follow. Hidden portals bridge gaps, as (8,
    /// 4) to (6, 4) does over (7, 4).
    /// </summary>
    private static LevelDesign[] FirstMoves =>
    [
        Level("A heart for tulips: swap and match", level => level
            .Page("""
                - . . - - - . . -
                . . . . - . . . .
                . . 2 3 1 4 2 . .
                . . 3 1 2 1 3 . .
                - . 4 2 3 2 4 . -
                - - . . . . . - -
                - - - . . . - - -
                - - - - . - - - -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .TeachSwap(Lessons.Swap, (5, 4), (4, 4), (4, 3), (4, 5))
                .TellAboutGoal(Lessons.Goal))
            .Target(Match1, 26)),

        Level("A drop for drops, where four in a line clear a whole line", level => level
            .Page("""
                - - - - . - - - -
                - - - - 3 - - - -
                - - - . 3 3 - - -
                - - 3 3 1 3 3 - -
                - - 3 2 3 2 3 - -
                - 3 2 3 3 1 1 3 -
                3 4 3 3 2 3 1 3 3
                . 3 3 4 4 3 3 . 3
                3 . 1 3 3 1 3 3 .
                - 3 3 . 3 3 . 3 -
                - - 3 3 . 3 3 - -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .TeachSwap(Lessons.FourInLine, (5, 4), (4, 4), (4, 2), (4, 3), (4, 5))
                .TeachTap(Lessons.LineBlast, (4, 4)))
            .Target(Match3, 75)),

        Level("A rocket for suns, where four in a square take off", level => level
            .Page("""
                - - - - . - - - -
                - - - . . . - - -
                - - . . . . . - -
                - - . . - . . - -
                - - . . . . . - -
                - - 1 3 5 1 . - -
                - . 3 4 2 1 3 . -
                . . 1 2 4 5 1 . .
                . . 5 2 2 4 3 . .
                . . - 1 4 1 - . .
                . - - - . - - - .
                """, page => page.Spawn(FiveColours).Portal((8, 4), (6, 4), visible: false)
                .TeachSwap(Lessons.Square, (4, 4), (3, 4), (3, 3), (2, 3), (2, 4))
                .TeachTap(Lessons.Rocket, (2, 4)))
            .Target(Match4, 30)),

        Level("A moon for moons; a corner of five makes a bomb", level => level
            .Page("""
                - - . . . . . - -
                - . . . . . . - -
                . . . . . . - - -
                . 3 4 2 3 - - . -
                . 4 3 2 4 - . . .
                2 5 2 5 5 - - . -
                5 3 5 4 5 3 - - -
                - 5 5 3 4 2 . - -
                - - 3 5 . . . - -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Corner, (3, 1), (3, 2), (3, 3), (3, 4), (2, 2), (1, 2))
                .TeachTap(Lessons.Bomb, (1, 2)))
            .Target(Match5, 35)),

        Level("A clover leaf for sprouts, with room for five in a line", level => level
            .Page("""
                - - 2 2 - 2 2 - -
                - - 2 . 2 2 . - -
                - - . 2 2 . 2 - -
                - - - 2 1 2 - - -
                2 2 - - 2 - - 2 2
                . 2 2 4 2 4 2 3 2
                - 4 2 2 1 2 2 3 -
                2 3 3 2 3 2 1 2 .
                2 2 - - 2 - - 2 2
                - - - - . - - - -
                - - - 2 2 - - - -
                """, page => page.Spawn(FiveColours).Portal((7, 3), (5, 3), visible: false).Portal((7, 5), (5, 5), visible: false)
                .TeachSwap(Lessons.FiveInLine, (5, 4), (4, 4), (4, 2), (4, 3), (4, 5), (4, 6))
                .TeachSwap(Lessons.ColourBall, (4, 4), (4, 5)))
            .Target(Match2, 55)),

        Level("The bear's paw: matches beside cookies crack them", level => level
            .Page("""
                - . . . . . . . -
                . . . k . k . . .
                . k . k . k . k .
                . k . . . . . k .
                . . . k k k . . .
                . . k k k k k . .
                . . k c c c k . .
                . . . 1 2 1 . . .
                - . . . 1 . . . -
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.Cookie, (0, 4), (1, 4), (1, 3), (1, 5), (2, 3), (2, 4), (2, 5))
                .Tell(Lessons.DarkCookie, (3, 2), (3, 3), (3, 4), (3, 5), (3, 6)))
            .Target(Cookie2, 21)),

        Level("A present tied with a ribbon, and two gifts in its knot", level => level
            .Page("""
                - . . - - - . . -
                - - . . - . . - -
                . . . . k . . . .
                . . . . c . . . .
                k c c c b c c c k
                . . . . h . . . .
                . . 1 . c . . . .
                . 1 2 1 c . . . .
                . . . . k . . . .
                """, page => page.Spawn(FiveColours)
                .TeachSwap(Lessons.SpecialPair, (3, 4), (4, 4)))
            .Target(Match1, 45)
            .Target(Cookie2, 13)),

        Level("An ice lolly: match the frozen pieces themselves", level => level
            .Page("""
                - - - . . - - - -
                - - . . . - - - -
                - - . . . . - - -
                - - . . . . . - -
                - - i i . i i - -
                - - i i . i i - -
                - - i i 1 i i - -
                - - j j 2 . . - -
                - - . . . . . - -
                - - - - c - - - -
                - - - - c - - - -
                """, page => page.Random(FourColours).Spawn(FourColours)
                .Legend('j', Match1, CoverIce1)
                .TeachSwap(Lessons.Ice, (4, 4), (3, 4), (3, 2), (3, 3)))
            .Target(CoverIce1, 14)),

        Level("A target with a colour ball in its bull's eye", level => level
            .Page("""
                - - . . . . . - -
                - . i i i i i . -
                . i 1 1 2 1 . i .
                . i . c c c . i .
                . i . c x c . i .
                . i . c c c . i .
                . i . . . . . i .
                - . i i i i i . -
                - - . . . . . - -
                """, page => page.Spawn(FiveColours))
            .Target(Cookie2, 8)
            .Target(CoverIce1, 20)
            .Target(Match1, 25)),

        Level("A little house with snow on its roof", level => level
            .Page("""
                - - - - I - - - -
                - - - I I I - - -
                - - i i i i i - -
                - i i i i i i i -
                . . . . . . . . .
                . . - . . . - . .
                . . . . . . . . .
                . . . . - . . . .
                . . . . - . . . .
                """, page => page.Spawn(FourColours).Random(FourColours))
            .Target(CoverIce1, 16)
            .Target(Match4, 30)),
    ];
}
