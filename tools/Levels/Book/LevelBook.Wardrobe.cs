namespace Levels;

// Clothes, games and presents.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Wardrobe =>
    [
        .. Picture("A shirt with two stripes", """
            -...-...-
            .........
            .........
            ..sssss..
            --.....--
            --ttttt--
            --.....--
            --.....--
            """, "s=cookie1 t=ice1", "s=red1 t=blue1", "s=gem1 t=nut2"),

        .. Picture("Trousers with patched knees", """
            .........
            .........
            .........
            ....-....
            .pp.-.qq.
            .pp.-.qq.
            ....-....
            bbbb-bbbb
            """, "p=crate1 q=cookie1 b=ice1", "p=red1 q=yellow1 b=blue1", "p=nut1 q=egg b=clay"),

        .. Picture("A mitten with a fluffy cuff", """
            ---......
            ---......
            ..-......
            ..-.rr.rr
            ....rrrrr
            .....rrr.
            -.....r..
            ---nnnnnn
            ---nnnnnn
            """, "r=cookie1 n=ice1", "r=red1 n=nut1", "r=gem1 n=clay"),

        .. Picture("A sock with a red heel and a red toe", """
            .....----
            s.s.s----
            .....----
            .....----
            .........
            rr.....rr
            rr.....rr
            -r....rr-
            """, "s=crate1 r=red1 4", "s=nut1 r=red1 4", "s=ice1 r=cookie1 4"),

        .. Picture("A bow tie with dots", """
            ...---...
            .d..-..d.
            ....c....
            .d.ccc.d.
            ....c....
            .d..-..d.
            ...---...
            """, "d=cookie1 c=crate1", "d=nut1 c=red1", "d=pearl c=gem1 4"),

        .. Picture("A top hat with a ribbon", """
            --.....--
            --.....--
            --.....--
            --.....--
            --rrrrr--
            --rrrrr--
            .........
            ccc...ccc
            """, "r=red1 c=crate1 4", "r=cookie1 c=crate1 4", "r=gem1 c=nut2 4"),

        .. Picture("The ace of hearts", """
            r......
            .......
            .rr.rr.
            .rrrrr.
            ..rrr..
            ...r...
            .......
            ......r
            """, "r=red1", "r=gem1", "r=cookie1"),

        .. Picture("The ace of spades", """
            c......
            ...c...
            ..ccc..
            .ccccc.
            .cc.cc.
            ...c...
            .......
            ......c
            """, "c=crate1", "c=nut2"),

        .. Picture("The ace of diamonds", """
            r......
            ...r...
            ..rrr..
            .rr.rr.
            ..rrr..
            ...r...
            .......
            ......r
            """, "r=red1 4", "r=cookie2 4", "r=jam 4"),

        .. Picture("The ace of clubs", """
            c......
            ..ccc..
            ...c...
            .c.c.c.
            .ccccc.
            .c.c.c.
            .......
            ......c
            """, "c=crate1", "c=acorn"),

        .. Picture("One piece of a jigsaw", """
            --...----
            --...----
            bb...bb--
            b.....b--
            .........
            .........
            b.....b--
            bb---bb--
            bb---bb--
            """, "b=crate1", "b=blue1", "b=clay"),

        .. Picture("A domino: six and four", """
            ....-....
            c..c-c..c
            ....-....
            c..c.....
            ....-....
            c..c-c..c
            ....-....
            """, "c=cookie2", "c=nut2", "c=egg"),

        .. Picture("A rook from the chessboard", """
            ..-...-..
            .........
            -.......-
            --.....--
            --.....--
            --.....--
            -.......-
            .ccccccc.
            ccccccccc
            """, "c=cookie1", "c=crate1", "c=clay 4"),

        .. Picture("A parcel with a ribbon and a bow", """
            ...---...
            .rr.-.rr.
            .rr...rr.
            -.......-
            -aa.r.aa-
            -aa.r.aa-
            -.......-
            -aa.r.aa-
            -aa.r.aa-
            """, "r=red1 a=crate1", "r=cookie1 a=ice1", "r=yellow1 a=nut1"),

        .. Picture("A cake with one candle", """
            ----f----
            ----.----
            -.......-
            .........
            .nnnnnnn.
            .........
            .ccccccc.
            .........
            ppppppppp
            """, "f=yellow1 n=nut1 c=cookie1 p=~crate1 4"),

        .. Picture("A cake with two candles", """
            --f---f--
            --.---.--
            -.......-
            .........
            .nnn.nnn.
            .........
            .ccccccc.
            .........
            .ppppppp.
            """, "f=yellow1 n=nut1 c=gem1 p=~crate1 4"),

        .. Picture("A cake with four candles", """
            -f.f-f.f-
            -.-.-.-.-
            .........
            .........
            .nnn.nnn.
            .........
            .ccccccc.
            .ccc.ccc.
            .........
            """, "f=egg n=nut1 c=gem1 4"),

        .. Picture("X marks the treasure", """
            ...---...
            .c..-..c.
            -.......-
            --.ttt.--
            --.ttt.--
            --.ttt.--
            -.......-
            .c..-..c.
            ...---...
            """, "t=cookie2 c=crate1", "t=yellow1 c=crate1 4", "t=pearl c=nut1"),

        .. Picture("A heart within a heart", """
            -..---..-
            ....-....
            .........
            .hh...hh.
            ..hh.hh..
            -..hhh..-
            --..h..--
            ---...---
            ----.----
            """, "h=cookie2", "h=red1 4", "h=gem2"),

        .. Picture("A big star", """
            ----.----
            ---...---
            ...yyy...
            ..yyyyy..
            -..yyy..-
            --.....--
            -..y.y..-
            -.y.-.y.-
            ..-----..
            """, "y=cookie1 4", "y=yellow1 4", "y=ice1 4"),

        .. Picture("The pharmacy's green cross", """
            ---...---
            ---...---
            ---...---
            g.......g
            g.......g
            g.......g
            ---...---
            ---ggg---
            ---ggg---
            """, "g=green1 4", "g=green2 4", "g=clay 4"),

        .. Picture("An exclamation mark", """
            --.....--
            --.....--
            --.....--
            --.....--
            --.....--
            ---...---
            ---------
            --.....--
            --ccccc--
            --ccccc--
            """, "c=cookie1 through", "c=red1 through", "c=shell through"),

        .. Picture("A medal on its ribbon", """
            r.......r
            rr.....rr
            -rr...rr-
            --.....--
            ---...---
            --.....--
            -..yyy..-
            -..yyy..-
            -..yyy..-
            --.....--
            """, "r=red1 y=yellow1", "r=crate1 y=cookie1", "r=gem1 y=egg"),

        .. Picture("A crown with three jewels and a golden band", """
            .---.---.
            ..-...-..
            .........
            .........
            .r..b..g.
            .........
            yyyy.yyyy
            """, "r=red2 b=blue2 g=green2 y=yellow1 4", "r=cookie3 b=cookie3 g=cookie3 y=crate1 4"),

        .. Picture("A knight's shield", """
            .........
            .........
            .rr...bb.
            .rr...bb.
            ....n....
            -bb...rr-
            -bb...rr-
            --.....--
            ---...---
            """, "r=red1 b=blue1 n=nut1", "r=cookie1 b=crate1 n=ice1", "r=gem1 b=clay n=egg"),

        .. Picture("Piano keys", """
            .........
            .........
            .........
            ncncnncnc
            ncncnncnc
            nnnnnnnnn
            .........
            """, "n=nut1 c=crate1", "n=egg c=kennel1"),
    ];
}
