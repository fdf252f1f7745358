/*
 * Turns small drawings into level designs by way of Picture, with a legend string for the letters
 * and no page steps. Letters are only local names: y is yellow1 in the bar chart but egg on the
 * sword.
 */
namespace Levels;

// Sweets, games and pictures from the wall of the nursery.
internal static partial class LevelBook
{
    /// <summary>
    /// The masks pass two legends for one drawing, so c is nut2 in the first and acorn in the
    /// second; a letter added there needs an entry in both. The pizza sets flow=^ for the whole
    /// board instead of drawing a map, which makes its crust of crates in the top line the far end
    /// of the flow. The bars are 2, 3, 4 and 5 cells high.
    /// </summary>
    private static IEnumerable<LevelDesign> Playroom =>
    [
        .. Picture("A biscuit with a bite missing", """
            --.....--
            -..c..---
            .c...c---
            .......--
            .c.c.c...
            .......c.
            ..c..c...
            -...c...-
            --.....--
            """, "c=cookie3"),

        .. Picture("A slice of pizza with salami", """
            ccccccccc
            .........
            -.r...r.-
            -...r...-
            --.r.r.--
            --.....--
            ---.r.---
            ---...---
            ----.----
            """, "c=crate2 r=gem1 flow=^ 4"),

        .. Picture("A bar chart: every year is better", """
            .........
            .......g.
            .....y.g.
            ...b.y.g.
            .r.b.y.g.
            .r.b.y.g.
            .........
            """, "r=red1 b=blue1 y=yellow1 g=green1"),

        .. Picture("One mask laughs, the other cries", """
            ....-....
            c..c-c..c
            ....-....
            ....-....
            r..r-.rr.
            .rr.-r..r
            ....-....
            -..---..-
            """, "c=nut2 r=red1", "c=acorn r=gem1"),

        .. Picture("The sword in the stone", """
            ....y....
            ...yyy...
            ....b....
            ....b....
            ....b....
            ccc.b.ccc
            cccc.cccc
            .........
            """, "y=egg b=gem1 c=clay"),

        .. Picture("A ladder leans on the wall", """
            .cc...cc.
            .c.....c.
            .ccc.ccc.
            .c.....c.
            .ccc.ccc.
            .c.....c.
            .ccc.ccc.
            .c.....c.
            .........
            """, "c=acorn 4"),
    ];
}
