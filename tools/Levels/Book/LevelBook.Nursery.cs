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
            """, "a=carpet1+bear2x1 b=carpet1 c=crate1", "a=carpet1+bear1x2 b=carpet1 c=cookie1", "a=carpet1+bear2x1 b=carpet1 c=nut1"),

        .. Picture("A tall jelly bear looks out of the window", """
            .wwwwwww.
            .w.abb.w.
            .w.bbb.w.
            .w.bbb.w.
            .w.bbb.w.
            .w.bbb.w.
            .w.bbb.w.
            .wwwwwww.
            .........
            """, "w=crate1 a=carpet1+bear3x6 b=carpet1", "w=ice1 a=carpet1+bear3x6 b=carpet1", "w=green1 a=carpet1+bear3x6 b=carpet1"),

        .. Picture("Three jelly bears under the long rug", """
            .........
            .aabbabb.
            .bbbbbbb.
            .........
            f.f.f.f.f
            .........
            .........
            """, "a=carpet1+bear1x2 b=carpet1 f=cookie2", "a=carpet1+bear1x2 b=carpet2 f=crate2", "a=carpet1+bear1x2 b=carpet1 f=flower"),

        .. Picture("A great jelly bear on the sofa", """
            .........
            s.abbb..s
            s.bbbb..s
            sssssssss
            s.......s
            .........
            .........
            """, "s=crate1 a=carpet1+bear4x2 b=carpet1", "s=barrel1 a=carpet2+bear4x2 b=carpet1", "s=nut1 a=carpet2+bear4x2 b=carpet2"),

        .. Picture("A patchwork quilt with its basket of wool", """
            .........
            .........
            .........
            .........
            ..wwwww..
            .wwwwwww.
            ..wwwww..
            .........
            """, page => page.Collector(Match1, 9, 7, 1).Collector(Match3, 9, 7, 4).Collector(Match5, 9, 7, 7), "w=cookie1", "w=crate1", "w=ivy1"),

        .. Picture("A blanket on each of the four beds", """
            .........
            .........
            .........
            ...ccc...
            ...ccc...
            .........
            .........
            .........
            """, page => page.Collector(Match1, 8, 7, 1).Collector(Match2, 8, 7, 6).Collector(Match4, 8, 2, 1).Collector(Match5, 8, 2, 6), "c=cookie3", "c=red1", "c=shell", "c=gem2"),

        .. Picture("A tent made of a blanket", """
            ....a....
            ...a.a...
            ..a...a..
            .a.....a.
            a.......a
            .........
            .........
            """, page => page.Collector(Match2, 14, 3, 3, 3, 2), "a=crate1", "a=ice1", "a=acorn"),

        .. Picture("A wafer house with a chocolate roof", """
            ....r....
            ..rrrrr..
            rrrrrrrrr
            .aaa.aaa.
            .aaa.aaa.
            .aaa.aaa.
            .........
            .........
            """, "r=crate1 a=wafer", "r=nut1 a=wafer", "r=ice1 a=wafer"),

        .. Picture("A checked wafer", """
            aa.bb.aa.
            aa.bb.aa.
            .........
            .bb.aa.bb
            .bb.aa.bb
            .........
            .........
            """, "a=wafer b=cookie1", "a=wafer b=honey"),

        .. Picture("A wafer roll filled with cream", """
            .........
            wwwwwwwww
            .c.c.c.c.
            .c.c.c.c.
            vvvvvvvvv
            .........
            .........
            """, "w=wafer v=wafer c=ice1", "w=wafer v=wafer c=cookie1", "w=wafer v=wafer c=gem1"),

        .. Picture("A candy cane on each side of the door", """
            0..ddd..0
            0..ddd..0
            0..ddd..0
            0..ddd..0
            .........
            .........
            .........
            """, page => page.CandyStripe(CandyStripeHardDown, 3, 6, 0).CandyStripe(CandyStripeHardDown, 3, 6, 8), "d=crate1", "d=cookie1", "d=clay", "d=gem1"),

        .. Picture("A ladder of sweets", """
            .a.....a.
            .a0000.a.
            .a.....a.
            .a.0000a.
            .a.....a.
            .a0000.a.
            .a.....a.
            .........
            """, page => page.CandyStripe(CandyStripeHardRight, 3, 6, 2).CandyStripe(CandyStripeSoftLeft, 3, 4, 6).CandyStripe(CandyStripeHardRight, 3, 2, 2), "a=crate1", "a=ice1", "a=nut1"),

        .. Picture("Sweets point to the middle of the table", """
            ....0....
            ....0....
            ....0....
            .........
            000.c.000
            .........
            ....0....
            ....0....
            ....0....
            """, page => page.CandyStripe(CandyStripeHardDown, 2, 8, 4).CandyStripe(CandyStripeHardUp, 2, 0, 4).CandyStripe(CandyStripeSoftRight, 2, 4, 0).CandyStripe(CandyStripeSoftLeft, 2, 4, 8), "c=cookie3", "c=egg", "c=shell"),

        .. Picture("A rocket on its launch pad", """
            ....0....
            ....0....
            ..a...a..
            ..a...a..
            ..aa.aa..
            .aaaaaaa.
            .........
            .........
            """, page => page.Rocket(CollectRocketRedUp, 14, 7, 4), "a=crate1", "a=ice1", "a=nut1", "a=gem1"),

        .. Picture("Two rockets race to the moon", """
            ...mmm...
            ..mmm....
            ..mm.....
            0.mmm...0
            0..mmm..0
            .........
            .........
            """, page => page.Rocket(CollectRocketBlueUp, 12, 3, 0).Rocket(CollectRocketYellowUp, 12, 3, 8), "m=cookie1", "m=yellow1", "m=clay", "m=acorn"),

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
            """, page => page.Rocket(CollectRocketRedUp, 8, 7, 4).Rocket(CollectRocketGreenDown, 8, 2, 4).Rocket(CollectRocketYellowLeft, 8, 4, 1).Rocket(CollectRocketPuppleRight, 8, 4, 6), "a=crate1", "a=ivy1", "a=egg"),

        .. Picture("A jigsaw on the carpet", """
            .b.....b.
            .........
            .c..c..c.
            .c.000.c.
            .c.000.c.
            .c.000.c.
            .c..c..c.
            .........
            """, page => page.Jigsaw(4, 3), "b=~box c=cookie1 rain=box:25:6 +Jigsaw:1", "b=~box c=gem1 rain=box:25:6 +Jigsaw:1", "b=~box c=clay rain=box:25:6 +Jigsaw:1"),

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
            """, page => page.Jigsaw(6, 3), "b=~box f=yellow1 rain=box:25:6 +Jigsaw:1", "b=~box f=crate1 rain=box:25:6 +Jigsaw:1", "b=~box f=nut1 rain=box:25:6 +Jigsaw:1"),

        .. Picture("Building blocks: a tower and a gate", """
            .........
            .a...bbb.
            .a...b.b.
            .cc..b.b.
            .cc.cc.aa
            .aaa.b.b.
            .aaa.b.b.
            .........
            """, "a=red1 b=blue1 c=yellow1", "a=barrel1 b=crate1 c=nut1", "a=gem1 b=clay c=purple1"),

        .. Picture("A rocking horse", """
            ......hh.
            .....hhhh
            t...hhh..
            thhhhhh..
            .hhhhhh..
            .h.h..h..
            r.......r
            .rrrrrrr.
            .........
            """, "h=crate1 t=ice1 r=.", "h=nut1 t=red1 r=cookie1", "h=barrel1 t=ivy1 r=gem1"),
    ];
}
