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

        .. Picture("Fish tins in the frozen lake", """
            .........
            .........
            --iiiii--
            -ittiiii-
            iittiitti
            iiiiiitti
            -ittiiii-
            --ttiii--
            """, "t=tin i=ice1 4"),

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

        .. Picture("Two pails of lollies, walled up in the sandcastle", """
            .-.-.-.-.
            .........
            .........
            .........
            ttttttttt
            tp.....pt
            t..---..t
            ttt---ttt
            ttt---ttt
            """, "t=clay p=~pail +Popsicle:6 4"),

        .. Picture("A mill wheel with a pail on every paddle", """
            --.....--
            -...p...-
            ....n....
            ....n....
            .pnn.nnp.
            ....n....
            ....n....
            -...p...-
            --.....--
            """, page => page.Belts(Ring(1, 1, 7, 7)), "p=~pail n=nut1 +Popsicle:9"),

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
            ..c....c.
            cccc.cccc
            .cc...cc.
            .........
            .........
            .........
            """, page => page.Wind(8, Blowing(9, ">>>>>>>>>")), "w=cookie1 c=crate2 4"),
    ];
}
