using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels181To200 =>
    [
        Picture("The fox has stolen an egg", """
            r-------r
            rr-----rr
            rre...err
            re.....er
            e..-.-..e
            .........
            cc.....cc
            -cc.n.cc-
            --ccncc--
            ---ckc---
            """, "r=red1 c=~cookie1 n=~nut1 k=egg e=entry 4 below=0/8,8/8,1/7,7/7"),

        Picture("Flower boxes under both windows", """
            ----.----
            ---...---
            --.....--
            -.......-
            .........
            .--...--.
            .--...--.
            .ff...ff.
            .........
            ...kkk...
            ...kkk...
            """, "f=flower k=crate3 4 through"),

        Picture("The elephant has packed its trunks", """
            -.......-
            .........
            nn-...-nn
            nn..c..nn
            nn..c..nn
            -...c...-
            ....cc...
            .tt....tt
            .tt....tt
            kkkkkkkkk
            kkkkkkkkk
            """, "t=trunk n=~nut1 c=~crate2 k=carpet1 4"),

        Picture("A sheep mows the lawn", """
            .........
            ..wwwww--
            .wwwww-n.
            .wwwwwnnn
            .wwwww.n.
            ..w.w....
            ..n.n....
            t.......t
            .llllll..
            """, "w=cookie1 n=~nut1 t=turf1 l=lawn 4 through +Grass:72"),

        Picture("The baker's house has two ovens", """
            ----r----
            ---rrr---
            --rr.rr--
            -rr...rr-
            rr..b..rr
            -.......-
            -.oo.oo.-
            -.oo.oo.-
            -.......-
            """, "o=~oven b=~cookiebox r=clay +DoughNut:6 4"),

        Picture("The washing machine is running", """
            wwwwwwwww
            wbbbbwwrw
            wwwwwwwww
            wwiijiiww
            wi35335jw
            wi53353iw
            wj3aa33jw
            wi3aa35iw
            wwjiijiww
            wwwwwwwww
            -f-----f-
            """, page => page.SpawnBelowRoof(7, [2, 3, 4, 5, 6], Match1, Match2, Match3, Match5).SpawnBelowRoof(8, [1, 2, 3, 4, 5, 6, 7], Match1, Match2, Match3, Match5), "w=~cookie1 f=~cookie2 i=3+ice1 j=5+ice1 a=laundry r=~red1 b=~blue1 +Match3:50 colours=1235"),

        Picture("A magician lets a cake float over its stand", """
            ----r----
            --.....--
            -.......-
            -..sss..-
            -..sss..-
            -.......-
            ---------
            ---------
            -.......-
            ggggggggg
            ---ggg---
            --ggggg--
            """, page => page.Lift(6, 3, 1, 7), "s=scoops g=gem1 r=~red1 4"),

        Picture("In each doll sits a smaller one", """
            --rrrrr--
            -reeeeer-
            -r.-.-.r-
            -r.....r-
            -.......-
            .........
            ...f.f...
            .........
            .........
            -.......-
            =
            ---bbb---
            --beeeb--
            --b-.-b--
            --.....--
            -.......-
            -...f...-
            -.......-
            --.....--
            =
            ---yyy---
            --yeeey--
            --.-.-.--
            --.....--
            --..f..--
            --.....--
            """, "r=red1+entry b=blue1+entry y=yellow1+entry f=flower e=entry 4 through"),

        Picture("A bumble bee", """
            --.---.--
            --.....--
            --.-.-.--
            ...hhh...
            ...nnn...
            ...hhh...
            ...nnn...
            ..-...-..
            ..-...-..
            ----h----
            """, "h=~hive n=nut1 4 +Match6:13 through below=4/3,4/5"),

        Picture("The great fruit machine: pull the lever", """
            --.....--
            -.......n
            -.......n
            -..mmm..n
            -..mmm...
            -.......-
            -.......-
            -ggggggg-
            -ggggggg-
            """, "m=~machine g=acorn n=~nut1 4"),

        Picture("A submarine dives with its lights on", """
            ------cc-
            ------c--
            ----ccc--
            ----eee--
            -..lll..-
            ...lll...
            ...lll...
            -.......-
            sm.m.m.ms
            mmsmmmsmm
            """, "c=~yellow1 e=entry l=lamps m=mud s=shell 4"),

        Picture("Which pile of laundry weighs more?", """
            ....n....
            .nnnnnnn.
            .n..n..n.
            aa..n..aa
            aa..n..aa
            ....n....
            ....n....
            ..nnnnn..
            .........
            """, "n=crate1 a=laundry 4"),

        Picture("A cloud waters the tulips", """
            ---ii----
            -iiii-ii-
            iiiiiiiii
            -iiiiiii-
            -3--3--3-
            .........
            .........
            .f.f.f.f.
            2.2.2.2.2
            .........
            """, "i=ice1 f=flower rain=drop:4:12 4 through"),

        Picture("A spider comes down on its thread", """
            ....t....
            c...t...c
            c.c.t.c.c
            .c.ccc.c.
            ..ccccc..
            ..ccccc..
            ..cecec..
            .c.ccc.c.
            c.c...c.c
            c.......c
            .........
            """, "t=chain c=cookie2 e=egg 4"),

        Picture("A lucky grin: fruit machines for eyes, and gold in the teeth", """
            --.....--
            -.......-
            .mmm.mmm.
            .mmm.mmm.
            .........
            ....n....
            .kkkkkkk.
            .kpkpkpk.
            .kkkkkkk.
            .........
            -.......-
            """, "m=~machine n=~nut1 p=~moves1 k=crate3 4"),

        Picture("Gargoyles watch over the castle gate", """
            g-g-g-g-g
            .........
            .........
            .........
            kkk...kkk
            kkk---kkk
            kkk---kkk
            kkk---kkk
            """, "g=~gargoyle k=crate1 4 through"),

        Picture("The train brings the pails to the swimming pool", """
            p.......p
            .........
            000000000
            .........
            .ggggggg.
            .ghhhhhg.
            .ghhhhhg.
            .ggggggg.
            .........
            """, page => page.Rails((6, 0), (6, 8)), "p=~pail g=clay h=glaze 4 +Popsicle:6"),

        Picture("A corn cob peeks out of its leaves", """
            ---y44---
            --y44y4--
            --44y44--
            --4y44y--
            i-y44yy-i
            ii44y44ii
            ii4y4y4ii
            ii24y42ii
            -i24y42i-
            -ii242ii-
            --i22gi--
            ---iii---
            """, "y=~yellow1 g=~green1 i=2+ivy1 +Match4:70 4"),

        Picture("Two gargoyles guard the dragon's nest", """
            g.......g
            c.c...c.c
            ccc...ccc
            .........
            -kkkkkkk-
            -keeeeek-
            -kkkkkkk-
            .........
            iiiiiiiii
            .........
            """, "g=~gargoyle c=~crate2 k=nut1 e=egg i=ice2 4"),

        Picture("A trunk lies buried under the palm", """
            -22--22-
            22122122
            21-21-12
            1--kk--1
            ---kk---
            ---kk---
            -..kk..-
            ........
            wwwwwwww
            wwwwwwww
            wwwttwww
            wwwttwww
            """, "t=trunk w=cookie1 k=~crate1 4 through"),
    ];
}
