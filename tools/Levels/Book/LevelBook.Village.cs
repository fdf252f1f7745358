namespace Levels;

// Houses, towers and what stands around them.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Village =>
    [
        .. Picture("A little house with a smoking chimney", """
            ......s..
            .....s...
            ....r.c..
            ...rrrc..
            ..rrrrr..
            .rrrrrrr.
            ..w...w..
            ..w.d.w..
            ..w.d.w..
            """, "s=ice1 r=cookie1 c=crate1 w=crate1 d=.", "s=drop r=red1 c=nut1 w=nut1 d=ivy1", "s=jam r=gem1 c=acorn w=glaze d=egg", "s=ice1 r=red1 c=. w=crate1 d=."),

        .. Picture("A castle with three towers", """
            a.a.a.a.a
            aaa.a.aaa
            .a..a..a.
            .a.aaa.a.
            .aaaaaaa.
            .aa...aa.
            .aa.d.aa.
            ....d....
            -.......-
            """, "a=crate1 d=cookie3", "a=nut1 d=acorn", "a=gem1 d=egg", "a=kennel1 d=shell"),

        .. Picture("A lighthouse and its beam", """
            ..bbb....
            ..blb.lll
            ..bbb.lll
            ...t.....
            ...s.....
            ...t.....
            ..sss....
            ..ttt....
            wwwwwwwww
            """, "b=crate1 l=ice1 t=cookie1 s=cookie1 w=.", "b=acorn l=yellow1 t=red1 s=nut1 w=.", "b=gem1 l=glaze t=shell s=crate1 w=.", "b=barrel1 l=. t=pearl s=red1 w=carpet1"),

        .. Picture("A tent at the edge of the wood", """
            ....p....
            ...ttt...
            ...tdt...
            ..ttdtt..
            ..tdddt..
            .ttdddtt.
            .........
            -.......-
            """, "p=crate1 t=cookie1 d=carpet1", "p=acorn t=ivy1 d=clay", "p=egg t=green1 d=yellow1", "p=gem2 t=barrel1 d=glaze"),

        .. Picture("A stone bridge over the brook", """
            .........
            bbbbbbbbb
            bb..b..bb
            b.......b
            b..www..b
            .wwwwwww.
            .........
            .........
            """, "b=crate1 w=ice1", "b=nut1 w=blue1", "b=gem1 w=glaze", "b=kennel1 w=jamspot"),

        .. Picture("An igloo under the polar star", """
            s.......s
            ...iii...
            ..iiiii..
            .iii.iii.
            .ii...ii.
            .ii.f.ii.
            ....f....
            .........
            """, "s=. i=ice1 f=cookie3", "s=acorn i=ice2 f=red1", "s=gem1 i=clay f=egg", "s=pearl i=gem1 f=crate2"),

        .. Picture("A pyramid with a secret chamber", """
            ----.----
            ---.a.---
            --.aaa.--
            -.aa.aa.-
            .aa.t.aa.
            .........
            .........
            .........
            """, "a=crate1 t=cookie3", "a=cookie2 t=red3", "a=nut1 t=egg", "a=shell t=gem2", "a=barrel2 t=pearl"),

        .. Picture("A well with its bucket", """
            ..rrrrr..
            .rrrrrrr.
            ..p.t.p..
            ..p.t.p..
            ..p.b.p..
            .sssssss.
            .s.....s.
            .sssssss.
            .........
            """, "r=cookie1 p=. t=. b=cookie2 s=crate1", "r=red1 p=. t=ivy1 b=blue2 s=nut1", "r=glaze p=. t=~rope1 b=pail s=crate1 +Popsicle:9"),

        .. Picture("A garden fence with a gate", """
            .........
            .f.f.f.f.
            fffffffff
            .f.f.f.f.
            fffffffff
            .........
            ...ggg...
            .........
            """, "f=crate1 g=carpet1", "f=crate1 g=ivy2", "f=acorn g=green1", "f=barrel1 g=flower"),

        .. Picture("Steps up to a temple", """
            ....r....
            ..rrrrr..
            .rrrrrrr.
            ..p.p.p..
            ..p.p.p..
            ..p.p.p..
            .sssssss.
            sssssssss
            .........
            """, "r=ice1 p=crate1 s=.", "r=clay p=nut1 s=.", "r=. p=gem1 s=nut1", "r=. p=shell s=gem1"),

        .. Picture("A wooden gate, barred twice", """
            p.......p
            p.......p
            pbbbbbbbp
            p.......p
            p.......p
            pbbbbbbbp
            p.......p
            .........
            """, "p=. b=crate2", "p=acorn b=chain +Match2:30", "p=. b=cookie3", "p=gem1 b=rope1"),

        .. Picture("A well-kept street of three houses", """
            .a..b..c.
            aaabbbccc
            .a..b..c.
            .a..b..c.
            .........
            .........
            sssssssss
            -.......-
            """, "a=red1 b=blue1 c=green1 s=.", "a=purple1 b=yellow1 c=red1 s=carpet1", "a=cookie1 b=crate1 c=nut1 s=."),

        .. Picture("A barn full of hay", """
            ...rrr...
            ..rrrrr..
            .rr...rr.
            .r.hhh.r.
            .r.hhh.r.
            .rhhhhhr.
            .rhhhhhr.
            .........
            """, "r=crate1 h=carpet1", "r=red1 h=yellow1", "r=barrel1 h=nut1", "r=nut1 h=crate1"),

        .. Picture("A sundial at noon", """
            --.....--
            -..n.n..-
            .n.....n.
            ....g....
            .n..g..n.
            ....g....
            .n..g..n.
            -..n.n..-
            --.....--
            """, "n=cookie1 g=crate2", "n=yellow1 g=ivy1", "n=gem1 g=acorn", "n=pearl g=barrel1"),
    ];
}
