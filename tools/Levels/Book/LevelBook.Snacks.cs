/*
 * Makes level designs from pictures of food and drink, plus one level written out with the Level
 * builder. Picture yields a sequence and is spread, while Level yields a single design and stands
 * in the list without the dots. Letters are bound anew in each legend and can mislead: in the
 * hamburger n is cookie1 and c is nut1. The frozen lake calls its lemonade both l and k, because
 * lllkkk over two rows shows two blocks of three by two, where one letter would show a single
 * block of six by two.
 */
using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace Levels;

// Large things to eat and to drink.
internal static partial class LevelBook
{
    /// <summary>
    /// The breakfast level states its targets by hand, so they must follow the map: 17 is the row
    /// of nine A plus two in each of four rows, and 6 is the number of J. Its lesson swaps the 1 at
    /// (6, 3) with the 2 at (7, 3), rows counted from 0 at the bottom, which makes 1 1 1 in the top
    /// row; the cells after that pair also take in the jars, the bag and the bottle. In CandyStripe
    /// the first number counts the cells beyond the starting cell: 4, 5, 5 runs up from row 5 to
    /// row 9.
    /// </summary>
    private static IEnumerable<LevelDesign> Snacks =>
    [
        .. Picture("A popsicle stand under its awning", """
            rwrwrwrwr
            rwrwrwrwr
            r-r-r-r-r
            -eeeeeee-
            -.......-
            -.......-
            -sp.p.ps-
            ccccccccc
            -.......-
            """, "r=~red1 w=~cookie1 e=entry c=crate1 p=pail s=~soap 4 +Popsicle:9"),

        .. Picture("The lemonade has frozen into the lake", """
            --.....--
            -.......-
            ..iiiii..
            .ijjjjji.
            .illlkkki
            .illlkkki
            ..iiiiii.
            -.......-
            """, "l=lemonade k=lemonade i=ice1 j=ice2 4"),

        .. Picture("A cake with a cherry on its stand", """
            ----r----
            --.....--
            -.......-
            -..sss..-
            -..sss..-
            .........
            ccccccccc
            ---ccc---
            ----c----
            --ccccc--
            """, "s=scoops c=gem1 r=~red1 4 through"),

        .. Picture("A tankard with foam on top", """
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

        Level("Breakfast is laid: a jar that breaks spoils all around it", level => level
            .Page("""
                - 1 1 2 . . . . -
                . . J 1 ? . J . .
                . J J . M . J J .
                A A A A A A A A A
                - A . . . . . A -
                - A . . . . . A -
                - A . . . . . A -
                - A - - - - - A -
                """, page => page.Spawn(FiveColours).Legend('J', JamJar).Legend('M', MagicBottle).Legend('?', MysteryBag1)
                .TeachSwap(Lessons.JamJars, (6, 3), (7, 3), (7, 1), (7, 2), (6, 2), (6, 4), (6, 6), (5, 1), (5, 2), (5, 4), (5, 6), (5, 7)))
            .Generate(new() { destroyType = MysteryBag1, mustTypes = [Missle], mayCount = 1, mayTypes = [Horizon, Vertical], mayRates = [1, 1] })
            .Target(ObstacleFive, 17)
            .Target(JamJar, 6)),

        .. Picture("A wine glass, filled from the barrels", """
            --.....--
            -.......-
            -.bbbbb.-
            -.bbbbb.-
            -.......-
            --.....--
            ---...---
            ---...---
            ----h----
            ----h----
            ---hhh---
            --ggggg--
            """, "b=~barrel1 g=gem2 h=gem1 4 through"),

        .. Picture("A van delivers lemonade", """
            ......---
            ......---
            ......---
            lll.....-
            lll...--.
            lll...--.
            lll......
            .........
            -nn---nn-
            -nn---nn-
            """, "l=lemonade n=nut1 4 through"),

        .. Picture("A butterfly with wafer wings", """
            ...---...
            .aa.-.bb.
            .aaa.bbb.
            .aaa.bbb.
            ....c....
            ....c....
            .dd.c.dd.
            .dd...dd.
            ....-....
            """, "a=wafer b=wafer d=gem2 c=~acorn 4"),

        .. Picture("An octopus with arms of sugar", """
            --.....--
            -.......-
            -.--.--.-
            -.......-
            .........
            .........
            0.0.0.0.0
            0.0.0.0.0
            0-0-0-0-0
            0-0-0-0-0
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 3, 0).CandyStripe(CandyStripeSoftDown, 3, 3, 2).CandyStripe(CandyStripeHardDown, 3, 3, 4).CandyStripe(CandyStripeSoftDown, 3, 3, 6).CandyStripe(CandyStripeHardDown, 3, 3, 8), "through"),

        .. Picture("A lemonade to go, with a sugar straw", """
            -----0---
            -----0---
            -----0---
            ccccc0ccc
            -eeee0ee-
            -.......-
            -.lll...-
            -.lll...-
            --.....--
            --.....--
            """, page => page.CandyStripe(CandyStripeHardUp, 4, 5, 5), "l=lemonade c=crate2 e=entry 4"),

        .. Picture("A hamburger with fresh lettuce", """
            --nnnnn--
            -nnnnnnn-
            nnnnnnnnn
            eeeeeeeee
            .........
            ttttttttt
            ccccccccc
            .........
            .........
            nnnnnnnnn
            -nnnnnnn-
            """, "n=cookie1 t=~turf3 c=nut1 e=entry 4"),

        .. Picture("A cup of tea on its saucer", """
            .......--
            .........
            .ccccc.-.
            .ccccc.-.
            .ccccc...
            -.....---
            ggggggggg
            -ggggggg-
            """, "c=blue1 g=nut1 through 4"),

        .. Picture("A lollipop with a red swirl", """
            -.......-
            -..rrr..-
            ..r...r..
            .r..r..r.
            .r.r...r.
            .r..rrr..
            ..r......
            -..rrr..-
            ----c----
            ----c----
            ----c----
            """, "r=red2 c=~crate1 4"),

        .. Picture("A pizza, and somebody has begun", """
            --www----
            -weee----
            w.rr.----
            w....----
            w..r.....
            w.....r.w
            w.r.....w
            -w..r..w-
            --wwwww--
            """, "r=red1 w=cookie1 e=entry 4"),

        .. Picture("A bag of chips", """
            -c-c-c-.-
            -c-c-c-c-
            .c.c.c.c.
            .c.c.c.c.
            .........
            r.......r
            rr.....rr
            rrr...rrr
            -rrrrrrr-
            -rrrrrrr-
            --rrrrr--
            """, "c=cookie1 r=red1 4 through"),
    ];
}
