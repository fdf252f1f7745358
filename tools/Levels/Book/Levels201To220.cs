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
                . . J 1 ? . J . .
                . J J . M . J J .
                A A A A A A A A A
                - A 1 4 1 4 1 A -
                - A 4 4 1 4 4 A -
                - A 4 1 4 1 4 A -
                - A - - - - - A -
                """, page => page.Random(FourColours).Spawn(FourColours).Legend('J', JamJar, Jam).Legend('M', MagicBottle).Legend('?', MysteryBag1)
                .TeachSwap(Lessons.JamJars, (6, 3), (7, 3), (7, 1), (7, 2), (6, 2), (6, 4), (6, 6), (5, 1), (5, 2), (5, 4), (5, 6), (5, 7)))
            .Generate(new() { destroyType = MysteryBag1, mustTypes = [Missle], mayCount = 1, mayTypes = [Horizon, Vertical], mayRates = [1, 1] })
            .Target(ObstacleFive, 17)
            .Target(JamJar, 6)
            .Target(Jam, 6)),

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
            immm1mmmi
            -iiiiiii-
            ---iii---
            """, "v=~bottle b=blue1 i=cookie1 m=cookie2 y=~yellow2 r=~red1 e=entry 4"),

        Picture("A telescope looks at the stars", """
            ------.cc
            ----...cc
            ---.....c
            -.......-
            cc.....--
            cc.....--
            cc.nnn---
            ---n-n---
            --n---n--
            -n-----n-
            """, "c=crate1 n=~nut1 4 through"),

        Picture("Ten biscuits bake in the red oven", """
            --3343---
            --3433433
            rrrrrrrrr
            rnrrnrrnr
            reeeeeeer
            r.ccccc.r
            r.......r
            r.ccccc.r
            r.......r
            r.......r
            rrrrrrrrr
            -n-----n-
            """, "r=red1 c=cookie1 n=~nut1 e=entry 4 through"),

        Picture("A honey pot with its lid on", """
            -4wwww4-
            --wwww--
            --y44y--
            -y44y44-
            y44y44y4
            44aaaa44
            41aaaa41
            14aaaa14
            44aaaa44
            -y44y44-
            --4y44--
            """, page => page.SpawnBelowRoof(8, [2, 3, 4, 5], FiveColours), "a=honey w=cookie2 y=~yellow1"),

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
            233232332
            """, page => page.SpawnBelowRoof(5, [1, 2, 3, 4, 5, 6], FourColours), "n=nut1 r=~red1 flow=^ 4"),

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
            """, "a=laundry b=talllaundry k=crate2 g=green1 r=red1 4 through"),

        Picture("The scarecrow scares no moles", """
            ---nnn---
            ---nnn---
            -nnnnnnn-
            -ye-e-ey-
            --.4.4.--
            yy11.11yy
            --1.11.--
            --.11.1--
            --33.33--
            -aa33.aa-
            -aa.33aa-
            -g.ggg.g-
            """, "a=moles n=nut1 y=yellow1 g=green1 e=entry 4 through below=3/9,4/9,4/10"),

        Picture("The giant's eyebrows and moustache are rolls of turf", """
            --.....--
            -.......-
            .........
            .aa...bb.
            .--...--.
            .--...--.
            .........
            ...nnn...
            .ccc.ccc.
            .........
            -.nnnnn.-
            --.....--
            """, "a=~turf2 b=~turf2 c=~turf3 n=nut1 4 through +Grass:88"),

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

        Picture("A crescent moon and its star", """
            ..ccccc..
            .ccccee..
            cccce..g.
            ccce..ggg
            ccc....g.
            cccc.....
            ecccc...c
            .ecccccce
            ..eeeeee.
            """, "c=cookie1+entry g=~yellow1 e=entry 4"),

        Picture("Whack the moles with the mallet", """
            -----rrrr
            -----eeee
            .........
            .........
            -----....
            -----rrrr
            ---------
            .........
            .aa...aa.
            .aa...aa.
            .........
            .........
            """, page => page.Tell(Lessons.MolesReturn, [.. from row in (int[])[2, 3] from column in (int[])[1, 2, 6, 7] select (row, column)]), "r=crate2 e=entry a=moles 4 through"),

        Picture("A king with a crown and a full beard", """
            y---y---y
            yy-yyy-yy
            yyyyryyyy
            eeeeeeeee
            11-131-11
            131131131
            nn.3c3.nn
            nnn131nnn
            -nnnnnnn-
            --nnnnn--
            """, "n=nut1 y=~yellow2 r=~red2 c=~clay e=entry 4"),

        Picture("Noughts and crosses", """
            x.xooo...
            .x.o.o...
            x.xooo...
            ...x.xooo
            ....x.o.o
            ...x.xooo
            ooo...x.x
            o.o....x.
            ooo...x.x
            """, Grid, "x=gem1 o=nut1 4"),

        Picture("A dinosaur on its big feet", """
            ----....-
            ----.-...
            ----.....
            g--....--
            gg......-
            gg......-
            -gggggg--
            --ggggg--
            --gg-gg--
            --gg-gg--
            """, "g=green1 through 4 below=0/5,1/4"),

        Picture("A big fish made of fish bowls", """
            --ccc----
            -14blb--c
            441bkb-cc
            1-4bkkcc-
            414fklcc-
            441bmb-gc
            -44bmb--c
            --ccc----
            ---------
            133533133
            313353313
            331335331
            """, page => page.SpawnBelowRoof(2, [0, 1, 2, 3, 4, 5, 6, 7, 8], Match1, Match3, Match4, Match5), "k=carpet1 l=1+carpet1 m=4+carpet1 b=bowl2+carpet1+entry f=fish2+carpet1 c=bowl1+carpet1 g=fish1+carpet1 colours=1345"),

        Picture("The iron glides over the washing", """
            ---......
            --..---..
            -..-----.
            -........
            .........
            .........
            ccccccccc
            aaaabaaaa
            aaaabaaaa
            """, "c=crate3 a=laundry b=talllaundry 4 through"),

        Picture("An open book with a red ribbon", """
            -www-www-
            3www1www3
            bnnn1nnnb
            3wwwrwww3
            3nnn1nnn3
            bwwwrwwwb
            3nnw1nnw3
            3www1www3
            1331r1331
            3b33r33b3
            331313133
            ----1----
            """, "n=cookie2 w=cookie1 r=~red1 b=~blue1 flow=^ through 4 +Match3:40"),

        Picture("A pair of scissors", """
            .-------.
            ..-----..
            ...---...
            -...-...-
            --iiiii--
            --.....--
            --.....--
            --.....--
            .ccc-ccc.
            c--.-.--c
            .--.-.--.
            ....-....
            """, "c=cookie1 i=ice1 4 through"),

        Picture("A tankard with foam on top", """
            iiiiiii--
            iiiiiii--
            .........
            .y.y.y.-.
            .y.y.y.-.
            .y.y.y.-.
            .y.y.y...
            .......--
            .......--
            """, "i=ice1 y=yellow1 through 4"),
    ];

    /// <summary>Lines between nine fields of three by three. Pieces fall through them, and slide around where they cross.</summary>
    private static void Grid(PageBuilder page)
    {
        foreach (int line in (int[])[2, 5])
            foreach (int along in (int[])[0, 1, 4, 7, 8])
                page.Wall(Right, along, line).Wall(Up, line, along).Portal((line + 1, along), (line, along), visible: false);
    }
}
