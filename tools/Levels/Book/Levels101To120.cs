using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels101To120 =>
    [
        Picture("A rainbow between two clouds", """
            --11r11--
            -144y441-
            r422g224r
            1423b3241
            11g2-2g11
            r42---24r
            1y2---2y1
            nnn---nnn
            nnnn-nnnn
            """, "n=~cookie1 r=red1 y=yellow1 g=green1 b=blue1 +Match4:50 4 through"),

        Picture("A nest full of eggs", """
            -.......-
            .........
            .........
            c.......c
            c..e.e..c
            cc.eee.cc
            -ccccccc-
            --ccccc--
            """, "e=egg c=crate1 2345"),

        Picture("One lift goes up, the other one down", """
            3323-4114
            cccc-14.1
            3dd3-.14.
            cccc-4114
            3323-1411
            2.32-1141
            32.3-cccc
            3323-1dd1
            2332-cccc
            3233-1141
            """, page => page.ExitsAtEnds(DoughNut), "c=clay d=doughnut flow=vvvvv^^^^ doughnuts=4:1,2,6,7> 4"),

        Picture("A flying carpet glides over the roofs", """
            1---1---1
            -..414..-
            -.k141k.-
            kkkkkkkkk
            -kkkkkkk-
            ---------
            --r---r--
            -rrr-rrr-
            rr.rrr.rr
            eeeeeeeee
            .........
            """, "k=carpet1 r=clay e=entry 1345 through"),

        Picture("The die shows a five", """
            -.......-
            .cc...cc.
            .cc...cc.
            ....c....
            ...cbc...
            ....c....
            .cc...cc.
            .cc...cc.
            -.......-
            """, "c=crate2 b=~moves1 5"),

        Picture("A snail carries its house", """
            .-.------
            ...--...-
            -..-.sss.
            -...s...s
            -...s.s.s
            -...s...s
            -....sss.
            .........
            iiiiiiiii
            """, "s=shell i=ice1 2345 through"),

        Picture("Pinocchio tells a lie, and his nose grows", """
            --rrrr---
            -eeeeee--
            -....-.--
            -......c-
            -......--
            -.---..--
            -......--
            --....---
            ---..----
            =
            --rrrr--g
            -eeeeee-g
            -....-.gg
            -......cc
            -......cc
            -.---..--
            -......--
            --....---
            ---..----
            """, "r=~red1+entry c=crate1 g=2+ivy1 e=entry 4 through"),

        Picture("The groundsman unrolls the football pitch", """
            --aaaaa--
            --aeeea--
            .........
            .........
            .........
            t..tot..t
            .........
            .........
            .........
            --w...w--
            --wwwww--
            """, "a=cookie1+entry w=cookie1 e=entry t=turf1 o=~egg 1345 +Grass:83"),

        Picture("A sunflower turns its head", """
            -.yy.yy.-
            .yy...yy.
            .y.aaa.y.
            ..aaaaa..
            .y.aaa.y.
            .yy...yy.
            -.yy.yy.-
            ---...---
            22-...-22
            122...221
            --.....--
            """, "y=yellow1 a=acorn 1245 through"),

        Picture("Lightning strikes, from one end to the other", """
            --ii-ii--
            -iiiiiii-
            iiiiiiiii
            -3533553-
            ----vv---
            --33v5---
            --5vv5---
            -53v5335-
            -3vv3553-
            533553355
            3nnnnnnn5
            """, "i=ice1 v=column n=nut2 1345 rain=drop:4:6 through"),

        Picture("A wreath of fir, with cones and a red bow", """
            --2g221--
            -2gn2g2n-
            2n22g2.g2
            12.---g2n
            221---221
            2n2---2g2
            g12212n22
            -rr122rr-
            -rrryrrr-
            -rr...rr-
            --r---r--
            """, "n=nut2 r=~red1 g=2+ivy2 y=yellow1 4 through"),

        Picture("A whale dives, and only its tail is left", """
            53-----35
            3535-5353
            -3535353-
            ---535---
            ---353---
            ---535---
            --53535--
            jijijijij
            ijijijiji
            2s23s32s2
            32s232s23
            """, "i=3+ice1 j=2+ice1 s=shell 1235 through"),

        Picture("The angel's halo turns after every move", """
            -yyyyyyy-
            -y-----y-
            -yyyyyyy-
            --14141--
            --4-4-4--
            w-14141-w
            ww3..33ww
            www.3.www
            www3.3www
            -w3..33w-
            --3.3.3--
            -3.3.3.3-
            """, page => page.Belts(Ring(9, 1, 11, 7)).SpawnBelowRoof(8, [2, 3, 4, 5, 6]).Tell(Lessons.Belt, [.. from row in (int[])[9, 11] from column in Enumerable.Range(1, 7) select (row, column)]), "y=~yellow1 w=cookie1 +Match4:40 1345 through below=0/5,8/5"),

        Picture("The hen watches her eggs ride round", """
            -rrr---w-
            -www--www
            yw-w--www
            -wwwwwwww
            -wwwwwwww
            --wwwwww-
            ---f--f--
            xxxxxxxxx
            e.......e
            .ggggggg.
            e.......e
            .e.e.e.e.
            """, page => page.Belts(Ring(0, 0, 4, 8)), "w=~cookie1 r=~red1 y=~yellow1 f=~yellow1+entry e=egg g=glaze x=entry 1245 through"),

        Picture("Four bears behind bars, and the gate is chained", """
            ccccccccc
            c-c-c-c-c
            c-c-c-c-c
            cdcdcdcdc
            c-c-c-c-c
            elelelele
            .l.l.l.l.
            .........
            .........
            .........
            """, "c=~cookie2 l=chain d=doughnut e=entry doughnuts=4:>0,1,2,3,4,5,6,7,8 4 +Match1:40 through"),

        Picture("A bear hugs two crates of honey", """
            cc-----cc
            cc.....cc
            -.......-
            -..-.-..-
            -...n...-
            --.....--
            .........
            .aa...aa.
            .aa...aa.
            .........
            kk.---.kk
            kk-----kk
            """, "a=honey c=crate1+entry k=crate1 n=~nut1 1345 through"),

        Picture("A rubber boot is stuck in the mud", """
            .....----
            yyyyy----
            eeeee----
            .....----
            .....----
            ......---
            ........-
            .........
            mmnmmmnmm
            mnmmnmmnm
            mmmmmmmmm
            """, "y=~yellow1 m=mud n=nut2 e=entry 1245"),

        Picture("A kite in the wind", """
            ----.----
            ---..c---
            --...cc--
            -....ccc-
            .....cccc
            -ccc....-
            --cc...--
            ---c..---
            ----n----
            --nn-----
            ----nn---
            """, page => page.Wind(15, Blowing(11, ">>>>>>>>>")).Tell(Lessons.Wind), "n=~nut1 c=cookie1 through 1235"),

        Picture("Red lips and a gappy smile", """
            --11-11--
            -r1r1r1r-
            r1515151r
            r.ww.ww.r
            1-------1
            1-------1
            r.ww.ww.r
            r1515151r
            -r11511r-
            --rrrrr--
            """, page => page.SpawnBelowRoof(2, [1, 2, 3, 4, 5, 6, 7]), "r=~red1 w=egg +Match1:60 1345 through"),

        Picture("A gold medal on its ribbon", """
            rr-----rr
            -rr---rr-
            --rr-rr--
            --eeeee--
            -eeeeeee-
            414ggg144
            14ggrgg.1
            41ggrgg14
            14ggrgg41
            441ggg144
            -1441441-
            --14241--
            """, "g=coin r=~red1 e=entry 1245 rain=coin:20:16 +Coin:0"),
    ];
}
