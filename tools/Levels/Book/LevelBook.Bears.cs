/*
 * Sets up boards on which bears travel to an exit, so each design must settle where they start,
 * which way the cells flow and where they leave. The legend's doughnuts entry gives their number
 * and, around '>', columns for start and exit. Where the flow isn't simply downwards, a flow or
 * rows entry or a map passed to page.Flow sets it. Picture combines drawing, page function and
 * legend, and the list joins the results.
 */
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Bears in their doughnuts, and the ways out that they take.
internal static partial class LevelBook
{
    /// <summary>
    /// Bears are either drawn or listed, not both. With d in the drawing, the count equals the
    /// number of d cells and nothing stands before '&gt;'; without d, the columns stand there, as
    /// in "3:0,1,2&gt;6,7,8" on the bridge. If nothing follows '&gt;', the page function calls
    /// ExitsAtEnds instead. Columns count from zero: the bubble-gum machine has exits 2 to 6, just
    /// the five k cells at the foot of its middle. A flow map needs the rows and holes of its
    /// drawing, and "vvvvv^^^^" has one sign for each of the nine columns.
    /// </summary>
    private static IEnumerable<LevelDesign> Bears =>
    [
        .. Picture("Three bears in the bubble-gum machine", """
            ---rrr---
            -ieeeeei-
            i...d...i
            i..d.d..i
            i.......i
            -i.....i-
            --.....--
            -rkkkkkr-
            -r-----r-
            rr-----rr
            """, "r=~red3 k=cookie1 i=ice1 d=doughnut e=entry doughnuts=3:>2,3,4,5,6 4"),

        .. Picture("Three bears climb the apple tree", """
            -gg212gg-
            g2232232g
            g2r223r2g
            g1223223g
            gee322eeg
            -gg223gg-
            --c...c--
            --c.d.c--
            --cd..c--
            -cc..dcc-
            """, page => page.ExitsAtEnds(DoughNut), "g=green1 r=red1 c=~crate1 d=doughnut e=entry flow=^ doughnuts=3:> 4"),

        .. Picture("Three bears run out of the crocodile's mouth", """
            --223----
            -22-22---
            223223322
            21221223g
            32232-t-t
            d2322----
            d3221----
            d2232----
            22122-t-t
            212232232
            -ggggggg-
            """, page => page.ExitsAtEnds(DoughNut), "t=~egg g=green1 d=doughnut rows=> doughnuts=3:> 4"),

        .. Picture("Three bears walk over the bridge", """
            .........
            .ccccccc.
            ...ccc...
            ...---...
            ...---...
            ...---...
            ...---...
            """, page => page.Flow("""
            >>>>>>>>v
            ^>>>>>>vv
            ^^>>>>vvv
            ^^^---vvv
            ^^^---vvv
            ^^^---vvv
            ^^^---vvv
            """).SpawnAt(6, 0).SpawnAt(6, 8), "c=crate1 doughnuts=3:0,1,2>6,7,8 4"),

        .. Picture("Three bears dig a tunnel under the wall", """
            ddd---...
            ...---...
            ...---...
            ...nmn...
            ...nmn...
            ...nmn...
            """, page => page.Flow("""
            vvv---^^^
            vvv---^^^
            vvv---^^^
            vv>>>>^^^
            v>>>>>>^^
            >>>>>>>>^
            """).SpawnAt(0, 0).SpawnAt(0, 8).ExitsAtEnds(DoughNut), "d=doughnut m=~mud n=nut1 doughnuts=3:> 4"),

        .. Picture("One lift goes up, the other one down", """
            ....-....
            ....-....
            cccc-....
            ....-cccc
            ....-....
            ....-....
            cccc-....
            ....-cccc
            ....-....
            ....-....
            """, page => page.ExitsAtEnds(DoughNut), "c=crate1 flow=vvvvv^^^^ doughnuts=4:1,2,6,7> 4"),

        .. Picture("Four bears behind the castle's chains", """
            c-c-c-c-c
            cdcdcdcdc
            clclclclc
            e.......e
            .........
            .........
            """, "c=crate1 d=doughnut l=chain e=entry doughnuts=4:>0,1,2,3,4,5,6,7,8 4"),

        .. Picture("The ship is stuck in the ice", """
            --..w..--
            -..www..-
            ..wwwww..
            ....d.d..
            ccccccccc
            -ccccccc-
            iiiiiiiii
            iiiiiiiii
            .........
            """, "w=~cookie1 d=doughnut c=crate1 i=ice1 4 doughnuts=2:>0,1,2,3,4,5,6,7,8"),
    ];
}
