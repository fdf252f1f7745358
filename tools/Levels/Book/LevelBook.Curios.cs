

/*
 * Pictures household things, toys and emblems as boards, using only a drawing and a legend for
 * each, with no page step. A change to a board is therefore made entirely in its own two strings.
 * Legends stand alone, so a letter cannot be carried over from a neighbour: c is clay in the car,
 * crate2 in the guitar and cookie2 in the letter, and y is yellow1 in the pencil but cookie2 in
 * the cup. Reading the property runs the Picture calls again and collects their results in the
 * order written, from seven-row boards up to twelve-row ones.
 */
namespace Levels;

// Things out of a large house, each as large as the board.
internal static partial class LevelBook
{
    /// <summary>
    /// Many drawings carry a count or pattern that an edit must keep. Noughts and crosses is nine
    /// squares of three by three, with the crosses on the falling diagonal. The domino has 2 + 1 +
    /// 2 pearls above its crate bar and 2 + 2 + 2 below, with an entry at either end of the row
    /// under the bar. Where dashes part two playable cells of one column, as in the car, the guitar
    /// or the cup, the legend says through; the tooth and the magnet say it as well. The magnet has
    /// a bare 3 where other legends have 4, and the ace has no number.
    /// </summary>
    private static IEnumerable<LevelDesign> Curios =>
    [
        .. Picture("Noughts and crosses", """
            x.xooo...
            .x.o.o...
            x.xooo...
            ...x.xooo
            ....x.o.o
            ...x.xooo
            ooo...x.x
            o.o....x.
            ooo...x.x
            """, "x=gem1 o=nut1 4"),

        .. Picture("A pair of scales", """
            ....n....
            .nnnnnnn.
            .n..n..n.
            ggg.n.ggg
            ggg.n.ggg
            ....n....
            ....n....
            ..nnnnn..
            .........
            """, "n=crate1 g=gem1 4"),

        .. Picture("A little red car", """
            --.....--
            -.--.--.-
            -.--.--.-
            ccc...ccc
            .........
            ccccccccc
            -nn---nn-
            -nn---nn-
            """, "c=clay n=nut1 through 4"),

        .. Picture("A sharpened pencil", """
            ..ccccc..
            ..yyyyy..
            ..yyyyy..
            ..yyyyy..
            ..yyyyy..
            ..wwwww..
            ...www...
            ....n....
            .........
            """, "c=~clay y=yellow1 w=cookie1 n=~nut2 4"),

        .. Picture("A ladybird with eight dots", """
            --.---.--
            ---...---
            -.......-
            .rrr.rrr.
            .r-r.r-r.
            .rrr.rrr.
            .r-r.r-r.
            .rr...rr.
            -.......-
            --.....--
            """, "r=red1 through 4"),

        .. Picture("A game for the journey, with a cross and four buttons", """
            .........
            .-------.
            .-------.
            .-------.
            .........
            ..c...r..
            .ccc.r.r.
            ..c...r..
            .........
            -..ccc..-
            """, "c=crate2 r=gem1 through 4"),

        .. Picture("A tooth with a hole in it", """
            -iii-iii-
            iiiiiccii
            iiiiiicci
            iiiiiicii
            -iiiiiii-
            -.......-
            -.......-
            -...-...-
            -..---..-
            -.-----.-
            """, "i=ice1 c=~cookie3 4 through"),

        .. Picture("The city by night", """
            ----...--
            ----.y.--
            ..--...--
            .y--.y.-.
            ..--...-.
            .y...y...
            .........
            .y.y.y.y.
            .........
            .y.y.y.y.
            .........
            """, "y=yellow1 4"),

        .. Picture("A letter with a seal", """
            c.......c
            cc.....cc
            .cc...cc.
            ..cc.cc..
            ...cjc...
            .........
            .........
            """, "c=cookie2 j=~gem1 4"),

        .. Picture("The ace of clubs", """
            c........
            ...ccc...
            ...ccc...
            .ccc.ccc.
            .ccccccc.
            .ccc.ccc.
            ....c....
            ...ccc...
            ........c
            """, "c=cookie2"),

        .. Picture("A crescent moon and its star", """
            ..ccccc..
            .cccc....
            cccc...g.
            ccc...ggg
            ccc....g.
            cccc.....
            .cccc...c
            ..cccccc.
            .........
            """, "c=cookie1 g=~yellow1 4"),

        .. Picture("A magnifying glass", """
            --...----
            -.....---
            ..ggg..--
            ..g.g..--
            ..ggg..--
            -......--
            --...nnn-
            -----nnnn
            ------nnn
            """, "g=gem1 n=crate1 4"),

        .. Picture("A present tied with a broad ribbon", """
            -jj---jj-
            -jjj-jjj-
            ---jjj---
            ....j....
            ....j....
            jjjjjjjjj
            ....j....
            ....j....
            ....j....
            """, "j=clay through 4"),

        .. Picture("A traffic light: stop, wait, go", """
            -.......-
            -..rrr..-
            -..rrr..-
            -..yyy..-
            -..yyy..-
            -..ggg..-
            -..ggg..-
            -.......-
            ---...---
            ---...---
            """, "r=red1 y=yellow1 g=green1 4"),

        .. Picture("A guitar", """
            --c...c--
            --c...c--
            ---...---
            ---...---
            ---...---
            -.......-
            ..c---c..
            -.c---c.-
            ..c---c..
            .........
            ..ccccc..
            -.......-
            """, "c=crate2 4 through"),

        .. Picture("A golden cup with two handles", """
            -.......-
            yy.....yy
            y-.....-y
            yy.....yy
            -y.....y-
            --.....--
            ---...---
            ---...---
            --.....--
            --yyyyy--
            """, "y=cookie2 4 through"),

        .. Picture("A magnet", """
            --rr.rr--
            -rre.err-
            rre...err
            r..---..r
            r..---..r
            r..---..r
            ...---...
            iii---iii
            """, "r=red1 i=ice1 e=entry 3 through"),

        .. Picture("The die shows a six", """
            .........
            .nn...nn.
            .nn...nn.
            .........
            .nn...nn.
            .nn...nn.
            .........
            .nn...nn.
            .nn...nn.
            .........
            """, "n=cookie2 4"),

        .. Picture("A knight's shield with a red cross", """
            ....r....
            ....r....
            ....r....
            rrrrrrrrr
            ....r....
            ....r....
            -...r...-
            -...r...-
            --..r..--
            ---.r.---
            ----r----
            """, "r=red1 4"),

        .. Picture("A domino, five and six", """
            --.....--
            -.p...p.-
            -.......-
            -...p...-
            -.......-
            -.p...p.-
            -kkkkkkk-
            -ep...pe-
            -.......-
            -.p...p.-
            -.......-
            --p...p--
            """, "p=pearl k=crate2 e=entry 4"),
    ];
}
