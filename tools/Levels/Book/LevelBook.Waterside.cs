using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// On rivers, lakes and the sea: what drifts, what is fished out, and who waits to be let out of the water.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Waterside =>
    [
        .. Picture("Starfish stick in the mud, and it rains water balloons", """
            .........
            .w..w..w.
            .........
            .........
            smmsmsmms
            mmmmmmmmm
            -mmsmsmm-
            --mmmmm--
            """, "m=mud s=shell w=~drop rain=drop:6:6 4"),

        .. Picture("The whirlpool has caught the ducklings", """
            e...e...e
            .........
            ..e......
            ........e
            e...e....
            .........
            ......e..
            .........
            e...e...e
            """, page => page.Belts("""
            >>>>>>>>v
            ........v
            >>>>>>v.v
            ^.....v.v
            ^.>>..v.v
            ^.^...v.v
            ^.^<<<<.v
            ^.......v
            ^<<<<<<<<
            """), "e=egg"),

        .. Picture("Three tide pools wait for the flood", """
            .........
            .........
            .........
            .........
            kk-kkk-kk
            pp-ppp-pp
            sp-ttp-ps
            pp-ttp-pp
            """, "k=crate1 p=dry s=shell t=tin 4"),

        .. Picture("The flood rises, and the chicks wait under the roof", """
            ----p----
            ---ppp---
            --epepe--
            -ppppppp-
            -kkkkkkk-
            -.......-
            -.......-
            -.......-
            -.......-
            .........
            """, "e=egg k=crate2 p=dry flow=^ 4"),

        .. Picture("The river carries the puzzle's pieces round its frame", """
            b..b..b..
            .........
            ..kkkkk.b
            b.k000k..
            ..k000k..
            ..k000k.b
            b.kkkkk..
            .........
            ..b..b..b
            """, page => page.Belts(Ring(0, 0, 8, 8)).Jigsaw(5, 3), "b=~box k=crate1 rain=box:4:2 +Jigsaw:1"),

        .. Picture("Break the dam: the river flows on to the flowers", """
            .....kpfp
            .....kppp
            .....kfpf
            .....kppp
            .....kpfp
            .....kppp
            .....kfpf
            """, "k=crate2 p=dry f=flower rows=> 4"),

        .. Picture("Three taps fill the ducks' bath", """
            .........
            .........
            .........
            ---------
            -p--p--p-
            ppppppppp
            ggggggggg
            -egegege-
            """, page => page.Lift(5, 3, 1, 1).Lift(5, 3, 4, 1).Lift(5, 3, 7, 1), "p=dry g=dry+glaze e=egg 4"),

        .. Picture("A treasure on the sea bed", """
            .........
            .........
            .........
            g.......g
            g.lllll.g
            g.lyyyl.g
            g.lyyyl.g
            ss.....ss
            sss...sss
            """, "g=ivy1 l=chain y=yellow2 s=shell 4"),

        .. Picture("Two boats race before the wind", """
            ..w....w.
            .ww...ww.
            www..www.
            cccc.cccc
            .cc...cc.
            iiiiiiiii
            iiiiiiiii
            .........
            """, page => page.Wind(8, Blowing(8, ">>>>>>>>>")), "w=cookie1 c=crate2 i=ice1 4"),
    ];
}
