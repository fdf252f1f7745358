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
            """, "e=egg c=crate1 4"),

        Picture("One lift goes up, the other one down", """
            3323-4114
            cccc-1411
            3dd3-1141
            cccc-4114
            3323-1411
            2332-1141
            3233-cccc
            3323-1dd1
            2332-cccc
            3233-1141
            """, page => page.ExitsAtEnds(DoughNut), "c=crate1 d=doughnut flow=vvvvv^^^^ doughnuts=4:1,2,6,7> 4"),

        Picture("A lollipop with a red swirl", """
            --11r11--
            -1wwwww1-
            1ww114ww1
            1w11441w1
            rw1ww11wr
            1w41wwww1
            1ww141141
            -1wwwww1-
            --11411--
            ----c----
            ----c----
            ----c----
            """, page => page.SpawnBelowRoof(9, [3, 4, 5], FiveColours).SpawnBelowRoof(8, [2, 6], FiveColours), "r=~red1 w=cookie1 c=~crate1 +Match1:60"),

        Picture("Three guns are aimed at the castle", """
            -----11--
            ------c--
            h22-c-c-c
            n422ccccc
            h244ccccc
            n422ccncc
            h224cnnnc
            n242cnnnc
            242422422
            224224224
            """, "h=row n=~nut1 c=crate2 4 through below=4/6,6/6,8/6,6/7"),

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
            """, "s=shell i=ice1 4 through"),

        Picture("Pinocchio's nose has grown", """
            --r------
            --rr-----
            -rrrr----
            -rrrr----
            rrrrrrr--
            eeeeee---
            ....-.---
            .....cccc
            ......---
            ...--.---
            .....----
            -....----
            """, "r=red1 c=crate1 e=entry 4 through below=2/10,1/7,1/8,2/9"),

        Picture("Four bears ride in the yellow school bus", """
            yyyyyyyy-
            y3y3y3y3-
            ydydydyd-
            yyyyyyyyy
            4144y4414
            y44144y44
            44y44144y
            kkkkkkkkk
            -nnn-nnn-
            """, page => page.SpawnBelowRoof(7, [1, 3, 5, 7], FourColours).SpawnBelowRoof(4, [0, 2, 4, 6, 8], FourColours), "y=~yellow1 n=~nut1 k=cookie2 d=doughnut 4 doughnuts=4:>0,1,2,3,4,5,6,7,8 +Match4:60"),

        Picture("A sunflower turns its head", """
            -.yy.yy.-
            .yy...yy.
            .y.aaa.y.
            ...aaa...
            .y.aaa.y.
            .yy...yy.
            -.yy.yy.-
            ---...---
            22-...-22
            122...221
            --.....--
            """, "y=yellow1 a=acorn 4 through"),

        Picture("Lightning strikes out of a thundercloud", """
            ---53----
            -3355335-
            553355335
            355335533
            iijjiijji
            -ii-jii--
            ----yy---
            ---yy----
            --yy4y---
            ----4y---
            ---4y----
            ---4-----
            """, "y=yellow1 i=3+ice1 j=5+ice1 colours=1345 rain=drop:6:9 through"),

        Picture("A wreath of fir, with cones and a red bow", """
            --2g221--
            -2gn2g2n-
            2n22g22g2
            122---g2n
            221---221
            2n2---2g2
            g12212n22
            -rr122rr-
            -rrryrrr-
            -rr...rr-
            --r---r--
            """, "n=nut1 r=red1 g=green1 y=yellow1 4 through"),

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
            """, "i=3+ice1 j=2+ice1 s=shell colours=1235 through"),

        Picture("The angel's halo turns after every move", """
            -yyyyyyy-
            -y-----y-
            -yyyyyyy-
            --14141--
            --4-4-4--
            w-14141-w
            ww33.33ww
            www.3.www
            www3.3www
            -w33.33w-
            --3.3.3--
            -3.3.3.3-
            """, page => page.Belts(Ring(9, 1, 11, 7)).SpawnBelowRoof(8, [2, 3, 4, 5, 6], FourColours).Tell(Lessons.Belt, [.. from row in (int[])[9, 11] from column in Enumerable.Range(1, 7) select (row, column)]), "y=yellow1 w=cookie1 4 through below=0/5,8/5"),

        Picture("The hen watches her eggs ride round", """
            ..e...e..
            ..rrr....
            ..www...e
            eyw-w.ww.
            .rwwwwww.
            e..wwwwwe
            ...wwww..
            .ggggggg.
            ..e...e..
            """, page => page.Belts(Ring(0, 0, 8, 8)), "w=cookie1 r=~red1 y=~yellow1 e=egg g=glaze 4 through"),

        Picture("Four bears behind bars", """
            ccccccccc
            c-c-c-c-c
            c-c-c-c-c
            cdcdcdcdc
            c-c-c-c-c
            c-c-c-c-c
            ekekekeke
            .........
            .........
            .........
            .........
            """, "c=~cookie2 k=~crate1 d=doughnut e=entry doughnuts=4:>0,1,2,3,4,5,6,7,8 4 through"),

        Picture("A golden star smiles", """
            ----4----
            ---414---
            ---44y---
            y44c4c44y
            -y44144y-
            --c414c--
            -44ccc4y-
            -y44-44y-
            44-----44
            """, "y=yellow1 c=cookie2 colours=4135 +Match4:60 through"),

        Picture("A boot with a thick sole", """
            .....----
            rrrrr----
            eeeee----
            .....----
            .....----
            ......---
            ........-
            .........
            .........
            ccccccccc
            ccc--cccc
            """, "r=red2 c=crate2 e=entry 4"),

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
            """, page => page.Wind(15, Blowing(11, ">>>>>>>>>")).Tell(Lessons.Wind), "n=~nut1 c=cookie1 through 4"),

        Picture("Red lips and two rows of teeth", """
            --11-11--
            -r1r1r1r-
            r1515151r
            rwwwwwwwr
            1-------1
            1-------1
            rwwwwwwwr
            r1515151r
            -r11511r-
            --rrrrr--
            """, page => page.SpawnBelowRoof(2, [1, 2, 3, 4, 5, 6, 7], Match1, Match3, Match4, Match5), "r=red1 w=cookie1 colours=1345 through"),

        Picture("A gold medal on its ribbon", """
            rr-----rr
            -rr---rr-
            --rr-rr--
            --eeeee--
            -eeeeeee-
            414ggg144
            14ggrgg41
            41ggrgg14
            14ggrgg41
            441ggg144
            -1441441-
            --14241--
            """, "g=coin r=~red1 e=entry colours=1245 rain=coin:20:16 +Coin:0"),
    ];
}
