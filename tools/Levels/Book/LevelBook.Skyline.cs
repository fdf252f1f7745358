namespace Levels;

// Houses and towers, what drives, sails and flies, and the sky above.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Skyline =>
    [
        .. Picture("A house with light in its windows", """
            ----.--..
            ---...-..
            --.....c.
            -.......-
            .........
            -.ww.ww.-
            -.ww.ww.-
            -...d...-
            -...d...-
            """, "w=ice1 d=crate1 c=crate1", "w=yellow1 d=crate1 c=crate1 4", "w=yellow1 d=nut2 c=acorn 4"),

        .. Picture("A lighthouse in red and white", """
            --.....--
            --.yyy.--
            --.....--
            --.rrr.--
            --.nnn.--
            --.rrr.--
            --.....--
            -.......-
            bb.....bb
            bbb...bbb
            """, "y=yellow1 r=red1 n=nut1 b=~blue1 through"),

        .. Picture("A pagoda with three roofs", """
            ----.----
            --r...r--
            ---...---
            -rr...rr-
            --.....--
            rr.....rr
            -.......-
            -..ddd..-
            -..ddd..-
            """, "r=red1 d=crate1 through", "r=cookie1 d=crate1 through", "r=gem1 d=nut2 through"),

        .. Picture("An igloo and its entrance", """
            --.....--
            -.n.n.n.-
            .........
            .n.n.n.n.
            .........
            n.n---n.n
            ...---...
            n.n---n.n
            """, "n=ice1 4", "n=nut1", "n=clay 4"),

        .. Picture("A tent with its door open", """
            ----.----
            ---...---
            ---...---
            --.....--
            --r...r--
            -.r.-.r.-
            -r..-..r-
            .r.---.r.
            .r.---.r.
            """, "r=red1 4", "r=cookie1 4", "r=gem1 4"),

        .. Picture("A castle with an open gate", """
            .-.-.-.-.
            .........
            .ww...ww.
            .ww...ww.
            .........
            cc.....cc
            cc.---.cc
            c..---..c
            c..---..c
            """, "w=ice1 c=crate1", "w=cookie1 c=crate1", "w=yellow1 c=clay"),

        .. Picture("A clock tower over the roofs", """
            ----.----
            ---...---
            --.nnn.--
            --.n.n.--
            --.nnn.--
            --.....--
            --.....--
            .........
            rrr...rrr
            rrr...rrr
            """, "n=cookie1 r=crate1 through 4", "n=nut1 r=red1 through 4", "n=yellow1 r=gem1 through 4"),

        .. Picture("A volcano pours out its lava", """
            --..-..--
            --..r..--
            -..rrr..-
            -..r.r..-
            ..rr.rr..
            ..r...r..
            c...r...c
            ccc...ccc
            """, "r=red1 c=crate1 4", "r=jam c=crate1 4", "r=cookie1 c=crate1 4"),

        .. Picture("Two mountains with snow on top", """
            --n----n-
            -nnn--nnn
            -nnn..nnn
            ..n....n.
            .........
            .........
            .........
            """, "n=ice1 flow=^ 4", "n=nut1 flow=^ 4", "n=clay flow=^ 4"),

        .. Picture("A viaduct on three pillars", """
            .........
            .........
            ccccc.ccc
            .........
            ..--.--..
            ..--.--..
            c.--.--.c
            c.--.--.c
            """, "c=crate1", "c=nut1", "c=gem1"),

        .. Picture("A car from the side", """
            --.....--
            -.ww.ww.-
            -.ww.ww.-
            .........
            .........
            rr.rrr.rr
            -oo---oo-
            -oo---oo-
            """, "w=ice1 r=cookie1 o=crate1 4", "w=blue1 r=red1 o=nut1 4", "w=gem1 r=yellow1 o=acorn 4"),

        .. Picture("A double-decker bus", """
            .........
            .w.w.w.w.
            .........
            rrrr.rrrr
            .w.w.w.w.
            .........
            .oo---oo.
            -oo---oo-
            """, "w=ice1 r=crate1 o=cookie1", "w=blue1 r=red1 o=nut1"),

        .. Picture("A rocket, ready for take-off", """
            ----.----
            ---...---
            ---...---
            --.www.--
            --.www.--
            --.....--
            -.......-
            b.......b
            bb.---.bb
            b-fffff-b
            """, "w=ice1 b=crate1 f=cookie1 through 4", "w=blue1 b=crate1 f=red1 through 4", "w=gem1 b=nut1 f=yellow1 through 4"),

        .. Picture("An aeroplane from above", """
            ----.----
            ---...---
            ---...---
            .........
            .rr...rr.
            .rr...rr.
            ---...---
            ---...---
            --..t..--
            --.ttt.--
            """, "r=cookie1 t=crate1 4", "r=red1 t=blue1 4", "r=pearl t=gem1 4"),

        .. Picture("A hot-air balloon with its basket", """
            --.....--
            -.......-
            .rr.y.rr.
            .rr.y.rr.
            .rr.y.rr.
            -.......-
            --.....--
            --.---.--
            ---ccc---
            ---ccc---
            """, "r=red1 y=yellow1 c=crate1 through", "r=ice1 y=cookie1 c=crate1 through", "r=gem1 y=acorn c=nut1 through"),

        .. Picture("A sailing boat with two sails", """
            ----m----
            ---.m.---
            --..m..--
            -...m...-
            ....m....
            ---.m.---
            h.......h
            hh.....hh
            -hhhhhhh-
            """, "m=crate1 h=cookie1 through 4", "m=acorn h=red1 through 4", "m=nut1 h=gem1 through 4"),

        .. Picture("A moon and the star beside it", """
            --.......
            -.....---
            ....-----
            y...-----
            y..--.y..
            yy.--yyy.
            y..--.y..
            y...-----
            ....-----
            -.....---
            --.......
            """, "y=yellow1 through 4", "y=cookie1 through 4"),

        .. Picture("The sun behind a cloud", """
            ---...---
            -yyy.yyy-
            yyy...yyy
            yy.....yy
            .........
            nn.....nn
            nnn.n.nnn
            -.......-
            """, "y=yellow1 n=nut1 flow=^", "y=cookie1 n=ice1 flow=^"),

        .. Picture("A rainbow over a hollow", """
            --.....--
            -.......-
            ..rrrrr..
            .rr.y.rr.
            .r.yyy.r.
            .r.y-y.r.
            .r.---.r.
            ...---...
            """, "r=red1 y=yellow1 4", "r=cookie1 y=ice1 4", "r=gem1 y=blue1 4"),

        .. Picture("A flash of lightning", """
            ----.....
            ---.....-
            --..yy.--
            -..yy...-
            ...yyyy..
            ....yy..-
            ---yy..--
            --.y..---
            -....----
            """, "y=yellow1", "y=cookie1", "y=egg"),

        .. Picture("A snowman with a hat", """
            ---hhh---
            -.......-
            --.....--
            --.e.e.--
            --..n..--
            -.......-
            .........
            .ii.b.ii.
            .ii.b.ii.
            -.......-
            """, "h=crate1 e=cookie1 n=cookie1 i=ice1 b=crate1", "h=nut2 e=acorn n=red1 i=nut1 b=acorn"),

        .. Picture("A snow crystal with six arms", """
            .-..-..-.
            .i..i..i.
            -.i.i.i.-
            ...iii...
            -iiiiiii-
            ...iii...
            -.i.i.i.-
            .i..i..i.
            .-..-..-.
            """, "i=ice1 4", "i=nut1 4", "i=gem1 4"),
    ];
}
