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
            """, "r=red1 a=nut2 s=crate1", "r=green1 a=acorn s=crate1"),

        .. Picture("A pear with a leaf", """
            ----s----
            ---...---
            ---...---
            --.....--
            --.....--
            -g.....g-
            gg.a.a.gg
            gg.....gg
            -gg...gg-
            """, "g=yellow1 a=acorn s=crate1", "g=green1 a=nut2 s=crate1"),

        .. Picture("A slice of melon with its pips", """
            .........
            .........
            ..s.s.s..
            g..s.s..g
            gg.....gg
            -gg...gg-
            --ggggg--
            """, "g=green1 s=acorn 4", "g=green1 s=shell 4"),

        .. Picture("A ripe strawberry", """
            .gg.g.gg.
            .........
            ..s.s.s..
            .s.s.s.s.
            ..s.s.s..
            -..s.s..-
            --..s..--
            ---...---
            """, "g=green1 s=nut1", "g=green1 s=egg"),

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
            """, "g=green1 y=yellow1 flow=^ 4", "g=green1 y=gem1 flow=^ 4"),

        .. Picture("Grapes under a vine leaf", """
            ---.g.---
            ..ggggg..
            .........
            .p.p.p.p.
            ..p.p.p..
            -..p.p..-
            --..p..--
            ---...---
            """, "g=green1 p=purple1"),

        .. Picture("A cob of corn in its leaves", """
            ---...---
            --.....--
            --.yyy.--
            g..yyy..g
            g..yyy..g
            gg.....gg
            -gg...gg-
            ---ggg---
            """, "g=green1 y=yellow1 colours=1234"),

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
            """, "d=nut1 g=green1 through", "d=ice1 g=crate1 through", "d=egg g=ivy1 through"),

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
            """, "s=yellow1 through 4", "s=cookie1 through"),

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
            """, "r=red1 g=green1 through", "r=yellow1 g=green1 through"),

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
            """, "y=yellow1 k=acorn", "y=yellow1 k=nut2"),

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
            """, "g=green1 through 4", "g=ice1 through", "g=gem1 through"),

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
            """, "g=green1 t=crate1", "g=ice1 t=crate1", "g=nut1 t=crate2"),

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
            """, "r=red1 t=crate1", "r=cookie1 t=crate1", "r=acorn t=nut2"),

        .. Picture("A palm on its island", """
            ...---...
            ....-....
            ll.....ll
            l--...--l
            ---.n.---
            ---...---
            ---...---
            -.......-
            sssssssss
            """, "l=green1 n=nut2 s=yellow1 through 4"),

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
            """, "g=green1 c=cookie1 4", "g=green1 c=yellow1 4", "g=green1 c=nut1 4"),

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
            """, "s=green1 t=yellow1 4", "s=crate1 t=cookie1", "s=green1 t=clay 4"),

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
            """, "f=red2 through 4", "f=flower through 4"),

        .. Picture("A beetroot, half in the ground", """
            ..g.g.g..
            ..ggggg..
            .........
            cc.....cc
            cc.rrr.cc
            cc.rrr.cc
            cc..r..cc
            c.......c
            """, "g=green1 r=red1 c=crate1 4"),
    ];
}
