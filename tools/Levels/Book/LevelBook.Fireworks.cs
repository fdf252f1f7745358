/*
 * Builds the designs for levels about specials that lie ready on the board, many of them shut in
 * by ivy, crates or music. Each Picture call turns a title, a drawing and a legend into a sequence
 * that is spread into the list, and the work is repeated on every read of the property. One entry
 * also uses a callback, to lay a phonograph over its drawing.
 */
using static EliminateModule.EliminateDirection;

namespace Levels;

// What lies ready to go off, and what holds it back.
internal static partial class LevelBook
{
    /// <summary>
    /// A plus in the legend puts a cover on a piece, so f=~row+ivy1 is a row special under ivy. The
    /// phonograph starts at row 4, column 0, where the drawing has its zero, and its 8 matches the
    /// cells left in that nine-wide row; move the zero and the call must move too. In the cage, b=.
    /// gives the letter b the meaning of a dot.
    /// </summary>
    private static IEnumerable<LevelDesign> Fireworks =>
    [
        .. Picture("Cut the ivy off the fuse, and the fireworks go up", """
            g.g...g.g
            .hbh.hbh.
            ghh...hhg
            .hbh.hbh.
            g.g...g.g
            .........
            .........
            .........
            f.u...u..
            """, "f=~row+ivy1 u=~column+ivy1 b=~bomb+ivy1 g=gem1 h=gem2"),

        .. Picture("Two colour balls in one cage", """
            .........
            .........
            kkkkkkkkk
            k.......k
            k..aba..k
            k.......k
            kkkkkkkkk
            .........
            .........
            """, "a=~ball+ivy1 b=. k=crate2"),

        .. Picture("One water balloon sets off all the others", """
            .........
            .........
            .........
            .........
            kkkkkkkkk
            nwnwnwnwn
            wnwnwnwnw
            kkkkkkkkk
            nwnwnwnwn
            wnwnwnwnw
            """, "w=~drop n=nut1 k=crate3"),

        .. Picture("Three bottles shoot over the wall at the king's treasure", """
            .........
            .m..m..m.
            .........
            .........
            .........
            kkkkkkkkk
            -gg---gg-
            -gg---gg-
            """, "m=~bottle k=crate3 g=gem1 4"),

        .. Picture("Two fruit machines send rockets to the coconut island", """
            ......-gg
            .mmm..-gg
            .mmm..-gg
            ......-gg
            ......-gg
            .mmm..-gg
            .mmm..-gg
            ......-gg
            """, "m=~machine g=nut1 4"),

        .. Picture("The music holds four bombs asleep", """
            .........
            .........
            ...gggggg
            ..ggggggg
            0b.b.b.b.
            ..ggggggg
            ...gggggg
            .........
            ggggggggg
            """, page => page.Phonograph(Right, 4, 0, 8), "b=bomb g=gem2 4"),

        .. Picture("A broadside frees the chicks from the fort", """
            .......ee
            .....k.k.
            r....kkkk
            .....k..k
            r....k.ak
            .....ka.k
            r....kkkk
            .........
            f........
            """, "f=~column+ivy1 r=row k=crate2 a=egg e=entry 4"),
    ];
}
