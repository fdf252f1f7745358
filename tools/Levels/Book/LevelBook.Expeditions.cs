/*
 * Sets out boards of ice, fruit, animals and visitors from space, each given as a drawing and a
 * legend and handed on as one sequence. Nothing is placed by row and column numbers, so a drawing
 * can be shifted or made taller without changing other arguments. Board size comes with the
 * drawing: the igloo, the iceberg and the saucer are eight columns wide, the others nine, and
 * heights run from seven rows to twelve. Keep the rows of one drawing equally long.
 */
using static EliminateModule.EliminateItemType;

namespace Levels;

// Far from home: ice and jungle, harbours and forts, and what comes from other stars.
internal static partial class LevelBook
{
    /// <summary>
    /// A penguin or saucer is drawn as a block of two by two equal letters, so move its four cells
    /// together. On the two steps, a and b both mean penguin, and each block stands directly on a
    /// row of ice. In the racket, e is an entry: five lie under the top of the frame and two above
    /// the ball's corner, where only gaps lie overhead. In the frog, e is a pearl instead, so
    /// copying rows between drawings means copying their legend entries as well.
    /// </summary>
    private static IEnumerable<LevelDesign> Expeditions =>
    [
        .. Picture("A ripe strawberry", """
            .........
            .........
            ....g....
            .ggggggg.
            rrgggggrr
            rwrrgrrwr
            rrrrrrrrr
            rrrwrwrrr
            -rrrrrrr-
            -rrrwrrr-
            --rrrrr--
            ---rrr---
            """, "r=red1 g=green1 w=cookie1 4"),

        .. Picture("An igloo, and a penguin at home", """
            --....--
            -.iiii.-
            .iiiiii.
            .ii..ii.
            .ii..ii.
            .i.aa.i.
            .i.aa.i.
            ........
            """, "a=penguin i=ice1 4"),

        .. Picture("Two penguins on two steps of ice", """
            .....----
            .....----
            .aa......
            .aa......
            iii......
            ii....bb.
            ----..bb.
            ----.iiii
            ----.iii.
            """, "a=penguin b=penguin i=ice1 4"),

        .. Picture("A penguin in the heart of the iceberg", """
            --....--
            --i..i--
            -i....i-
            -i.aa.i-
            ii.aa.ii
            i......i
            ii....ii
            """, "a=penguin i=ice1 4"),

        .. Picture("A tennis racket with its strings", """
            --ccccc--
            -ceeeeec-
            c.......c
            crrrrrrrc
            crrrrrrrc
            crrrrrrrc
            crrrrrrrc
            -crrrrrc-
            --ccccc--
            ----n--ee
            ----n--.b
            ----n----
            """, "c=crate1 n=nut1 r=rope1 b=~ball e=entry 4"),

        .. Picture("A bone, and a kennel at either side", """
            -...-...-
            .........
            ..cc.cc..
            --.ccc.--
            --.ccc.--
            --kc.ck--
            --.ccc.--
            --.ccc.--
            ..cc.cc..
            .........
            -...-...-
            """, "c=cookie1 k=kennel1 through 4"),

        .. Picture("A frog with a broad mouth", """
            -..---..-
            .e..-..e.
            .........
            .........
            g.......g
            gg.....gg
            .ggggggg.
            -.......-
            --.....--
            """, "e=~pearl g=gem2 4"),

        .. Picture("A slice of watermelon in its green rind", """
            .........
            .........
            mgggggggm
            mgngngngm
            mgggggggm
            mggngnggm
            mmgggggmm
            -mmgggmm-
            --mmmmm--
            """, "m=~moss g=gem1 n=~nut1 4"),

        .. Picture("A saucer over the cornfield", """
            --....--
            -..aa..-
            ...aa...
            ...ii...
            ..iiii..
            .iiiiii.
            cccccccc
            cccccccc
            """, "a=~saucer i=ice1 c=yellow2 4"),

        .. Picture("A whale blows its fountain", """
            -ww-ww---
            w--w--w--
            ---w-----
            -.....--.
            .......-.
            .-.......
            .........
            .........
            wwwwwwwww
            """, "w=ice1 through 4"),

        .. Picture("The giant has left his footprint", """
            ------.cc
            ----.-ccc
            --.-.-ccc
            .-.-.-...
            .-.-.....
            .cccccc..
            .cccccc--
            ..ccc.---
            -.....---
            -.....---
            -.ccc.---
            --ccc----
            """, "c=clay 4 through"),
    ];
}
