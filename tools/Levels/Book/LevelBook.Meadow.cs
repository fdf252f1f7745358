namespace Levels;

// Plants, weather and the sky.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Meadow =>
    [
        .. Picture("A flower with five petals", """
            --..p..--
            -.pp.pp.-
            .pp.m.pp.
            ...mmm...
            -.pp.pp.-
            --..s..--
            --.ls..--
            --..sl.--
            --..s..--
            """, "p=ice1 m=cookie1 s=crate1 l=ice1", "p=red1 m=yellow1 s=ivy1 l=green1", "p=gem1 m=egg s=acorn l=green1", "p=pearl m=oyster s=rope1 l=moss"),

        .. Picture("The sun sends its rays", """
            r...r...r
            .r.....r.
            ...sss...
            ..sssss..
            r.sssss.r
            ..sssss..
            ...sss...
            .r.....r.
            r...r...r
            """, "r=. s=cookie1 +Match4:20", "r=ice1 s=gem1", "r=yellow1 s=clay", "r=egg s=gem1", "r=rope1 s=popcorn +Popcorn:30"),

        .. Picture("A cloud and its rain", """
            -..ccc...
            .cccccc..
            cccccccc.
            .........
            .d..d..d.
            ...d..d..
            .d..d..d.
            .........
            """, "c=cookie1 d=ice1", "c=crate1 d=blue1", "c=clay d=drop", "c=gem1 d=shell", "c=gem1 d=pearl"),

        .. Picture("A rainbow in four stripes", """
            ..aaaaa..
            .abbbbba.
            abbcccbba
            abc...cba
            abc...cba
            ab.....ba
            .........
            .........
            """, "a=ice1 b=carpet1 c=cookie1", "a=red1 b=yellow1 c=blue1", "a=clay b=. c=gem1", "a=purple1 b=. c=yellow1"),

        .. Picture("A fir tree with baubles", """
            ---.t.---
            ---.t.---
            --.tbt.--
            --.ttt.--
            -.tbttt.-
            -.tttbt.-
            .ttbtttt.
            ....s....
            ....s....
            """, "t=ice1 b=cookie2 s=crate1", "t=ivy1 b=red1 s=crate2", "t=green1 b=egg s=acorn", "t=moss b=gem1 s=barrel2"),

        .. Picture("An oak drops its acorns", """
            -..ttt..-
            .ttttttt.
            .ttttttt.
            ..ttttt..
            ....s....
            .a..s..a.
            ....s....
            .a.....a.
            .........
            """, "t=cookie1 s=crate1 a=cookie2", "t=ivy1 s=crate1 a=acorn", "t=clay s=nut2 a=acorn", "t=gem1 s=barrel1 a=acorn"),

        .. Picture("A toadstool ring in the lawn", """
            -.......-
            ...a.a...
            .a..s..a.
            ...sss...
            .a..s..a.
            ...a.a...
            -.......-
            """, "a=crate1 s=lawn 4", "a=acorn s=lawn 4", "a=flower s=lawn 4"),

        .. Picture("A cactus in the desert", """
            ...cc....
            .c.cc....
            .c.cc..c.
            .cccc..c.
            ...ccccc.
            ...cc....
            ...cc....
            sssssssss
            .........
            """, "c=crate1 s=carpet1", "c=green1 s=carpet2", "c=nut1 s=glaze", "c=barrel1 s=cookie1"),

        .. Picture("A beehive in a branch, and its bees", """
            bbbbbbbbb
            ....h....
            ..b.h.b..
            ...hhh...
            ..hhhhh..
            b.hhhhh.b
            ...hhh...
            ..b...b..
            -.......-
            """, "h=cookie1 b=ice1", "h=yellow1 b=acorn", "h=gem1 b=egg"),

        .. Picture("A caterpillar on its leaf", """
            .........
            .a.......
            ..cc..cc.
            ..cc..cc.
            ....cc...
            ....cc...
            llllllll.
            .llllll..
            .........
            """, "a=crate2 c=cookie1 l=ice1", "a=red1 c=green1 l=ivy1", "a=acorn c=honey l=ivy1", "a=egg c=moles l=."),

        .. Picture("The moon and five stars", """
            ..mmm...s
            .mm......
            mm...s...
            mm.....s.
            mm.......
            .mm..s..s
            ..mmm....
            .........
            """, "m=cookie1 s=ice2", "m=clay s=yellow1", "m=nut1 s=egg", "m=gem1 s=pearl", "m=barrel1 s=gem2"),

        .. Picture("A watering can", """
            .........
            .....hhh.
            w...h...h
            .w..aaaaa
            ..waaaaa.
            ...aaaaa.
            .d..aaaa.
            d.d......
            .........
            """, "w=crate1 h=ice1 a=cookie1 d=ice1", "w=acorn h=chain a=blue1 d=green1", "w=gem1 h=rope1 a=nut1 d=shell"),

        .. Picture("Three tulips in a row", """
            r...r...r
            rr.rr.rr.
            .r..r..r.
            .........
            .s..s..s.
            ls.ls.ls.
            .s..s..s.
            .........
            """, "r=cookie1 s=ice1 l=.", "r=red1 s=ivy1 l=green1", "r=flower s=ivy1 l=."),

        .. Picture("A snowman with his broom", """
            ..hhh...b
            ..sss..bb
            ..sns...b
            ..sss...b
            .sssss..b
            .ssbss..b
            .sssss..b
            .........
            """, "h=crate1 s=ice1 n=cookie2 b=cookie1", "h=acorn s=ice2 n=red1 b=crate1", "h=barrel2 s=nut1 n=egg b=gem1"),

        .. Picture("A star that falls", """
            ......s..
            .....sss.
            ...t.sss.
            ..t..t.s.
            .t..t....
            t..t..t..
            ..t..t...
            .t.......
            """, "s=cookie2 t=ice1", "s=yellow1 t=clay", "s=gem1 t=yellow1", "s=oyster t=carpet2"),
    ];
}
