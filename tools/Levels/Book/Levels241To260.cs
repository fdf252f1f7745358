using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels241To260 =>
    [
        Picture("The river carries the puzzle's pieces round its frame", """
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

        Picture("Break the dam: the river flows on to the flowers", """
            .....kfpp
            .....kpfp
            .....kfpp
            .....kppp
            .....kfpp
            .....kpfp
            .....kfpp
            """, "k=crate2 p=dry f=flower rows=> 4"),

        Picture("Two slices jump out of the toaster", """
            www-www--
            www-www--
            .......--
            .......--
            .......--
            .......--
            bbbbbbbrr
            bbbbbbb--
            bbbbbbb--
            -c---c---
            """, "w=cookie1 b=blue1 c=~crate1 r=~red1 4 through below=0/7,0/8,4/7,4/8"),

        Picture("A large jar, and its jam will stick to everything", """
            -rrrrrrr-
            -rrrrrrr-
            --eeeee--
            -.......-
            .........
            ..ppppp..
            .pprrrpp.
            .pprrrpp.
            ..pprpp..
            .........
            .jjj.jjj.
            -.......-
            """, "r=~red1 e=entry j=jam+jamspot p=glaze through"),

        Picture("A witch in her pointed hat", """
            ----n----
            ---nnn---
            ---nnn---
            --nyyyn--
            nnnnnnnnn
            152422455
            554224251
            51n242n15
            1524g2455
            5542g4251
            5-2rrr2-5
            ---422---
            """, "n=cookie2 y=~yellow1 r=~red1 g=~green1 +Match2:90 colours=1245 flow=^ through"),

        Picture("A little devil on each shoulder of the man in the red tie", """
            --nnnnn--
            -nnnnnnn-
            -neeeeen-
            -..-.-..-
            -.......-
            -.......-
            --.rrr.--
            g--...--g
            .........
            kkccrcckk
            kkkcrckkk
            kkkkrkkkk
            """, "n=nut1 r=~red1 c=~cookie1 k=crate1 g=~gargoyle e=entry 4 through below=2/10"),

        Picture("What may be in the lucky bags?", """
            -.......-
            .........
            .ddd-ddd.
            ...---...
            -----....
            ---.....-
            ---.cc.--
            ---ccc---
            ---------
            ---...---
            ---bbb---
            ---bbb---
            """, "b=~bag c=nut3 d=nut2 4 through"),

        Picture("Two pandas on board the aeroplane", """
            ----.----
            ---...---
            ---...---
            ---.p.---
            --.....--
            .........
            ccc.p.ccc
            cc-...-cc
            ---...---
            ---...---
            --c...c--
            -cc...cc-
            """, page => page.Exits([0, 1, 2, 3, 4, 5, 6, 7, 8], DoughNut1), "p=panda c=crate1 4"),

        Picture("A camel with two humps", """
            ...------
            ...-ww-ww
            -..-ww-ww
            -..wwwwww
            -..eeeeee
            -........
            -........
            --cc---cc
            --cc---cc
            --cc---cc
            """, "w=cookie1 c=~crate1 e=entry 4 below=4/6,4/7,7/6,7/7"),

        Picture("Two pandas go on holiday", """
            -aaaa----
            -aaaa----
            -113113--
            133r331--
            r3pr3pr--
            1r11r1141
            41rr11r11
            rrrrrrrrr
            1nn11rnnr
            -nn---nn-
            """, page => page.Exits([0, 1, 2, 3, 4, 5, 6, 7, 8], DoughNut1).SpawnBelowRoof(7, [1, 2, 3, 4], Match1, Match3, Match4, Match5), "a=~trunk p=panda r=red1 n=~nut1 colours=1345 +Match1:80 through"),

        Picture("A cat has caught a goldfish", """
            n-------n
            nn-----nn
            nnn...nnn
            eeeeeeeee
            ..-...-..
            ..-...-..
            ww..r..ww
            .........
            wwkbfbkww
            -.kkkkk.-
            --.....--
            """, "k=carpet1 n=nut1 e=entry w=~cookie1 r=~red1 f=fish1+carpet1 b=bowl1+carpet1 4 through below=0/9,8/9,0/8,7/8"),

        Picture("A steam engine with a trunk on board", """
            ww---rrrr
            www--eeee
            -c---.--.
            ccc--.--.
            .........
            .........
            .tt......
            .tt......
            rrrrrrrrr
            nn-nn-nn-
            nn-nn-nn-
            """, "t=trunk r=red1 c=~crate1 w=~cookie1 n=~nut1 e=entry 4 through"),

        Picture("A guitar with lamps in its sound hole", """
            ---c-c---
            ---ccc---
            ----c----
            ----c----
            -4y4cy44-
            -y44c441-
            --41c4y--
            -4ylll44-
            414lll4y4
            y44lll144
            44yccc44y
            -y44144y-
            """, "c=~crate1 l=lamps y=yellow1 4 +Match4:60"),

        Picture("Nothing but music in his ears", """
            --.....--
            -.-----.-
            -.-...-.-
            rp.....pr
            rp.-.-.pr
            rp.....pr
            rp.....pr
            --.---.--
            --.....--
            --.....--
            ---...---
            """, "r=crate1 p=cookie2 4 through"),

        Picture("A red lipstick in its case", """
            ----11---
            ---114---
            --1141---
            --14r1---
            --r11r---
            --yyyy---
            -yyyyyy--
            -eeeeee--
            -......--
            -n....n--
            -n....n--
            -nnnnnn--
            """, "r=red1 y=yellow1 n=nut1 e=entry 4 through below=2/5"),

        Picture("A space shuttle between two rockets", """
            ----.----
            ---...---
            --.....--
            --..-..--
            -r..-..b-
            -r.....b-
            -r.....b-
            -0.....0-
            -0.....0-
            .........
            .........
            --fyyyf--
            """, page => page.Rocket(CollectRocketRedUp, 6, 4, 1).Rocket(CollectRocketBlueUp, 6, 4, 7), "r=red1 b=blue1 f=red2 y=yellow2 4 through"),

        Picture("Knife and fork", """
            .-.-.--..
            i-i-i-...
            i-i-i-..i
            i-i-i-..i
            .....-..i
            .....-..i
            -...--..i
            -ccc--...
            -ccc--ccc
            -ccc--ccc
            """, "i=ice1 c=crate1 4 through"),

        Picture("A ring with a great diamond", """
            --ggggg--
            --ggggg--
            ---ggg---
            --eeeee--
            -.......-
            ...---...
            ...---...
            ...---...
            ...---...
            -.......-
            --.....--
            """, "g=gem1 e=entry 4 through below=3/8,3/9"),

        Picture("A round bomb, and its fuse burns", """
            ------ccy
            ------c--
            ---...c--
            --.....--
            -.......-
            ..nnnnn..
            .nnnnnnn.
            .nnnnnnn.
            -.nnnnn.-
            -.eeeee.-
            --.....--
            """, "n=nut1 e=entry c=~crate1 y=~yellow1 4"),

        Picture("A walrus with long tusks", """
            --.....--
            -.......-
            ..-...-..
            .........
            ...nnn...
            .cccnccc.
            .ccccccc.
            ..cc.cc..
            --.0.0.--
            ---0-0---
            """, page => page.Rocket(CollectRocketRedDown, 8, 1, 3).Rocket(CollectRocketBlueDown, 8, 1, 5), "n=nut2 c=cookie1 4 through"),
    ];
}
