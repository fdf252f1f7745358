namespace Levels;

// Whoever looks out of the board: its outline is a head, or the whole animal.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Faces =>
    [
        .. Picture("A cat with green eyes", """
            .-------.
            ..-----..
            .........
            .gg...gg.
            .gg...gg.
            .........
            ww.nnn.ww
            -...n...-
            --.....--
            """, "g=green1 n=red1 w=crate1", "g=gem1 n=acorn w=nut1", "g=cookie1 n=ice1 w=crate1"),

        .. Picture("A rabbit, all ears and teeth", """
            -g.---.g-
            -g.---.g-
            -g.---.g-
            -.......-
            .........
            ..e...e..
            .........
            -..ttt..-
            --.ttt.--
            """, "g=red1 e=crate1 t=nut1", "g=gem1 e=acorn t=egg", "g=cookie1 e=crate1 t=ice1"),

        .. Picture("An owl with ringed eyes", """
            ..-----..
            .........
            ooo...ooo
            o.o...o.o
            ooo...ooo
            ....b....
            -...b...-
            -.......-
            --.....--
            """, "o=cookie1 b=crate1", "o=yellow1 b=crate1", "o=nut1 b=acorn"),

        .. Picture("A mouse with very large ears", """
            ...---...
            ggg---ggg
            ggg---ggg
            .........
            -..e.e..-
            -.......-
            --..n..--
            ---...---
            """, "g=cookie1 e=crate1 n=crate1 4", "g=gem1 e=nut2 n=acorn 4", "g=red1 e=nut1 n=crate1 4"),

        .. Picture("A bear cub with a pale muzzle", """
            ...---...
            .b.---.b.
            .........
            .........
            ..e...e..
            ...mmm...
            ...mnm...
            -..mmm..-
            --.....--
            """, "b=cookie1 e=crate1 m=nut1 n=crate1", "b=acorn e=nut2 m=clay n=gem1"),

        .. Picture("A panda chews on bamboo", """
            cc.---.cc
            c.......c
            .cc...cc.
            .cc...cc.
            ....n....
            -.......-
            gggg.gggg
            --.....--
            """, "c=crate1 n=nut1 g=green1 4", "c=nut2 n=egg g=green1 4"),

        .. Picture("A pig and its snout", """
            ..-----..
            .........
            ..e...e..
            .........
            ..ppppp..
            ..p.p.p..
            ..ppppp..
            -.......-
            --.....--
            """, "p=red1 e=crate1 4", "p=gem1 e=nut2"),

        .. Picture("A frog with a broad smile", """
            ...---...
            .e.---.e.
            .........
            .........
            g.......g
            gg.....gg
            -ggggggg-
            --.....--
            """, "e=nut1 g=green1 4", "e=cookie2 g=crate1 4"),

        .. Picture("An elephant with white tusks", """
            -.......-
            g.......g
            g.e...e.g
            g.......g
            g.w...w.g
            --w...w--
            --w...w--
            ---...---
            ---ttt---
            """, "g=red1 e=crate1 w=nut1 t=crate1 4", "g=gem1 e=nut2 w=egg t=clay 4", "g=cookie1 e=crate1 w=ice1 t=crate1 4"),

        .. Picture("A penguin in tails", """
            ---...---
            --.e.e.--
            --..b..--
            -.......-
            c..www..c
            c..www..c
            c..www..c
            -.......-
            --bb.bb--
            """, "e=nut1 b=yellow1 c=crate1 w=nut1", "e=egg b=yellow1 c=nut2 w=clay"),

        .. Picture("A chick looks out of its egg", """
            ---...---
            --.....--
            --.e.e.--
            -...b...-
            .........
            w.w.w.w.w
            wwwwwwwww
            -wwwwwww-
            """, "e=crate1 b=red1 w=nut1 4", "e=nut2 b=yellow1 w=egg 4", "e=crate1 b=crate1 w=ice1 4"),

        .. Picture("A goldfish with bright scales", """
            --....--.
            -..s.s.-.
            ...s.s...
            .e..s.s..
            ...s.s...
            -..s.s.-.
            --....--.
            """, "s=yellow1 e=nut1 4", "s=cookie1 e=ice1", "s=pearl e=gem1 4"),

        .. Picture("A rubber duck on the water", """
            --...----
            -.e..----
            rr...---.
            -....--..
            -........
            .........
            -.......-
            bbbb.bbbb
            .bbbbbbb.
            """, "e=crate1 r=red1 b=blue1 through", "e=crate1 r=cookie1 b=ice1 through"),

        .. Picture("A jellyfish with three arms", """
            --.....--
            -.......-
            ..e...e..
            .........
            p.......p
            pp.ppp.pp
            p.-.p.-.p
            ..-...-..
            ..-...-..
            """, "e=nut1 p=purple1", "e=egg p=gem1", "e=crate1 p=ice1"),

        .. Picture("A butterfly in red and yellow", """
            ...---...
            .aa-.-aa.
            .aa.b.aa.
            .aa.b.aa.
            ....b....
            -...b...-
            .cc.b.cc.
            .cc.-.cc.
            ...---...
            """, "a=red1 b=crate1 c=yellow1 4", "a=cookie1 b=crate1 c=ice1 4", "a=gem1 b=acorn c=pearl 4"),

        .. Picture("A ghost with round eyes", """
            --.....--
            -.......-
            ..ee.ee..
            ..ee.ee..
            .........
            .bb.b.bb.
            .bbbbbbb.
            .........
            .-..-..-.
            """, "e=crate1 b=nut1", "e=crate1 b=ice1", "e=purple1 b=clay"),

        .. Picture("A broad smile", """
            --.....--
            -.......-
            ..c...c..
            ..c...c..
            .........
            .r.....r.
            .rr...rr.
            -.rrrrr.-
            --.....--
            """, "c=crate1 r=red1", "c=crate1 r=cookie1", "c=nut2 r=gem2"),

        .. Picture("Somebody winks", """
            --.....--
            -.......-
            ..c......
            ..c..ccc.
            .........
            ......rr.
            .rrrrrr..
            -.rrrr..-
            --.....--
            """, "c=crate1 r=red1", "c=nut2 r=yellow1"),

        .. Picture("A dog with hanging ears", """
            --.....--
            ee.....ee
            ee.o.o.ee
            ee.....ee
            ee..n..ee
            e..nnn..e
            --.....--
            --..t..--
            ---.t.---
            """, "e=cookie1 o=crate1 n=crate1 t=ice1", "e=crate1 o=nut1 n=nut2 t=red1", "e=barrel1 o=pearl n=acorn t=gem1"),

        .. Picture("A bull with white horns", """
            w.-----.w
            ww.---.ww
            .w.....w.
            ..e...e..
            --.....--
            --.....--
            -.nnnnn.-
            -.n.n.n.-
            --.....--
            """, "w=nut1 e=crate1 n=red1", "w=egg e=acorn n=gem1", "w=ice1 e=crate1 n=cookie1"),

        .. Picture("A turtle seen from above", """
            ---...---
            ..-...-..
            ...s.s...
            -.s.s.s.-
            -..s.s..-
            -.s.s.s.-
            ...s.s...
            ..-...-..
            ---...---
            """, "s=green1 4", "s=shell 4", "s=cookie1"),
    ];
}
