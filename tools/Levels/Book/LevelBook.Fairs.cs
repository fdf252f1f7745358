/*
 * Builds one hand-laid level, a merry-go-round, from two drawings of the same grid, one for the
 * pieces and one for the belt, then chains on a lesson and a target.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// A fair: belts, wind, jigsaws, goldfish, phonographs and moles.
internal static partial class LevelBook
{
    /// <summary>
    /// The target 14 is the number of K and k cells together, which fill 14 of the belt loop's 16
    /// cells. Tell points at row 2, counted from zero at the bottom: the loop's lower side.
    /// </summary>
    private static LevelDesign[] Fairs =>
    [
        Level("A merry-go-round: the belt turns after every move, and biscuits ride on it", level => level
            .Page("""
                - . . . . . -
                . . . . . . .
                . K k . k K .
                . k . . . k .
                . K . 1 . K .
                . k . . . k .
                . K k . k K .
                . . . . . . .
                - . . . . . -
                """, page => page.Spawn(FiveColours)
                .Belts("""
                . . . . . . .
                . . . . . . .
                . > > > > v .
                . ^ . . . v .
                . ^ . . . v .
                . ^ . . . v .
                . ^ < < < < .
                . . . . . . .
                . . . . . . .
                """)
                .Tell(Lessons.Belt, (2, 1), (2, 2), (2, 3), (2, 4), (2, 5)))
            .Target(Cookie2, 14)),
    ];
}
