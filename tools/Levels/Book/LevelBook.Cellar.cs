namespace Levels;

// Ropes, barrels, moss, chains and old stones: what lies in cellars and harbours.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Cellar =>
    [
        .. Picture("A rope bridge over the gorge", """
            cc.....cc
            cc.....cc
            rrrrrrrrr
            .r.r.r.r.
            c.......c
            cc.....cc
            cc.....cc
            .........
            """, "c=crate1 r=rope1", "c=nut1 r=rope1", "c=red1 r=rope1"),

        .. Picture("A knot that nobody can untie", """
            .........
            .rr...rr.
            r..r.r..r
            r...r...r
            r..r.r..r
            .rr...rr.
            .........
            """, "r=cookie1+rope1", "r=clay", "r=gem1", "r=ivy1"),

        .. Picture("A swing on two ropes", """
            bbbbbbbbb
            ..r...r..
            ..r...r..
            ..r...r..
            ..r...r..
            ..sssss..
            .........
            .........
            """, "b=green1 r=rope1 s=crate1", "b=crate1 r=rope1 s=cookie1", "b=nut1 r=rope2 s=acorn"),

        .. Picture("A net full of fish", """
            r.r.r.r.r
            .r.r.r.r.
            r.f.r.f.r
            .r.f.f.r.
            ..r.r.r..
            ...r.r...
            ....r....
            .........
            .........
            """, "r=rope1 f=blue1", "r=rope1 f=cookie1", "r=rope1 f=egg"),

        .. Picture("Barrels roll off the cart", """
            ......b..
            .....bbb.
            .bb...b..
            .bb.b....
            wwwwwwwww
            ..c...c..
            .........
            .........
            """, "b=barrel1 w=. c=cookie2", "b=barrel1 w=crate1 c=gem1", "b=barrel1 w=clay c=egg"),

        .. Picture("A pyramid of barrels", """
            ....b....
            ...bbb...
            ..bb.bb..
            .bbb.bbb.
            .........
            f.f.f.f.f
            .........
            .........
            """, "b=barrel1 f=cookie1", "b=barrel1 f=flower", "b=barrel2 f=crate1", "b=barrel1 f=pearl"),

        .. Picture("A raft of barrels and planks", """
            ....m....
            ....mm...
            ....mmm..
            ....m....
            ppppppppp
            b.b.b.b.b
            .........
            .........
            """, "m=ice1 p=crate1 b=barrel1", "m=red1 p=cookie1 b=barrel1", "m=. p=nut1 b=barrel2"),

        .. Picture("Moss creeps out of the old well", """
            ....r....
            ..rrrrr..
            .r.....r.
            ....p....
            ..sssss..
            ..s...s..
            ..sssss..
            .........
            .........
            """, "r=crate1 p=mosspot s=cookie1", "r=nut1 p=mosspot s=crate1", "r=red1 p=mosspot s=gem1"),

        .. Picture("A stone in the moss", """
            .........
            ..mmmmm..
            .mmsssmm.
            .mssssm..
            ..mmmmm..
            .........
            .........
            .........
            """, "m=moss s=crate1", "m=moss s=gem1", "m=moss s=nut1"),

        .. Picture("Moss on the north side of three trees", """
            .m..m..m.
            .mt.mt.mt
            .mt.mt.mt
            .mt.mt.mt
            ..t..t..t
            .........
            .........
            .........
            """, "m=moss t=crate1", "m=moss t=green1", "m=moss t=acorn"),

        .. Picture("An old sofa that moss has found", """
            .........
            .sssssss.
            ssmmmmmss
            s.mmmmm.s
            sssssssss
            .s.....s.
            .........
            .........
            """, "s=cookie1 m=moss", "s=red1 m=moss", "s=nut1 m=moss"),

        .. Picture("A chained treasure map", """
            .lllllll.
            .l.....l.
            .l.x.x.l.
            .l..x..l.
            .l.x.x.l.
            .l.....l.
            .lllllll.
            .........
            """, "l=chain x=cookie2", "l=chain x=crate2", "l=chain x=gem1"),

        .. Picture("A drawbridge on two chains", """
            tt.....tt
            ttl...ltt
            tt.l.l.tt
            tt..l..tt
            ttpppppp.
            .........
            .........
            .........
            """, "t=crate1 l=chain p=cookie1", "t=nut1 l=chain p=crate1", "t=gem1 l=chain p=ice1"),

        .. Picture("A spiral stair down to the wine", """
            sssssssss
            s.......s
            s.sssss.s
            s.s...s.s
            s.s.b...s
            s.sssssss
            s........
            .........
            """, "s=crate1 b=barrel3", "s=ice1 b=egg", "s=barrel1 b=shell"),

        .. Picture("A suit of armour", """
            ...hhh...
            ...hvh...
            .aaaaaaa.
            a.aaaaa.a
            a.aaaaa.a
            ...aaa...
            ..l...l..
            ..l...l..
            .........
            """, "h=crate1 v=. a=ice1 l=crate1", "h=gem1 v=. a=crate1 l=nut1", "h=gem1 v=. a=cookie1 l=nut1"),

        .. Picture("A mouse hole in the cellar wall", """
            wwwwwwwww
            wwwwwwwww
            www...www
            ww..m..ww
            ww.....ww
            .........
            ..c...c..
            .........
            """, "w=crate1 m=egg c=.", "w=clay m=shell c=cookie1", "w=barrel1 m=acorn c=yellow1"),

        .. Picture("Candles on the cellar steps", """
            .......f.
            .....f.c.
            ...f.c.ss
            .f.c.ssss
            .c.ssssss
            .........
            .........
            .........
            """, "f=ice1 c=. s=crate1", "f=red1 c=ice1 s=nut1", "f=flower c=. s=crate1"),
    ];
}
