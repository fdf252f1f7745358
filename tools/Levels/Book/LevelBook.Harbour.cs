namespace Levels;

// Ships and other vehicles, and what lives in the sea.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Harbour =>
    [
        .. Picture("A sailing boat", """
            ....m....
            ...sm....
            ..ssmss..
            .sssmsss.
            ....m....
            hhhhhhhhh
            .hhhhhhh.
            ..hhhhh..
            .........
            """, "m=crate1 s=ice1 h=cookie1", "m=crate1 s=red1 h=crate1", "m=acorn s=clay h=nut1", "m=barrel1 s=glaze h=barrel1"),

        .. Picture("An anchor on its chain", """
            ....r....
            ...r.r...
            ....r....
            ..aaaaa..
            ....a....
            a...a...a
            aa..a..aa
            .aaaaaaa.
            ...aaa...
            """, "r=ice1 a=crate1", "r=chain a=cookie1", "r=acorn a=blue1", "r=rope1 a=gem1"),

        .. Picture("A crab with its claws up", """
            cc.....cc
            c.......c
            .c.e.e.c.
            ..ccccc..
            ..ccccc..
            .c.ccc.c.
            c.c...c.c
            .........
            """, "c=cookie1 e=ice2", "c=red1 e=acorn", "c=red1 e=egg", "c=shell e=oyster"),

        .. Picture("A whale blows", """
            .d...d...
            ..d.d....
            ...d.....
            ..bbbb..b
            .bbbbbb.b
            .bebbbbbb
            .bbbbbbb.
            ..bbbbb..
            .........
            """, "d=. b=cookie1 e=cookie3", "d=ice1 b=blue1 e=nut2", "d=drop b=clay e=egg", "d=shell b=gem1 e=pearl"),

        .. Picture("A starfish in the sand", """
            ....a....
            ....a....
            ...aaa...
            aaaabaaaa
            .aabbbaa.
            ..aabaa..
            ..aa.aa..
            .aa...aa.
            .........
            """, "a=crate1 b=cookie1", "a=ivy1 b=red1", "a=gem1 b=shell", "a=gem1 b=pearl"),

        .. Picture("An octopus and its eight arms", """
            ...hhh...
            ..hhhhh..
            ..hehehh.
            ..hhhhh..
            a.a.a.a.a
            a.a.a.a.a
            .a.a.a.a.
            .........
            """, "h=ice1 e=cookie2 a=.", "h=purple1 e=nut1 a=.", "h=clay e=gem1 a=ivy1", "h=gem1 e=egg a=."),

        .. Picture("A turtle on its way to the water", """
            .........
            ..sssss.h
            .sasasahh
            .ssasass.
            .sasasas.
            ..sssss..
            .f.....f.
            .........
            """, "s=gem1 a=crate1 h=ice1 f=cookie1", "s=clay a=nut1 h=green1 f=green1", "s=green1 a=gem1 h=acorn f=acorn", "s=gem1 a=shell h=shell f=."),

        .. Picture("An island with a palm", """
            .ll.ll...
            l..ll.l..
            ..lt.l...
            ...t.....
            ...t..n..
            ...t.....
            ..sssss..
            .sssssss.
            .........
            """, "l=ice1 t=crate1 n=cookie2 s=carpet1", "l=ivy1 t=crate1 n=nut2 s=.", "l=green1 t=nut1 n=nut2 s=glaze", "l=moss t=barrel1 n=shell s=."),

        .. Picture("A submarine and its periscope", """
            ....pp...
            ....p....
            ...ppp...
            .bbbbbbb.
            bbwbwbwbb
            .bbbbbbb.
            .........
            .........
            """, "p=crate1 b=ice1 w=cookie1", "p=acorn b=yellow1 w=nut1", "p=gem1 b=clay w=blue1", "p=barrel1 b=gem1 w=egg"),

        .. Picture("A hot-air balloon with sandbags", """
            -.......-
            ..aabaa..
            .aabbbaa.
            .aabbbaa.
            ..aabaa..
            ...r.r...
            ...ccc...
            .s.ccc.s.
            .........
            """, "a=ice1 b=cookie1 r=. c=crate1 s=crate1", "a=red1 b=yellow1 r=. c=crate1 s=acorn", "a=clay b=gem1 r=chain c=nut1 s=.", "a=gem1 b=. r=rope1 c=barrel1 s=egg"),

        .. Picture("A tractor with one big wheel", """
            .........
            ..cccc...
            ..c..c.p.
            ..c..ccp.
            .aaacccc.
            aa.aaccc.
            a.b.a.dd.
            aa.aa.dd.
            .aaa.....
            """, "c=cookie1 p=crate1 a=crate1 b=ice1 d=cookie1", "c=green1 p=acorn a=nut1 b=. d=nut1", "c=red1 p=egg a=gem1 b=. d=gem1"),

        .. Picture("A car with two wheels and a lamp", """
            .........
            ...ccc...
            ..c...c..
            .c.....c.
            ccccccccl
            ccccccccc
            .ww...ww.
            .ww...ww.
            .........
            """, "c=cookie1 l=ice1 w=crate1", "c=red1 l=yellow2 w=honey", "c=gem1 l=egg w=moles", "c=nut1 l=gem1 w=jugs"),

        .. Picture("A rocket on its fire", """
            ....n....
            ...rrr...
            ...rwr...
            ...rrr...
            ...rrr...
            ..frrrf..
            .ff...ff.
            ...bbb...
            ....b....
            """, "n=cookie1 r=crate1 w=ice1 f=cookie1 b=.", "n=red1 r=blue1 w=nut1 f=red1 b=.", "n=egg r=glaze w=gem1 f=acorn b=clay", "n=gem1 r=crate1 w=nut1 f=yellow1 b=."),

        .. Picture("A seahorse", """
            ---.aa---
            --.aaea--
            --.aa..--
            -.aaa..--
            ..baa...-
            .bba....-
            ..ba.a..-
            ...aa...-
            --.....--
            """, "a=cookie1 e=crate1 b=ice1", "a=yellow1 e=nut1 b=ivy1", "a=gem1 e=egg b=acorn", "a=shell e=pearl b=moss"),
    ];
}
