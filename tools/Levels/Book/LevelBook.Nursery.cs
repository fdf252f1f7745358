using static EliminateModule.EliminateItemType;

namespace Levels;

// The children's room: jelly bears, blankets, wafers, sweets, jigsaws and rockets.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Nursery =>
    [
        .. Picture("A jelly bear in each bed", """
            .........
            .ab...ab.
            .bb...bb.
            ccc...ccc
            .........
            .ab...ab.
            .bb...bb.
            ccc...ccc
            .........
            """, "a=carpet1+bear2x1 b=carpet1 c=crate1"),

        .. Picture("A great jelly bear on the sofa", """
            .........
            s.abbb..s
            s.bbbb..s
            sssssssss
            s.......s
            .........
            .........
            """, "s=nut1 a=carpet2+bear4x2 b=carpet2"),

        .. Picture("A tent made of a blanket", """
            ....a....
            ...a.a...
            ..a...a..
            .a.....a.
            a.......a
            .........
            .........
            """, page => page.Collector(Match2, 14, 3, 3, 3, 2), "a=acorn"),

        .. Picture("A checked wafer", """
            aa.bb.aa.
            aa.bb.aa.
            .........
            .bb.aa.bb
            .bb.aa.bb
            .........
            .........
            """, "a=wafer b=cookie1"),

        .. Picture("A candy cane on each side of the door", """
            0..ddd..0
            0..ddd..0
            0..ddd..0
            0..ddd..0
            .........
            .........
            .........
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 6, 0).CandyStripe(CandyStripeHardDown, 3, 6, 8), "d=cookie1"),

        .. Picture("A ladder of sweets", """
            .a.....a.
            .a0000.a.
            .a.....a.
            .a.0000a.
            .a.....a.
            .a0000.a.
            .a.....a.
            .........
            """, page => page.CandyStripe(CandyStripeHardRight, 3, 6, 2).CandyStripe(CandyStripeSoftLeft, 3, 4, 6).CandyStripe(CandyStripeHardRight, 3, 2, 2), "a=ice1"),

        .. Picture("A rocket on its launch pad", """
            ....0....
            ....0....
            ..a...a..
            ..a...a..
            ..aa.aa..
            .aaaaaaa.
            .........
            .........
            """, page => page.Rocket(CollectRocketRedUp, 14, 7, 4), "a=ice1"),

        .. Picture("Rockets fly off to all sides", """
            ..aa.aa..
            .a..0..a.
            .a..0..a.
            ....a....
            .00.a.00.
            ....a....
            .a..0..a.
            .a..0..a.
            ..aa.aa..
            """, page => page.Rocket(CollectRocketRedUp, 8, 7, 4).Rocket(CollectRocketGreenDown, 8, 2, 4).Rocket(CollectRocketYellowLeft, 8, 4, 1).Rocket(CollectRocketPuppleRight, 8, 4, 6), "a=crate1"),

        .. Picture("A jigsaw on the carpet", """
            .b.....b.
            .........
            .c..c..c.
            .c.000.c.
            .c.000.c.
            .c.000.c.
            .c..c..c.
            .........
            """, page => page.Jigsaw(4, 3), "b=~box c=clay rain=box:25:6 +Jigsaw:1"),

        .. Picture("A jigsaw in a golden frame", """
            b...b...b
            f.......f
            f..000..f
            f..000..f
            f..000..f
            f.......f
            fb.f.f.bf
            ..b...b..
            .........
            """, page => page.Jigsaw(6, 3), "b=~box f=crate1 rain=box:25:6 +Jigsaw:1"),
    ];
}
