/*
 * Lists boards about baking and tableware, each drawn as text next to a string that gives the
 * letters their meaning. Words such as +DoughNut:6 in that string belong to no letter but name an
 * item and a number. The biscuit factory also passes a function, whose belt has to fit the rows of
 * its drawing.
 */
namespace Levels;

// Where people bake, eat and wash up.
internal static partial class LevelBook
{
    /// <summary>
    /// The numbers go with the drawings: the bakery has two boxes and Cookie2:6, the factory eight
    /// and Cookie2:24, which is three to a box, so a change of boxes should keep that in step.
    /// Ring(1, 1, 6, 7) passes under all eight boxes and leaves the ovens off the belt.
    /// </summary>
    private static IEnumerable<LevelDesign> Kitchen =>
    [
        .. Picture("The bakery opens: doughnuts for everybody", """
            ------r--
            -rrrrrrr-
            rrrrrrrrr
            .........
            ..oo.oo..
            b.oo.oo.b
            .........
            .........
            .........
            """, "r=clay o=~oven b=cookiebox +DoughNut:6 +Cookie2:6 4"),

        .. Picture("The biscuit factory packs what the ovens bake", """
            -.-----.-
            -.-----.-
            .........
            .b..b..b.
            .........
            ..oo.oo..
            .boo.oob.
            .........
            .b..b..b.
            .........
            """, page => page.Belts(Ring(1, 1, 6, 7)), "b=cookiebox o=~oven +DoughNut:6 +Cookie2:24 4"),

        .. Picture("Clear the tables of the café, then mop its floor", """
            .........
            .uu.g.vv.
            .uu.g.vv.
            ....g....
            ggggggggg
            ....g....
            .ww.g.xx.
            .ww.g.xx.
            .........
            """, "u=cups v=cups w=cups x=cups g=glaze 4"),

        .. Picture("The ice-cream van opens its hatch", """
            .......--
            .......--
            .sss.....
            .sss...-.
            .........
            rrrrrrrrr
            rrrrrrrrr
            -nn---nn-
            """, "s=scoops r=red1 n=~nut1 4"),

        .. Picture("The dresser is full of cups and honey", """
            .........
            .........
            .........
            uuuuuuuuu
            c.......c
            c.aa.aa.c
            c.aa.aa.c
            c.......c
            ccccccccc
            -c-----c-
            """, "u=cups a=honey c=~crate1 4"),
    ];
}
