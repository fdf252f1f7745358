/*
 * Draws boards whose outline is the subject itself: a hyphen leaves a cell out, and a letter takes
 * its meaning from the legend string after the drawing. That meaning holds for one design only; c
 * is a crate for the bees, clay in the carrot and a cookie around the sun. No design here passes a
 * page step, so the drawing and its legend hold all that sets it apart. The list is not stored:
 * reading the property runs the Picture calls again, in the order written.
 */
namespace Levels;

// Fruit, flowers and trees: the board itself has their shape.
internal static partial class LevelBook
{
    /// <summary>
    /// Digits stand in a drawing without a legend entry. The grapes use 2, 3 and 5, and all three
    /// are in their colours=1235, so a new digit there should be checked against that list. The
    /// tulip's stem is three s cells one above the other, the same length as the 3 in
    /// standingturf3. An entry with a plus, such as +Match6:12, carries a kind and a number, the
    /// pair that Pottery writes as Target(Match6, 12). From the toadstool to the carrot, the e
    /// cells cross the board between the upper part and the body.
    /// </summary>
    private static IEnumerable<LevelDesign> Orchard =>
    [
        .. Picture("Bees have found the jam", """
            .h..h..h.
            .........
            .........
            .........
            jj.jjj.jj
            ccccccccc
            .c.....c.
            .c.....c.
            """, "h=~hive j=jam c=crate1 4 +Match6:12"),

        .. Picture("The moss is after the tulips", """
            .........
            mm....f.f
            mmm....f.
            mmm...f.f
            mmm....f.
            mm....f.f
            .........
            ccccccccc
            """, "m=~moss f=flower c=crate2 4"),

        .. Picture("A tulip, and its stem is a roll of turf", """
            -l--l--l-
            -l.-l-.l-
            -.ccccc.-
            -.ccccc.-
            --.ccc.--
            ---.s.---
            l.-.s.-.l
            l...s...l
            -..lll..-
            """, "c=~cookie1 s=~standingturf3 l=lawn 4 through"),

        .. Picture("A cactus in flower", """
            --..g..--
            --.....--
            m-.....-m
            m..mmm..m
            mm.mmm.mm
            -..mmm..-
            --.....--
            --.....--
            -ccc.ccc-
            --ccccc--
            """, "m=~moss g=~gem1 c=crate2 through 4"),

        .. Picture("A toadstool with white spots", """
            --ppppp--
            -ppwppwp-
            ppppppppp
            pwppwppwp
            eeeeeeeee
            -.......-
            --.....--
            --.....--
            -.......-
            a.......a
            aaa...aaa
            """, "p=wafer w=cookie1 a=acorn e=entry 4 through"),

        .. Picture("An apple with a bite missing", """
            -----vv--
            ----cvv--
            ----c----
            -rrr1rrr-
            rreeeeer-
            r41121---
            r11a11---
            r12a141--
            rr1121.rr
            -rr114rr-
            --rr-rr--
            """, "c=~crate1 v=~ivy1 r=red1 a=acorn e=entry 4 through"),

        .. Picture("A bunch of grapes", """
            ----c----
            -vv-c-vv-
            -vvvcvvv-
            --eeeee--
            -5p5p5p5-
            525535535
            p5p3p3p5p
            -5525525-
            -p3p5p5p-
            --55355--
            --p5p5p--
            ---352---
            """, "c=~crate1 v=ivy1 p=purple3 e=entry colours=1235"),

        .. Picture("A pineapple with its crown of leaves", """
            --g-g-g--
            --ggggg--
            ---ggg---
            --eeeee--
            -.y.y.y.-
            .........
            ..y.y.y..
            .........
            -.y.y.y.-
            --.....--
            """, "g=green1 y=yellow1 e=entry 4"),

        .. Picture("A carrot fresh from the ground", """
            -g--g--g-
            -gg-g-gg-
            --ggggg--
            -eeeeeee-
            -cccc...-
            -....ccc-
            -cccc...-
            --..ccc--
            --cc...--
            ---.cc---
            ---cc.---
            ----.----
            """, "c=clay g=ivy1 e=entry 4"),

        .. Picture("A green pear has brown spots", """
            -----k---
            ----k----
            ---22.---
            --22.22--
            --..22.--
            --22n.2--
            -2n.22.2-
            ..22.22n2
            22n2.n22.
            2.2.22n22
            -2n22n2.-
            --22.22--
            """, "n=cookie2 k=~crate1 +Match2:95 4 through"),

        .. Picture("The sun laughs", """
            ----4----
            -c4-4-4c-
            -4.4.4.4-
            --4-4-4--
            c4.44.44c
            --n4.4n--
            -44nnn44-
            -c4-4-4c-
            ----4----
            """, "c=cookie1 n=cookie2 +Match4:45 4 through"),
    ];
}
