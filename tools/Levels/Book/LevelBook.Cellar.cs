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
            """, "c=nut1 r=rope1"),

        .. Picture("A raft of barrels and planks", """
            ....m....
            ....mm...
            ....mmm..
            ....m....
            ppppppppp
            b.b.b.b.b
            .........
            .........
            """, "m=red1 p=cookie1 b=barrel1"),

        .. Picture("A drawbridge on two chains", """
            tt.....tt
            ttl...ltt
            tt.l.l.tt
            tt..l..tt
            ttpppppp.
            .........
            .........
            .........
            """, "t=nut1 l=chain p=crate1"),

        .. Picture("A mouse hole in the cellar wall", """
            wwwwwwwww
            wwwwwwwww
            www...www
            ww..m..ww
            ww.....ww
            .........
            ..c...c..
            .........
            """, "w=clay m=shell c=cookie1"),
    ];
}
