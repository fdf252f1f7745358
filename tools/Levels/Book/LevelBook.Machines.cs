/*
 * Draws machines and vehicles as boards, giving Picture a title, a drawing and a string that maps
 * letters to items. A letter has no fixed meaning: r is ~rope1 in the well, ~red1 on the popcorn
 * cart and ~nut1 on the crane, so a drawing and its string must be read and changed together.
 * Words such as through, rain=box:25:6 or +Popcorn:30 belong to no letter, and 4 and through may
 * come in either order. The television, the cogwheel and the computer also pass a function, whose
 * rows count upwards from 0 at the last line.
 */
using static EliminateModule.EliminateItemType;

namespace Levels;

// Vehicles, machines and tools.
internal static partial class LevelBook
{
    /// <summary>
    /// Jigsaw(5, 1, 4, 3) matches the zeros of the television: top row 5, left column 1, four wide
    /// and three high. The computer gives only the corner (8, 3), and its three by three block is
    /// drawn with letters, so those cells start out filled. The belt of the cogwheel is the loop
    /// that Ring(2, 2, 6, 6) would draw, around the gap in the middle. The digits of the cassette
    /// need no entry in its string; they are set so that no three alike stand together in a row or
    /// column, which a change should keep.
    /// </summary>
    private static IEnumerable<LevelDesign> Machines =>
    [
        .. Picture("The television has lost its picture", """
            .-------.
            -.-----.-
            --.---.--
            .........
            .0000..b.
            .0000..b.
            .0000..b.
            .........
            ccccccccc
            -c-----c-
            """, page => page.Jigsaw(5, 1, 4, 3), "b=~box c=crate1 rain=box:25:6 +Jigsaw:1 through 4"),

        .. Picture("A well with three buckets", """
            ----.----
            --.....--
            .........
            -c..r..c-
            -c..r..c-
            -c.ppp.c-
            -c.....c-
            kkkkkkkkk
            -kkkkkkk-
            """, "c=~crate1 k=clay p=~pail r=~rope1 4 +Popsicle:6"),

        .. Picture("The popcorn cart", """
            rwrwrwrwr
            rwrwrwrwr
            eeeeeeeee
            ....p....
            ...ppp...
            ..ppppp..
            .........
            .ccccccc.
            -nn---nn-
            -nn---nn-
            """, "r=~red1 w=~cookie1 c=~crate1 p=popcorn n=~nut1 e=entry 4 +Popcorn:30"),

        .. Picture("A ship full of lemonade", """
            ---lll---
            ww-lll---
            ww-llllll
            ww-llllll
            .........
            .........
            .........
            -.......-
            --.....--
            """, "w=~cookie1 l=lemonade flow=^ 4"),

        .. Picture("A paint roller, and seven bags of paint", """
            ddddddd--
            .......--
            .......--
            .......--
            wwwwwwwnn
            wwwwwww-n
            ----nnnnn
            ----n----
            ---ccc---
            ---ccc---
            ---ccc---
            """, "d=dyebag w=cookie2 n=~nut1 c=~crate1 4"),

        .. Picture("The washing machine is running", """
            ........
            ss....k.
            ........
            ..nnnn..
            .niiiin.
            .niaain.
            .niaain.
            .niiiin.
            ..nnnn..
            ........
            -k----k-
            """, "s=~soap a=~laundry i=ice1 n=nut1 k=~crate1 4"),

        .. Picture("A radio with two loud speakers", """
            -------.-
            -.......-
            -.-----.-
            .........
            .........
            .jj...jj.
            .jjwwwjj.
            .jjwwwjj.
            .jj...jj.
            .........
            .........
            """, "j=jugs w=~cookie1 through 4"),

        .. Picture("The crane lifts a trunk", """
            --cc-----
            -ccccccc-
            --cc--r--
            --cc--r--
            --cc-tt--
            --cc-tt--
            .........
            .........
            .........
            .........
            """, "c=crate1 r=~nut1 t=trunk flow=^ 4 +IceGenerator:1"),

        .. Picture("A helicopter", """
            .........
            ----.----
            --....--.
            -.....--.
            .--......
            .--cccccc
            ccccccc--
            -kkkkk---
            --n-n----
            nnnnnnn--
            """, "c=crate1 k=crate2 n=~nut1 through 4"),

        .. Picture("A pirate ship with three guns", """
            ----n----
            -wwwnwww-
            -wwwnwww-
            -wwwnwww-
            ----n----
            .........
            .........
            .........
            .........
            ccucucucc
            -ccccccc-
            --ccccc--
            """, "u=~gunup c=crate1 w=~cookie1 n=~nut1 through 4"),

        .. Picture("A megaphone", """
            -------..
            -----....
            w--......
            ww.......
            ww.......
            ww.......
            w--......
            --cc-....
            --cc---..
            --cc-----
            """, "w=cookie1 c=crate1 through 4"),

        .. Picture("A cassette with two reels", """
            332332331
            3ccccccc3
            2ccccccc3
            332332332
            lll---lll
            lll332lll
            lll322lll
            323133233
            --33233--
            """, "l=lamps c=crate1 4 through"),

        .. Picture("A cogwheel turns", """
            ---ccc---
            -c-eee-c-
            -e.....e-
            c..---..c
            c..---..c
            c..---..c
            -.......-
            -c-...-c-
            ---ccc---
            """, page => page.Belts("""
            .........
            .........
            ..>>>>v..
            ..^...v..
            ..^...v..
            ..^...v..
            ..^<<<<..
            .........
            .........
            """), "c=crate2 e=entry through 4"),

        .. Picture("A computer solves the puzzle", """
            .........
            ..ccccc..
            ..cbhbc..
            ..cvxvc..
            ..cbhbc..
            ..ccccc..
            .........
            ---...---
            .........
            qkkkkkkkq
            .kkkkkkk.
            """, page => page.Jigsaw(8, 3), "b=~bomb h=~row v=~column x=~ball q=~box c=crate1 k=cookie1 rain=box:25:6 +Jigsaw:1 4 through"),

        .. Picture("Charge the battery", """
            ---...---
            -.......-
            -.......-
            -.......-
            -.......-
            -.aaaaa.-
            -.......-
            -.aaaaa.-
            -.......-
            -.aaaaa.-
            -.......-
            """, "a=~turf5 4 +Grass:73"),
    ];
}
