namespace Levels;

// Fruit, flowers and trees: the board itself has their shape.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Orchard =>
    [
        .. Picture("An apple with four pips", """
            ---.s.---
            -.......-
            r.......r
            r..a.a..r
            r..a.a..r
            r.......r
            -r.....r-
            --rr.rr--
            """, "r=green1 a=acorn s=crate1"),

        .. Picture("A slice of melon with its pips", """
            .........
            .........
            ..s.s.s..
            g..s.s..g
            gg.....gg
            -gg...gg-
            --ggggg--
            """, "g=green1 s=shell 4"),

        .. Picture("A ripe strawberry", """
            .gg.g.gg.
            .........
            ..s.s.s..
            .s.s.s.s.
            ..s.s.s..
            -..s.s..-
            --..s..--
            ---...---
            """, "g=green1 s=nut1"),

        .. Picture("A pineapple grows towards the sun", """
            --g.g.g--
            ---ggg---
            --.....--
            -.y.y.y.-
            -..y.y..-
            -.y.y.y.-
            -..y.y..-
            -.......-
            --.....--
            """, "g=green1 y=yellow1 flow=^ 4"),

        .. Picture("A toadstool with white dots", """
            --.....--
            -..d.d..-
            .d..d..d.
            ...d.d...
            .........
            ---...---
            ---...---
            gg.....gg
            .gg...gg.
            """, "d=nut1 g=green1 through"),

        .. Picture("A cactus with its arms up", """
            ---...---
            .--...--.
            ..-...-..
            ..-...-..
            .........
            -.......-
            ---...---
            ss.....ss
            sss...sss
            """, "s=cookie2 through 4"),

        .. Picture("A tulip between two leaves", """
            .--...--.
            ..-...-..
            .rr.r.rr.
            .rr.r.rr.
            -.......-
            --.....--
            ---...---
            gg.....gg
            -gg...gg-
            """, "r=red1 g=green1 through"),

        .. Picture("A sunflower full of seeds", """
            --.....--
            -.yy.yy.-
            .y.....y.
            .y..k..y.
            ...kkk...
            .y..k..y.
            .y.....y.
            -.yy.yy.-
            --.....--
            """, "y=yellow1 k=acorn"),

        .. Picture("A clover leaf brings luck", """
            -..---..-
            ....-....
            .gg...gg.
            .gg...gg.
            --.....--
            .gg...gg.
            .gg...gg.
            ....-....
            -..---..-
            """, "g=gem1 through"),

        .. Picture("A fir tree in three tiers", """
            ----.----
            ---...---
            --g...g--
            ---...---
            --.....--
            -gg...gg-
            --.....--
            -.......-
            ggg...ggg
            ---ttt---
            """, "g=ice1 t=crate1", "g=nut1 t=crate2"),

        .. Picture("An apple tree, ready to pick", """
            --.....--
            -.r...r.-
            ....r....
            .r.....r.
            ...r.r...
            -.r...r.-
            --.....--
            ---ttt---
            ---ttt---
            """, "r=acorn t=nut2"),

        .. Picture("A carrot pulled by its leaves", """
            .g.g.g.g.
            .ggg.ggg.
            --.....--
            --c.c.c--
            --.....--
            --.c.c.--
            ---...---
            ---.c.---
            ---...---
            ----.----
            """, "g=green1 c=cookie1 4", "g=green1 c=nut1 4"),

        .. Picture("A pumpkin grins in the dark", """
            ----s----
            -.......-
            ..t...t..
            .ttt.ttt.
            .........
            .t.t.t.t.
            .ttttttt.
            -.......-
            --.....--
            """, "s=green1 t=clay 4"),

        .. Picture("A flower bed around a fountain", """
            .........
            .f.f.f.f.
            .........
            .f.---.f.
            ...---...
            .f.---.f.
            .........
            .f.f.f.f.
            .........
            """, "f=red2 through 4"),
    ];
}
