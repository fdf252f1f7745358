using static EliminateModule.EliminateItemType;

namespace Levels;

internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Levels261To280 =>
    [
        Picture("A train rolls over the level crossing", """
            r-------r
            rr-----rr
            -ww---ww-
            --ww-ww--
            ---www---
            --ww-ww--
            -ww---ww-
            rr-----rr
            eeeeeeeee
            .........
            .........
            000000000
            """, page => page.Rails((0, 0), (0, 8)), "r=~red1 w=~cookie1 e=entry 1245 through +Match1:35"),

        Picture("A girl with long plaits of sugar", """
            --nnnnn--
            -nnnnnnn-
            -neeeeen-
            0e.....e0
            0..-.-..0
            0.......0
            0.r...r.0
            0-rrrrr-0
            0-.....-0
            b--...--b
            """, page => page.CandyStripe(CandyStripeHardDown, 5, 6, 0).CandyStripe(CandyStripeHardDown, 5, 6, 8), "n=~nut1 r=red1 b=~cookie1 e=entry 1345"),

        Picture("Five rockets on their ramps", """
            .........
            .........
            ....0....
            ..0.0.0..
            0.0.c.0.0
            0.c.c.c.0
            c.c.c.c.c
            c.c.c.c.c
            """, page => page.Rocket(CollectRocketRedUp, 6, 3, 0).Rocket(CollectRocketYellowUp, 6, 4, 2).Rocket(CollectRocketGreenUp, 6, 5, 4).Rocket(CollectRocketBlueUp, 6, 4, 6).Rocket(CollectRocketPuppleUp, 6, 3, 8), "c=clay"),

        Picture("The spade digs up two moles", """
            --ccccc--
            --c---c--
            --ccccc--
            ----c----
            ----c----
            -eeeeeee-
            -.....mm-
            -mm...mm-
            -mm.....-
            -.......-
            --fffff--
            ---fff---
            """, "m=moles f=nut2 c=~crate1 e=entry through 2345"),

        Picture("A squirrel on its hoard of acorns", """
            -----.nn-
            .-.--nnnn
            ....-nnnn
            .-..--nnn
            ....--nn-
            -aa..nn--
            -aa..nn--
            --....n--
            --....---
            .........
            aaaaaaaaa
            """, "n=~nut1 a=acorn 1235 through"),

        Picture("A light bulb glows", """
            --4.21.--
            -4.44.14-
            4.4lll4.4
            .44lll.44
            44.lll44.
            -.14.44.-
            --4.21.--
            --.4..4--
            --ccccc--
            ---ccc---
            --ccccc--
            ---ccc---
            """, "l=lamps c=crate1 4"),

        Picture("A hand with a heart in it", """
            --m-.-m--
            --.-.-.-m
            m-.-.-.-.
            .-.-.-.-.
            .........
            .........
            -.ww.ww..
            -.wwwww.-
            -..www..-
            -...w...-
            --ccccc--
            --ccccc--
            """, "w=gem1 c=crate1 m=moves1 4 through"),

        Picture("A penguin goes to sea in a wooden boat", """
            --sw-----
            -ssw-----
            sssw-pp--
            ---w-pp--
            wwwwwwwww
            -wwwwwww-
            323...323
            3353.3533
            532323235
            323535323
            532353235
            """, page =>
            {
                // Wherever the boat breaks, the sea comes in; not below the penguin, whom it would hold up.
                (int Row, int[] Columns)[] leaks = [(4, [0, 1, 2, 3, 4, 7, 8]), (5, [1, 2, 3, 4, 7]), (6, [0, 1, 2, 3, 4, 7, 8])];
                foreach (var (row, columns) in leaks) page.SpawnBelowRoof(row, columns);
            }, "w=~crate1 s=~cookie1 p=penguin 1235 +Match3:90"),

        Picture("Throw off the bags, and the balloon will rise", """
            --.....--
            -.r.r.r.-
            ..r.r.r..
            ..r.r.r..
            ..r.r.r..
            -.r.r.r.-
            --.....--
            ---.-.---
            ---.-.---
            -beeeeeb-
            -bcccccb-
            --ccccc--
            """, "r=red1 c=~crate1 b=~bag e=entry flow=^ through"),

        Picture("A sack full of money", """
            --..-..--
            --.....--
            ---kkk---
            -eeeoeee-
            ..ooooo..
            .o..o....
            ..ooooo..
            ....o..o.
            ..ooooo..
            ....o....
            -.......-
            """, "o=coin k=~crate1 e=entry" + Gold),

        Picture("A petrol pump, and its figures run faster than the petrol", """
            -.....---
            -.mmm.353
            -.mmm.--5
            -rrrrr--3
            -eeeee-35
            -..b..-5-
            -.bbb.-3-
            -.bbb.-53
            -.....--5
            rrrrrrr-n
            eeeeeee.n
            .........
            """, "m=~machine r=red1 b=blue1 n=~nut1 e=entry 1345 +Match3:40"),

        Picture("A candy cane, and you eat it from the end", """
            -.......-
            ..0000...
            ..0ee0...
            ..0--0...
            ..e-.0...
            ----.0...
            ----.0...
            ----.0...
            ----.0...
            ----.0...
            ----.e...
            ----.....
            """, page => page.CandyStripe(CandyStripeHardLeft, 3, 10, 5).CandyStripe(CandyStripeHardDown, 1, 9, 2).CandyStripe(CandyStripeHardDown, 7, 9, 5), "e=entry 1245 through +Match1:40"),

        Picture("The café opens", """
            .........
            .rwrwrwr.
            .r.r.r.r.
            .........
            oo.sss.oo
            oo.sss.oo
            .........
            ...uuu...
            .........
            """, "r=~red1 w=~cookie1 o=~oven s=scoops u=cups 1345 +DoughNut:6"),

        Picture("A tennis racket with its strings", """
            --ccc----
            -ceeec---
            ceeeeec--
            cr.r.rc--
            crrrrrc--
            cr.r.rc--
            -crrrc---
            --ccc----
            ---n--44-
            ---n-2424
            ---n-42b4
            ---n--44-
            """, "c=red1 n=nut1 r=rope1 b=~ball e=entry 4 below=5/2,6/3"),

        Picture("A computer solves the puzzle", """
            .........
            ..ccccc..
            ..cbhbc..
            ..cvxvc..
            ..cbhbc..
            ..ccccc..
            .........
            ---...---
            .........
            qkkkkkkkq
            .kkkkkkk.
            """, page => page.Belts(Ring(4, 1, 10, 7)).Jigsaw(8, 3), "b=~bomb h=~row v=~column x=~bomb q=~box c=crate2 k=~cookie1 rain=box:25:6 +Jigsaw:1 2345 through"),

        Picture("Father Christmas has filled the stocking", """
            ---b-b-b-
            --wwwwwww
            --wwwwwww
            ---reeer-
            ---r...r-
            ---r...r-
            -rrr...r-
            rr...x.r-
            r..tt..r-
            rr.tt.rr-
            -rrrrrr--
            """, "w=cookie1+entry x=~cookiebox r=~red1 b=~bag t=tin e=entry 1345"),

        Picture("A hen sits on her nest", """
            -rr------
            -uu----..
            c..---...
            -........
            -........
            -........
            -.e.e.e.-
            -nnnnnnn-
            """, "r=~red1 c=~yellow1 e=egg n=crate1 u=entry 1245"),

        Picture("A penguin waits on the iceberg", """
            ---pp---
            ---pp---
            --jiki--
            -aikija-
            3acbacb3
            53533553
            33553355
            55345343
            35535533
            """, "p=penguin i=5+ice2 j=3+ice2 k=4+ice2 a=5+ice1 b=3+ice1 c=4+ice1 1345 rain=missile:3:10"),

        Picture("A skull, and it is not as empty as it looks", """
            --.....--
            -.......-
            .........
            .aa...aa.
            .aa...aa.
            .........
            ....-....
            -opopopo-
            -ggggggg-
            -ggggggg-
            --.....--
            """, "p=pearl o=oyster g=gem2 a=moles through"),

        Picture("Pandas come down from the pagoda", """
            ----.----
            ---...---
            -.rr.rr.-
            --.....--
            --.....--
            rrrr.rrrr
            -.......-
            -.......-
            -..---..-
            -g.---.g-
            """, Pandas([4], [1, 2, 3, 4, 5, 6, 7]), "r=red1 g=~gargoyle 4 through +DoughNut1:2"),
    ];
}
