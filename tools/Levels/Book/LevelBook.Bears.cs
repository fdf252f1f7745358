using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Bears in their doughnuts, and the ways out that they take.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Bears =>
    [
        .. Picture("Bears race down the icy toboggan run", """
            .........
            ...d.d...
            --iiiii--
            --iiiii--
            --iiiii--
            --iiiii--
            -.......-
            """, "d=doughnut i=ice1 doughnuts=2:>1,2,3,4,5,6,7 4"),

        .. Picture("Doughnuts fly from island to island", """
            .....----
            .....----
            .....----
            ggggg----
            .....----
            ---------
            ----.....
            ----.ccc.
            ----.....
            ----ccccc
            ----.....
            """, page => page.Pipe((6, 0), (4, 4), 5), "g=green1 c=crate1 doughnuts=3:1,3>4,5,6,7,8 4"),

        .. Picture("Three bears climb to the top of the tree", """
            --.....--
            gg.....gg
            ggg...ggg
            gg.ccc.gg
            -.......-
            ---...---
            ---...---
            --.....--
            """, page => page.ExitsAtEnds(DoughNut), "g=green1 c=~crate1 flow=^ doughnuts=3:3,4,5> 4"),

        .. Picture("Three bears paddle from the river into the lake", """
            ----...-
            ---.....
            ...n..g.
            d...n.gg
            d..n....
            d...n.gg
            ...n..g.
            ---.....
            ----...-
            """, page => page.ExitsAtEnds(DoughNut), "n=nut1 g=green1 d=doughnut rows=> doughnuts=3:> 4"),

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
