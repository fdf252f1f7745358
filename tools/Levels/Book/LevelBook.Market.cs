namespace Levels;

// A flea market: stamps, films, machines and beasts, each in its own outline.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Market =>
    [
        .. Picture("A stamp with a heart on it", """
            .-.-.-.-.
            .........
            -.rr.rr.-
            ..rrrrr..
            -..rrr..-
            ....r....
            -.......-
            .........
            .-.-.-.-.
            """, "r=cookie1", "r=red1 4", "r=gem2"),

        .. Picture("Two pictures on a strip of film", """
            .........
            .-.ccc.-.
            ...c.c...
            .-.ccc.-.
            .........
            .-.kkk.-.
            ...k.k...
            .-.kkk.-.
            .........
            """, "c=cookie1 k=crate2", "c=red1 k=blue1 4", "c=gem1 k=nut1"),

        .. Picture("A thermometer on a hot day", """
            ---...---
            --.....--
            --.....--
            --..r..--
            --..r..--
            --..r..--
            -..rrr..-
            -.rrrrr.-
            -..rrr..-
            --.....--
            """, "r=red1 4", "r=cookie2 4", "r=jam"),

        .. Picture("A battery, nearly full", """
            ---...---
            -.......-
            -.ggggg.-
            -.......-
            -.ggggg.-
            -.......-
            -.ggg...-
            -.......-
            """, "g=green1 4", "g=cookie2", "g=clay"),

        .. Picture("A microphone on its stand", """
            --.....--
            -.c.c.c.-
            -..c.c..-
            -.c.c.c.-
            --.....--
            ---...---
            ---...---
            ---...---
            --kkkkk--
            """, "c=cookie1 k=crate2", "c=nut1 k=crate2", "c=pearl k=nut2"),

        .. Picture("A tennis racket", """
            --.....--
            -..-.-..-
            y.......y
            y..-.-..y
            y.......y
            -..-.-..-
            --.....--
            ---...---
            ---ccc---
            ---ccc---
            """, "y=cookie1 c=crate1 through", "y=yellow1 c=crate1 through 4", "y=nut1 c=acorn through"),

        .. Picture("A dinosaur with a long neck", """
            .e..-----
            .....----
            --...----
            --...---.
            --......g
            -..gggggg
            -..ggggg-
            -..-.-..-
            -..-.-..-
            """, "e=crate1 g=cookie1", "e=nut1 g=green1 4", "e=egg g=clay"),

        .. Picture("A crocodile opens its mouth", """
            .........
            ggg...e..
            .........
            w.w.w....
            -----....
            w.w.w....
            .........
            ggg......
            .........
            """, "w=nut1 g=green1 e=nut2 through 4", "w=ice1 g=cookie1 e=crate1 through", "w=egg g=clay e=gem1 through"),

        .. Picture("Chips in a red box", """
            -y.y.y.y-
            -y.y.y.y-
            .........
            r.......r
            r.......r
            -r.....r-
            -rrr.rrr-
            --.....--
            """, "y=yellow1 r=red1 4", "y=cookie1 r=crate1", "y=clay r=jam"),

        .. Picture("A treasure chest with a golden lock", """
            --.....--
            -.......-
            .........
            cccc.cccc
            ...yyy...
            c...y...c
            c.......c
            cccc.cccc
            """, "c=crate1 y=cookie2", "c=crate1 y=yellow1", "c=nut2 y=gem1"),

        .. Picture("A traffic cone in red and white", """
            ----.----
            ---...---
            ---r.r---
            --.....--
            --nn.nn--
            -.......-
            -rrr.rrr-
            .........
            cccc.cccc
            """, "r=red1 n=nut1 c=crate1 4", "r=cookie1 n=ice1 c=crate1", "r=gem1 n=egg c=nut2"),

        .. Picture("A little monster with three eyes", """
            .--...--.
            ..-...-..
            .........
            ..e.e.e..
            .........
            .w.w.w.w.
            ..w.w.w..
            .........
            ..-...-..
            """, "e=crate1 w=ice1", "e=purple1 w=nut1", "e=gem1 w=egg"),

        .. Picture("A spider with long legs", """
            .-.---.-.
            .-.e.e.-.
            ...ccc...
            -..ccc..-
            ...ccc...
            .-.....-.
            .-.---.-.
            """, "e=cookie1 c=crate1", "e=red1 c=nut2 4", "e=nut1 c=acorn 4"),

        .. Picture("A basketball hoop and its net", """
            .........
            .rrr.rrr.
            .r.....r.
            .rrr.rrr.
            ---...---
            --n.n.n--
            --.n.n.--
            ---n.n---
            """, "r=cookie1 n=ice1", "r=red1 n=nut1 4", "r=clay n=gem1"),

        .. Picture("A snail and its house", """
            --...--.-
            -.....-.-
            -.sss..--
            ..s.s....
            ..sss....
            .........
            cccc.cccc
            """, "s=cookie1 c=crate1 through", "s=red1 c=green1 through 4", "s=shell c=ice1 through"),

        .. Picture("A submarine with four portholes", """
            ---..----
            ---..----
            --.....--
            -.......-
            ..ww.ww.c
            ..ww.ww.c
            -.......-
            --.....--
            """, "w=cookie1 c=crate1 4", "w=yellow1 c=crate1 4", "w=pearl c=nut1"),

        .. Picture("An anchor with two flukes", """
            ---...---
            ---.-.---
            --.....--
            ---...---
            c--...--c
            cc-...-cc
            .cc...cc.
            -.ccccc.-
            --.....--
            """, "c=cookie1 4", "c=blue1 4", "c=crate2"),

        .. Picture("A shopping trolley", """
            ..-------
            -........
            -.c.c.c.c
            -..c.c.c.
            -.c.c.c.c
            --.......
            --.......
            --oo---oo
            """, "c=cookie1 o=crate1", "c=nut1 o=acorn"),
    ];
}
