using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels201To220 =>
    [
        Level("Breakfast is laid: a jar that breaks spoils all around it", level => level
            .Page("""
                - . . . . . . . -
                - 1 1 2 . . . . -
                . . J 1 H . J . .
                . J J . H . J J .
                A A A A A A A A A
                - A 1 4 1 4 1 A -
                - A 4 1 2 1 4 A -
                - A 1 4 2 4 1 A -
                - A - - - - - A -
                """, page => page.Random(FourColours).Spawn(FourColours).Legend('J', JamJar, Jam).Legend('H', Chicken)
                .TeachSwap(Lessons.JamJars, (6, 3), (7, 3), (7, 1), (7, 2), (6, 2), (6, 6), (5, 1), (5, 2), (5, 6), (5, 7)))
            .Target(ObstacleFive, 17)
            .Target(JamJar, 6)
            .Target(Jam, 6)
            .Target(Chicken, 2)),

        Picture("A wizard carries his bottles in his hat", """
            ----3----
            ---343---
            --33y33--
            --3v3v3--
            -3443443-
            bbbbbbbbb
            iee-e-eei
            i4141414i
            ii41r14ii
            i.mm1mm.i
            -iiiiiii-
            ---iii---
            """, "v=~bottle b=blue1 i=cookie1 m=cookie2 y=~yellow2 r=~red1 e=entry 1345"),

        Picture("Three bears queue for the roller coaster", """
            .........
            .000.000.
            .0e0.0e0.
            .0.0.0.0.
            .0.000.0.
            00.eee.00
            ee.....ee
            .d..d..d.
            ccccccccc
            .........
            """, page => page.Rails((4, 0), (4, 1), (8, 1), (8, 3), (5, 3), (5, 5), (8, 5), (8, 7), (4, 7), (4, 8)), "c=cookie1 d=doughnut e=entry doughnuts=3:>0,1,2,3,4,5,6,7,8 1235"),

        Picture("What may be in the lucky bags?", """
            ..ccccc..
            .ccccccc.
            .cc...cc.
            ......cc.
            ....cccc.
            ...ccc...
            ...ccc...
            .........
            ...bbb...
            ...bbb...
            .........
            """, "b=~bag c=clay"),

        Picture("Bees buzz around the honey pot", """
            -4wwww4-
            --wwww--
            --.44.--
            -y44y44-
            y44y44y4
            42aaaa24
            h1aaaa4h
            14aaaa14
            44aaaa44
            -y44y44-
            --4y44--
            """, page => page.SpawnBelowRoof(8, [2, 3, 4, 5]), "a=honey w=~cookie2 y=~yellow1 h=~hive 1245 +Match6:10"),

        Picture("The ninja shows his face", """
            --nnnn---
            -nnnnnn--
            nnnnnnnnr
            rrrrrrrrr
            n414414nr
            n1-11-1n-
            n414414n-
            nnnnnnnn-
            -nnnnnn--
            -.......-
            .2332332.
            233212332
            """, page => page.SpawnBelowRoof(5, [1, 2, 3, 4, 5, 6]), "n=nut1 r=~red1 flow=^ 4"),

        Picture("A suitcase with stickers from two journeys", """
            --.....--
            --.---.--
            .........
            .........
            .k.....k.
            .kaabaak.
            .kaabaak.
            .k.g.r.k.
            .k.baa.k.
            .k.baa.k.
            .........
            """, "a=laundry b=talllaundry k=crate2 g=~green1 r=~red1 1235 through"),

        Picture("The scarecrow scares no moles", """
            ---nnn---
            ---nnn---
            -nnnnnnn-
            -ye-e-ey-
            --.4.4.--
            yy11.11yy
            --1.41.--
            --.12.1--
            --3..33--
            -aa33.aa-
            -aa.33aa-
            -g.ggg.g-
            """, "a=moles n=nut1 y=~yellow1 g=~green1 e=entry 4 through below=3/9,4/9,4/10"),

        Picture("The giant's eyebrows and moustache are rolls of turf", """
            --lllll--
            -lllllll-
            l.......l
            aaa...bbb
            .--nnn--.
            .--nnn--.
            ...nnn...
            .ccc.ccc.
            .........
            l.nnnnn.l
            ll.....ll
            -lllllll-
            """, "a=~turf3 b=~turf3 c=~turf3 l=lawn n=nut3 1345 through +Grass:65"),

        Picture("A golden castle with treasure in its gate", """
            c-c---c-c
            ccc---ccc
            ccc-c-ccc
            ccccccccc
            cceeeeecc
            cc.....cc
            cc.....cc
            cc.....cc
            ccccccccc
            ccc---ccc
            ccc---ccc
            ccc---ccc
            """, "e=entry c=coin" + Gold),

        Picture("A slice of toast with a lot of jam", """
            -kkkkkkk-
            kkeeeeekk
            k.......k
            kk.jjj.kk
            -k..j..k-
            -k..j..k-
            -k.....k-
            -kkkkkkk-
            .eeeeeee.
            b.......b
            """, "k=~cookie1 j=jam+jamspot b=~cookiebox e=entry 2345 +Match4:45"),

        Picture("Whack the moles with the mallet", """
            -----rrrr
            -----eeee
            .........
            .........
            -----....
            -----brrb
            ---------
            .........
            .aa...aa.
            .aa...aa.
            .........
            mmmm.mmmm
            """, page => page.Tell(Lessons.MolesReturn, [.. from row in (int[])[2, 3] from column in (int[])[1, 2, 6, 7] select (row, column)]), "r=crate2 e=entry a=moles b=~bottle m=mud 1235 through"),

        Picture("Neptune has shells in his frozen beard", """
            y---y---y
            yy-yyy-yy
            yyyyryyyy
            eeeeeeeee
            ..-...-..
            .........
            si.....is
            iisiiisii
            -iisisii-
            --iiiii--
            """, "y=~yellow1 r=~red1 s=shell i=ice1 e=entry 1345"),

        Picture("Noughts and crosses", """
            x.xooo...
            .x.o.o.b.
            x.xooo...
            ...x.xooo
            .b..x.o.o
            ...x.xooo
            ooo...x.x
            o.o....x.
            ooo...x.x
            """, Grid, "x=gem1 o=acorn b=~bag 4"),

        Picture("A dinosaur in a winter coat of ivy", """
            ----....-
            ----.-...
            ----.....
            ---....--
            gh......-
            gh......-
            -gggggg--
            --ggggg--
            --..-..--
            --..-..--
            """, "h=ivy1 g=ivy2 through 4 below=0/5,1/4"),

        Picture("A big fish made of fish bowls", """
            ---cc----
            -14blb--k
            441bkb-ck
            1-4bkk4ck
            414fkl1ck
            441bmb4gk
            -44bmb--k
            ---kk----
            ---------
            135313531
            313535313
            531353135
            """, page => page.SpawnBelowRoof(2, [0, 1, 2, 3, 4, 5, 6, 7, 8]), "k=carpet1 l=1+carpet1 m=4+carpet1 b=bowl1+carpet1+entry f=fish1+carpet1 c=bowl1+carpet1 g=fish1+carpet1 1345"),

        Picture("The iron glides over the washing", """
            ---......
            --..---..
            -..-----.
            -........
            .........
            .........
            cccscsccc
            aaaabaaaa
            aaaabaaaa
            """, "c=crate2 s=~soap a=laundry b=talllaundry 1235 through"),

        Picture("Unlock the diary, and there is a heart in it", """
            ....h....
            ....h....
            ....h....
            ...yyy...
            hhhy.yhhh
            ...yyy...
            ....h....
            ....h....
            =
            .........
            ..ww.ww..
            .wwwwwww.
            .w.f.f.w.
            .ww.f.ww.
            ..ww.ww..
            ...www...
            ....w....
            .........
            """, "h=chain y=yellow1 w=gem1 f=flower 134"),

        Picture("A wedding cake on three floors", """
            .........
            .........
            ...sss...
            ...sss...
            ..uuuuu..
            ..eeeee..
            .sss.sss.
            .sss.sss.
            vvvvvvvvv
            eeeeeeeee
            .........
            kkkkkkkkk
            """, "s=scoops u=cups v=cups k=cookie2 e=entry 1345"),

        Picture("The tap drips into two buckets", """
            -yyy-----
            --y------
            yyyyyy---
            yyyyyyy--
            eeeeeyy--
            .....dd..
            ......d..
            ....p.p..
            .........
            ttttttttt
            """, "y=~yellow1 d=~drop p=~pail t=glaze e=entry 2345 +Popsicle:6"),
    ];

    /// <summary>Lines between nine fields of three by three. Pieces fall through them, and slide around where they cross.</summary>
    private static void Grid(PageBuilder page)
    {
        foreach (int line in (int[])[2, 5])
            foreach (int along in (int[])[0, 1, 4, 7, 8])
                page.Wall(Right, along, line).Wall(Up, line, along).Portal((line + 1, along), (line, along), visible: false);
    }
}
