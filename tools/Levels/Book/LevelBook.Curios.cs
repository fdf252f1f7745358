namespace Levels;

// Things out of a large house, each as large as the board.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Curios =>
    [
        .. Picture("A camera with a round lens", """
            --...----
            ccc...ccc
            .........
            ...ggg...
            ..g...g..
            ..g.b.g..
            ..g...g..
            ...ggg...
            ccccccccc
            """, "c=crate1 g=gem1 b=~nut2 4"),

        .. Picture("A letter with a seal", """
            c.......c
            cc.....cc
            .cc...cc.
            ..cc.cc..
            ...cjc...
            .........
            .........
            """, "c=cookie2 j=~gem1 4"),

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

        .. Picture("A robot with an aerial", """
            ----a----
            ----.----
            -.......-
            -gg...gg-
            agg...gga
            a.......a
            -.......-
            -.nnnnn.-
            -.......-
            """, "a=~crate1 g=gem1 n=nut1"),

        .. Picture("A cut diamond", """
            -.......-
            .........
            .ggggggg.
            ggg.g.ggg
            .ggggggg.
            -.ggggg.-
            --.ggg.--
            ---.g.---
            ----.----
            """, "g=gem1 4"),

        .. Picture("A heart with a crack", """
            -...-...-
            .gg.-.gg.
            .gg-.ggg.
            .ggg-.gg.
            ....-....
            -..-....-
            --.....--
            ---...---
            ----.----
            """, "g=clay through 4"),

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

        .. Picture("A die shows five", """
            -......-
            .nn..nn.
            .nn..nn.
            ...nn...
            ...nn...
            .nn..nn.
            .nn..nn.
            -......-
            """, "n=nut2 4"),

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

        .. Picture("A steam engine on its wheels", """
            ccccc-.--
            c---c-.--
            c---c....
            .........
            .........
            ccccccccc
            .........
            nnn-.-nnn
            """, "c=clay n=~nut1 through 4"),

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

        .. Picture("A house as children draw it", """
            ----c----
            ---ccc---
            --cc.cc--
            -cc...cc-
            cc.....cc
            -.......-
            -.--.--.-
            -.--.--.-
            -.......-
            -.......-
            """, "c=clay through 4"),

        .. Picture("A thunderbolt out of a cloud", """
            --.....--
            -.......-
            .........
            iiiiiiiii
            ---yyyy--
            --yyyy---
            -yyyyyy--
            ---yyy---
            --yyy----
            """, "i=ice1 y=cookie2 4"),

        .. Picture("A cube of many colours", """
            rr.yy.gg
            rr.yy.gg
            ........
            bb.rr.yy
            bb.rr.yy
            ........
            gg.bb.rr
            gg.bb.rr
            """, "r=red1 y=yellow1 g=green1 b=blue1 4"),

        .. Picture("A tower of coloured rings", """
            ....n....
            ...bbb...
            ...bbb...
            ..yyyyy..
            ..yyyyy..
            .ggggggg.
            .ggggggg.
            .........
            .........
            """, "n=~nut1 b=blue1 y=yellow1 g=green1 4"),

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

        .. Picture("A magnet with white poles", """
            .ww...ww.
            .rr...bb.
            .rr...bb.
            .rr...bb.
            .rr...bb.
            .rrr.bbb.
            ..rr.bb..
            .........
            .........
            """, "w=~nut1 r=red1 b=blue1 4"),

        .. Picture("A bell with two bands", """
            ----.----
            --.....--
            --.....--
            -.yyyyy.-
            -.......-
            -.......-
            .yyyyyyy.
            .........
            .........
            ---nnn---
            """, "y=cookie2 n=~nut1 4"),

        .. Picture("A cup for the winner", """
            .........
            .-..c..-.
            .-.ccc.-.
            ...ccc...
            --..c..--
            --.....--
            ---...---
            ---...---
            --ggggg--
            """, "c=yellow1 g=gem1 through 4"),

        .. Picture("A burning candle", """
            ....f....
            ...fff...
            ...fff...
            ....n....
            ...ccc...
            ...ccc...
            ...ccc...
            ...ccc...
            hhhhhhhhh
            .hhhhhhh.
            .........
            """, "f=~yellow1 n=~nut2 c=clay h=~crate1 4"),

        .. Picture("A table lamp", """
            ...ccc...
            ..ccccc..
            .ccccccc.
            ccccccccc
            ....n....
            ....n....
            ....n....
            ..nnnnn..
            .........
            """, "c=clay n=~crate1 4"),

        .. Picture("An anchor as heavy as the ship", """
            ...ggg...
            ...g-g...
            ...ggg...
            .ggggggg.
            ....g....
            g...g...g
            gg..g..gg
            .ggggggg.
            ...ggg...
            .........
            """, "g=gem1 through 4"),

        .. Picture("Two notes under one beam", """
            ..ccccccc
            ..ccccccc
            ..c.....c
            ..c.....c
            ..c.....c
            ccc...ccc
            ccc...ccc
            .........
            """, "c=nut1 4"),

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
            """, "c=clay g=yellow1 4"),

        .. Picture("An acorn with a scaly cap", """
            ----n----
            --n.n.n--
            -n.n.n.n-
            n.n.n.n.n
            .........
            -.......-
            -.......-
            --.....--
            ---...---
            ----.----
            """, "n=cookie2 4"),

        .. Picture("A snow crystal", """
            g...g...g
            .g..g..g.
            ..g.g.g..
            ...ggg...
            gggg.gggg
            ...ggg...
            ..g.g.g..
            .g..g..g.
            g...g...g
            """, "g=gem1"),

        .. Picture("A coat of arms", """
            ccccg....
            ccccg....
            ccccg....
            ggggggggg
            ....gdddd
            -...gddd-
            --..gdd--
            ---.gd---
            ----g----
            """, "c=red1 d=blue1 g=~crate1 4"),

        .. Picture("A bow tie", """
            .........
            cc.....cc
            cccc.cccc
            ccccgcccc
            cccc.cccc
            cc.....cc
            .........
            """, "c=clay g=~gem1 4"),

        .. Picture("A volcano spits fire", """
            ---f.f---
            ---.f.---
            --..f..--
            --g.f.g--
            -g..f..g-
            -gg.f.gg-
            gg..f..gg
            gg.....gg
            ggg...ggg
            """, "f=clay g=gem2 4"),

        .. Picture("A lighthouse in stripes", """
            --.lll.--
            --.lll.--
            --.lll.--
            --.....--
            --.rrr.--
            --.....--
            -.rrrrr.-
            -.......-
            .rrrrrrr.
            .........
            .........
            """, "l=lamps r=red1 4"),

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

        .. Picture("A wizard's hat", """
            ----.----
            ---...---
            ---.g.---
            --.....--
            --g...g--
            -.......-
            -...g...-
            -.......-
            ccccccccc
            .........
            """, "g=yellow1 c=clay 4"),

        .. Picture("A battery, charged in three steps", """
            ---...---
            .........
            .ggggggg.
            .........
            .yyyyyyy.
            .........
            .rrrrrrr.
            .........
            """, "g=green1 y=yellow1 r=red1 4"),

        .. Picture("A thermometer that shows a fever", """
            --.....--
            --..r..--
            --..r..--
            --..r..--
            --..r..--
            -..rrr..-
            ..rrrrr..
            ..rrrrr..
            -..rrr..-
            --.....--
            """, "r=red1 4"),

        .. Picture("A pot with its lid on", """
            ----c----
            --.....--
            -ccccccc-
            .........
            c.......c
            c.......c
            -.......-
            -nnnnnnn-
            """, "c=~crate1 n=red1 4"),

        .. Picture("A basket with a handle", """
            --.....--
            -..---..-
            -.-----.-
            .........
            k.k.k.k.k
            .k.k.k.k.
            k.k.k.k.k
            .........
            -.......-
            """, "k=cookie2 through 4"),

        .. Picture("A lantern that hangs on a ring", """
            --.....--
            --..-..--
            -cc...cc-
            -.......-
            -..lll..-
            -..lll..-
            -..lll..-
            -.......-
            -ccccccc-
            --.....--
            """, "l=lamps c=crate1 through 4"),

        .. Picture("A barbell", """
            -n.---.n-
            .n.---.n.
            .n.....n.
            .n.....n.
            .n.....n.
            .n.---.n.
            -n.---.n-
            """, "n=nut2 4"),

        .. Picture("A knight's helmet", """
            --..c..--
            -...c...-
            ....c....
            .........
            .---.---.
            .........
            .c.c.c.c.
            .........
            -.c.c.c.-
            --.....--
            """, "c=gem2 through 4"),

        .. Picture("A clown with a red nose", """
            ---c.c---
            --.....--
            g.......g
            g..-.-..g
            g.......g
            ...rrr...
            ...rrr...
            .n.....n.
            ..nnnnn..
            -.......-
            """, "c=~crate1 g=gem1 r=red1 n=~nut1 through 4"),

        .. Picture("A pawn of chess", """
            ---...---
            --.....--
            --.....--
            ---...---
            --ccccc--
            ---...---
            ---...---
            --.....--
            -.......-
            -ccccccc-
            """, "c=nut1 4"),

        .. Picture("A button with four holes", """
            --.....--
            -.ccccc.-
            .c.....c.
            .c.-.-.c.
            .c..x..c.
            .c.-.-.c.
            .c.....c.
            -.ccccc.-
            --.....--
            """, "c=nut1 x=~gem1 through 4"),

        .. Picture("A postage stamp", """
            -.-.-.-.-
            .........
            -.ccccc.-
            ..c...c..
            -.c.g.c.-
            ..c...c..
            -.ccccc.-
            .........
            -.-.-.-.-
            """, "c=cookie2 g=~gem1 4"),

        .. Picture("Through the keyhole", """
            --.....--
            -.......-
            -.......-
            -.......-
            --.....--
            ---...---
            ---ggg---
            --ggggg--
            --ggggg--
            -ggggggg-
            """, "g=gem1 4"),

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

        .. Picture("An eye that never blinks", """
            --.....--
            -.......-
            ..bbbbb..
            .b.....b.
            .b..-..b.
            .b.....b.
            ..bbbbb..
            -.......-
            --.....--
            """, "b=blue1 through 4"),

        .. Picture("Left foot, right foot", """
            -...-----
            ....-...-
            ....-....
            ccc.-....
            ....-.ccc
            -...-....
            -...-...-
            -ccc-...-
            -ccc-ccc-
            -----ccc-
            """, "c=clay 4"),

        .. Picture("An egg cracks open", """
            ---...---
            --.....--
            -.......-
            .........
            .-..-..-.
            -.-...-.-
            ..yyyyy..
            ..yyyyy..
            -..yyy..-
            --.....--
            """, "y=yellow1 through 4"),

        .. Picture("A totem pole with two faces", """
            .........
            --.-.-.--
            --.....--
            --ccccc--
            .........
            .........
            --.-.-.--
            --.....--
            --ccccc--
            --.....--
            -.......-
            """, "c=nut2 through 4"),

        .. Picture("A drop of water", """
            ----.----
            ---...---
            ---...---
            --.....--
            -b......-
            bb.......
            bbb......
            bbbb.....
            -bbbbbb.-
            --.....--
            """, "b=ice1 4"),

        .. Picture("A leaf with its veins", """
            ----.----
            ---.g.---
            --..g..--
            -.g.g.g.-
            ...ggg...
            ....g....
            ....g....
            -..ggg..-
            --..g..--
            ---.g.---
            """, "g=green1 4"),

        .. Picture("A letter box", """
            --.....--
            -.......-
            .........
            ..-----..
            .........
            .rrrrrrr.
            .rrrrrrr.
            .........
            ---nnn---
            ---nnn---
            """, "r=red1 n=~crate1 through 4"),

        .. Picture("The button that switches everything on", """
            ....c....
            .cc.c.cc.
            cc..c..cc
            c...c...c
            c.......c
            c.......c
            cc.....cc
            .cc...cc.
            ..ccccc..
            """, "c=gem2 4"),

        .. Picture("Reception all over the house", """
            .........
            .ccccccc.
            c.......c
            ..ccccc..
            .c.....c.
            ...ccc...
            .........
            ....c....
            .........
            """, "c=nut1"),

        .. Picture("A big tick: well done", """
            .......gg
            ......ggg
            .....ggg.
            gg..ggg..
            gggggg...
            .gggg....
            ..gg.....
            .........
            .........
            """, "g=green1 4"),

        .. Picture("Press play", """
            .........
            ..cc.....
            ..cccc...
            ..ccccc..
            ..cccccc.
            ..ccccc..
            ..cccc...
            ..cc.....
            .........
            """, "c=clay"),

        .. Picture("Somebody is writing an answer", """
            -......-
            ........
            ........
            nn.nn.nn
            nn.nn.nn
            ........
            -......-
            --..----
            --.-----
            """, "n=nut2 4"),

        .. Picture("Watch out", """
            ----c----
            ---ccc---
            ---c.c---
            --c.n.c--
            --c.n.c--
            -c..n..c-
            -c.....c-
            c...n...c
            c.......c
            ccccccccc
            """, "c=clay n=~nut1 4"),

        .. Picture("No entry", """
            --ccccc--
            -cc...cc-
            cc.....cc
            c.......c
            c.-----.c
            c.......c
            cc.....cc
            -cc...cc-
            --ccccc--
            """, "c=clay through 4"),

        .. Picture("A telephone for the pocket", """
            -.......-
            -.r.y.g.-
            -.......-
            -.b.g.r.-
            -.......-
            -.y.r.b.-
            -.......-
            -.g.b.y.-
            -.......-
            -...-...-
            -.......-
            """, "r=red1 y=yellow1 g=green1 b=blue1 through 4"),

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
            """, "c=nut1"),

        .. Picture("A tie with two stripes", """
            --.....--
            ---...---
            ---...---
            --.....--
            --rrrrr--
            --.....--
            -.......-
            -rrrrrrr-
            -.......-
            --.....--
            ---...---
            """, "r=red1 4"),

        .. Picture("A spanner full of nuts", """
            -..---..-
            -..---..-
            -.......-
            --.....--
            ---ccc---
            ---ccc---
            ---ccc---
            ---ccc---
            --.....--
            -...-...-
            -.......-
            --.....--
            """, "c=nut2 through 4"),

        .. Picture("A plug with two pins", """
            -cc---cc-
            -cc---cc-
            -.......-
            .........
            .........
            -.......-
            --.....--
            ---ccc---
            ---ccc---
            """, "c=crate1 4"),
    ];
}
