using EliminateModule;
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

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

        .. Picture("The dam bursts", """
            w.w.w.w.w
            .w.w.w.w.
            w.w.w.w.w
            kkkkkkkkk
            .........
            .........
            .r.....r.
            rrr...rrr
            ccc...ccc
            """, "w=drop k=crate2 c=clay r=~cookie1 4"),

        .. Picture("The biscuit factory never stops", """
            c--c.....
            c--c.....
            cccc.....
            cccc.....
            ccccc....
            ccccc....
            .b.b.b.b.
            .........
            .........
            """, page => page.Belts(Run(2, 0, 8)), "c=clay b=~cookiebox 4 +Cookie2:12"),

        .. Picture("Fire in the house, and water in the hose", """
            ----r----
            ---ryr---
            --ccccc--
            -cyc.cyc-
            -crc.crc-
            eeeeeeeee
            w..w.w..w
            .ww...ww.
            .........
            """, "c=crate1 y=yellow1 r=red1 w=~drop e=entry rain=drop:3:6 4"),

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

        .. Picture("From the oven to the shop door", """
            .........
            .........
            .oo...oo.
            .oo...oo.
            .........
            .........
            cccccc...
            .........
            """, page => page.Belts(Run(0, 0, 8)).OnlyExits([6, 7, 8], DoughNut), "o=~oven c=crate1 4 +DoughNut:6"),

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

    /// <summary>Of all columns these alone let it out.</summary>
    private static PageBuilder OnlyExits(this PageBuilder page, int[] columns, EliminateItemType type)
    {
        for (int other = 0; other < EliminateConstant.MAX_GRID_WIDTH; other++)
            if (!columns.Contains(other)) page.Cell(0, other, grid => grid.exits[(int)Down] = new());
        return page.Exits(columns, type);
    }
}
