namespace Levels;

// Where people work, and what could happen there: something is freed, carried or set going.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Workshops =>
    [
        .. Picture("Barrels for the wine cellar", """
            .........
            ....b....
            ...b.b...
            ..b.b.b..
            ccc...ccc
            eeeeeeeee
            .jj...jj.
            .jj...jj.
            .........
            """, "b=~barrel1 c=crate2 j=jugs e=entry 4"),

        .. Picture("A jackpot breaks the bank", """
            .........
            .........
            .mmm.mmm.
            .mmm.mmm.
            .........
            .........
            ccccccccc
            cgggggggc
            ccccccccc
            """, "m=~machine c=crate2 g=gem1 4"),

        .. Picture("Down the mine, and deeper still", """
            ----c----
            ---ccc---
            --c...c--
            .........
            .........
            mmmmmmmmm
            mmmm.mmmm
            .........
            =
            .........
            nn..g..nn
            nnn...nnn
            .........
            .........
            nnn...nnn
            gg.....gg
            ngg...ggn
            """, "c=crate1 m=~mud n=~nut1 g=gem1 4"),

        .. Picture("Four puppies in the dog catcher's van", """
            cccccc---
            ceeeec---
            ck.k.cc--
            c.k.k...-
            c......cc
            ccccccccc
            .........
            .........
            -nn---nn-
            """, "c=clay e=entry k=~kennel2 n=~nut1 4 through"),
    ];
}
