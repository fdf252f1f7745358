using static EliminateModule.EliminateDirection;

namespace Levels;

// What stands, hangs and lies about in the house.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Household =>
    [
        .. Picture("A mug with a heart on it", """
            .......--
            .......--
            .hh.hh...
            .hhhhh.-.
            ..hhh..-.
            ...h.....
            .......--
            -.....---
            """, "h=cookie1", "h=red1", "h=gem1"),

        .. Picture("An hourglass: the sand lies below", """
            .........
            .........
            -.......-
            --.....--
            ---...---
            ---...---
            --.....--
            -..sss..-
            .sssssss.
            .sssssss.
            """, "s=cookie1", "s=yellow1", "s=clay"),

        .. Picture("A light bulb and its glowing wire", """
            --.....--
            -.......-
            ..f.f.f..
            ..f.f.f..
            ..ff.ff..
            -.......-
            --.....--
            ---ccc---
            ---ccc---
            ----c----
            """, "f=ice1 c=crate1", "f=yellow1 c=crate1", "f=yellow1 c=nut2"),

        .. Picture("A padlock with its keyhole", """
            -.......-
            -..---..-
            -..---..-
            .........
            y..kkk..y
            y..kkk..y
            y...k...y
            y..kkk..y
            yy.....yy
            """, "y=cookie1 k=crate1 through", "y=yellow1 k=crate1 through", "y=gem1 k=nut2 through"),

        .. Picture("The key to the gate", """
            --.....--
            -..y.y..-
            -.y---y.-
            -.y---y.-
            -..yyy..-
            --.....--
            ---...---
            ---...yy-
            ---...---
            ---...yy-
            """, "y=yellow1 through 4", "y=crate1 through 4", "y=gem1 through 4"),

        .. Picture("A magnet, one end red and one blue", """
            -.......-
            .........
            .........
            .........
            ...---...
            ...---...
            rrr---bbb
            rrr---bbb
            """, "r=red1 b=blue1 4"),

        .. Picture("A striped umbrella", """
            ----.----
            --.....--
            -.......-
            rr.yyy.rr
            rr.yyy.rr
            .........
            ---...---
            ---...---
            ---...---
            """, "r=red1 y=yellow1 4", "r=cookie1 y=ice1", "r=crate1 y=nut1 4"),

        .. Picture("A bottle with its label", """
            ---...---
            ---...---
            ---...---
            --.....--
            -.......-
            -.lllll.-
            -.l.l.l.-
            -.lllll.-
            -.......-
            """, "l=cookie1", "l=clay", "l=jam"),

        .. Picture("A glass of grape juice", """
            .........
            .........
            .ppppppp.
            -.ppppp.-
            --.....--
            ---...---
            ---...---
            --.....--
            """, "p=purple1", "p=ice1 4", "p=gem1"),

        .. Picture("A fried egg in its pan", """
            --.....--
            -..ww...-
            ..wwwww..
            .wwyyww..
            ..wyyww..
            -..www..-
            --.....--
            ---...---
            ---ccc---
            """, "w=nut1 y=yellow1 c=crate1"),

        .. Picture("A clock face: three o'clock", """
            --n...n--
            -.......-
            n...h...n
            ....h....
            ....hhh..
            .........
            n.......n
            -.......-
            --n.n.n--
            """, "n=cookie2 h=crate1", "n=nut1 h=crate1", "n=pearl h=gem1"),

        .. Picture("A camera with a great lens", """
            --...----
            .........
            ...ooo...
            ..o...o..
            ..o.b.o..
            ..o...o..
            ...ooo...
            .........
            """, "o=crate1 b=cookie2", "o=crate1 b=blue2 4", "o=nut2 b=egg 4"),

        .. Picture("A hammer with a wooden handle", """
            .........
            bb.....bb
            bb.....bb
            .........
            ---...---
            ---...---
            ---.c.---
            ---.c.---
            ---.c.---
            """, "b=ice1 c=crate1 4", "b=blue1 c=crate1 4", "b=clay c=crate1 4"),

        .. Picture("A ring with a precious stone", """
            ---ggg---
            --.ggg.--
            -.......-
            ...---...
            y..---..y
            y..---..y
            y..---..y
            -.......-
            --yy.yy--
            """, "g=gem1 y=yellow1 through 4", "g=red1 y=cookie1 through 4", "g=pearl y=yellow1 through 4"),

        .. Picture("A big white tooth with a hole in it", """
            -..---..-
            .........
            .nnnnnnn.
            .nnccnnn.
            ...cc....
            -.......-
            -...-...-
            -...-...-
            -..---..-
            """, "n=nut1 c=crate2", "n=ice1 c=crate1", "n=clay c=barrel1"),

        .. Picture("A comb with a tooth missing", """
            .........
            .........
            ccccc.ccc
            c.ccccc.c
            .........
            .-.-.-.-.
            .-.-.-.-.
            .-.-.-.-.
            """, "c=cookie2 4", "c=crate2 4", "c=nut2 4"),

        .. Picture("Two pillows and a red blanket", """
            .........
            .nn...nn.
            .nn...nn.
            .........
            .rrrrrrr.
            .rrr.rrr.
            .........
            c-------c
            """, "n=nut1 r=red1 c=crate1 4", "n=ice1 r=cookie1 c=crate1 4"),

        .. Picture("A lamp with its shade", """
            ---...---
            --.....--
            -.......-
            .........
            yyyy.yyyy
            ---...---
            ---...---
            ---...---
            --ccccc--
            """, "y=yellow1 c=crate1 4", "y=cookie1 c=crate1 4", "y=gem1 c=nut2 4"),

        .. Picture("A teapot with a flower on it", """
            ---...---
            .-.....--
            .........
            ...f.f..-
            -...f...-
            -..f.f..-
            -.......-
            --ccccc--
            """, "f=red2 c=crate1", "f=flower c=nut1"),

        .. Picture("A television with two aerials", """
            ..-----..
            -..---..-
            .........
            c.......c
            c..iii..c
            c..iii..c
            c.......c
            .........
            -.-----.-
            """, "c=crate1 i=ice1", "c=crate1 i=blue1", "c=nut2 i=gem1"),

        .. Picture("A pair of glasses, one lens cracked", """
            ....-....
            .bb.-.cc.
            .bb...cc.
            .bb...cc.
            ....-....
            ....-....
            """, "b=ice1 c=crate1", "b=blue1 c=nut1", "b=gem1 c=clay"),

        .. Picture("A chest of drawers", """
            .........
            .cc.k.cc.
            .........
            .cc.k.cc.
            .........
            .cc.k.cc.
            .........
            cc.....cc
            """, page => page.Wall(Up, 5, 1, 2).Wall(Up, 5, 4).Wall(Up, 5, 6, 2).Wall(Up, 3, 1, 2).Wall(Up, 3, 4).Wall(Up, 3, 6, 2).Wall(Up, 1, 1, 2).Wall(Up, 1, 4).Wall(Up, 1, 6, 2), "c=crate1 k=cookie2", "c=nut1 k=acorn"),
    ];
}
