namespace Levels;

// Things to eat, and what they are made with.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Pantry =>
    [
        .. Picture("A birthday cake with three candles", """
            ..f.f.f..
            ..t.t.t..
            .ccccccc.
            .c.....c.
            .ccccccc.
            .........
            .........
            -.......-
            """, "f=ice1 t=cookie1 c=cookie1", "f=red1 t=acorn c=nut1", "f=egg t=gem1 c=gem1", "f=pearl t=rope1 c=barrel1"),

        .. Picture("A cup of hot chocolate, steaming", """
            ...s.s...
            ..s.s....
            .........
            .aaaaaa..
            .abbbbaa.
            .abbbba.a
            .abbbbaa.
            ..aaaa...
            .........
            """, "s=ice1 a=crate1 b=carpet1", "s=ivy1 a=nut1 b=clay", "s=jam a=gem1 b=glaze"),

        .. Picture("An ice-cream cone with a cherry", """
            -...c...-
            ...iii...
            ..iiiii..
            ..iiiii..
            ...www...
            ...www...
            -...w...-
            -.......-
            --.....--
            """, "c=cookie3 i=ice1 w=cookie1", "c=red2 i=clay w=nut1", "c=egg i=gem1 w=crate2", "c=pearl i=ice2 w=cookie2"),

        .. Picture("A lollipop on its stick", """
            -.......-
            ...aaa...
            ..abbba..
            ..abcba..
            ..abbba..
            ...aaa...
            -...s...-
            -...s...-
            -...s...-
            -.......-
            """, "a=ice1 b=. c=cookie3 s=crate1", "a=cookie1 b=carpet1 c=cookie2 s=crate2", "a=clay b=. c=egg s=acorn", "a=gem1 b=jamspot c=jam s=nut1"),

        .. Picture("A cherry pair hangs from its leaf", """
            ....ll...
            ...tll...
            ..t.t....
            ..t..t...
            .aa...bb.
            .aaa.bbb.
            .aaa.bbb.
            .........
            -.......-
            """, "l=ice1 t=crate1 a=cookie1 b=cookie1", "l=ivy1 t=~chain a=red1 b=red1", "l=green1 t=acorn a=shell b=egg", "l=honey t=rope1 a=popcorn b=popcorn +Popcorn:20"),

        .. Picture("A slice of pizza with three olives", """
            ccccccccc
            .........
            .aaaaaaa.
            ..abaaa..
            ..aaaba..
            ...aaa...
            ...aba...
            ....a....
            ---...---
            """, "c=crate1 a=cookie1 b=cookie2", "c=nut1 a=gem1 b=red1", "c=cookie1 a=clay b=gem2"),

        .. Picture("A jar of sweets", """
            --ttttt--
            --.....--
            -.......-
            ..a.b.a..
            ..b.a.b..
            ..a.b.a..
            ..b.a.b..
            -.......-
            --.....--
            """, "t=crate1 a=cookie1 b=ice1", "t=acorn a=red1 b=blue1", "t=flower a=purple2 b=yellow2", "t=barrel1 a=pearl b=gem1"),

        .. Picture("Two fried eggs in the pan", """
            -.......-
            .www.....
            .wyw.www.
            .www.wyw.
            .....www.
            .........
            .ppppppp.
            ....p....
            ....p....
            """, "w=ice1 y=cookie2 p=crate1", "w=clay y=yellow1 p=nut1", "w=carpet1 y=egg p=crate2", "w=glaze y=egg p=barrel1"),

        .. Picture("Bread fresh from the oven", """
            -..aaa..-
            ..aaaaa..
            .aabababa
            .aababab.
            .aaaaaaa.
            .........
            .........
            sssssssss
            .........
            """, "a=cookie1 b=crate1 s=ice1", "a=cookie1 b=nut1 s=ivy1", "a=gem1 b=acorn s=cookie1"),

        .. Picture("A pot of honey with its dipper", """
            .......d.
            .......d.
            .ppppppd.
            ..pppp.d.
            .pp..pp..
            .p.hh.p..
            .p.hh.p..
            .pppppp..
            .........
            """, "p=crate1 h=cookie3 d=ice1", "p=nut1 h=honey d=acorn", "p=gem1 h=honey d=rope1"),

        .. Picture("An apple with a worm", """
            ....t....
            ...t.ll..
            .aaa.aaa.
            .aaaaaaa.
            .aaaawwa.
            .aaaaawa.
            ..aaaaaw.
            ...a.a...
            .........
            """, "t=crate1 l=ice1 a=gem1 w=cookie1", "t=crate1 l=ivy1 a=clay w=green1", "t=~rope1 l=flower a=nut1 w=gem1"),

        .. Picture("A carrot in its bed", """
            ..l.l.l..
            ...lll...
            ccccacccc
            ...aaa...
            ...aaa...
            ....a....
            ....a....
            .........
            -.......-
            """, "l=ice1 a=cookie1 c=crate1", "l=ivy1 a=nut1 c=carpet1", "l=green1 a=gem1 c=cookie1", "l=flower a=barrel1 c=kennel1"),

        .. Picture("A mushroom after the rain", """
            --.....--
            -.hhhhh.-
            .hhdhdhh.
            .hdhhhdh.
            .hhhhhhh.
            ....s....
            ...sss...
            ...sss...
            ggggggggg
            """, "h=crate1 d=cookie1 s=cookie1 g=.", "h=clay d=nut1 s=crate1 g=ivy1", "h=gem1 d=egg s=acorn g=."),

        .. Picture("A gingerbread man", """
            ---...---
            --.aaa.--
            --.aea.--
            ...aaa...
            .aaabaaa.
            ....a....
            ...aba...
            ..aa.aa..
            ..a...a..
            .........
            """, "a=cookie1 e=ice1 b=ice1", "a=cookie1 e=red1 b=green1", "a=cookie1 e=gem1 b=pearl"),

        .. Picture("A knife and a fork beside the plate", """
            f.f.....k
            f.f.....k
            fff.pp..k
            .f.pppp.k
            .f.pppp.k
            .f..pp...
            .f......k
            .f......k
            .........
            """, "f=crate1 k=crate1 p=carpet1", "f=nut1 k=acorn p=clay", "f=gem1 k=gem1 p=glaze"),

        .. Picture("A bunch of grapes", """
            ....t....
            ..lltll..
            .a.a.a.a.
            ..a.a.a..
            .........
            ..a.a.a..
            ...a.a...
            ....a....
            -.......-
            """, "t=crate1 l=ice1 a=cookie1", "t=acorn l=ivy1 a=purple1", "t=flower l=green1 a=nut1", "t=egg l=moss a=pearl"),

        .. Picture("A melon, cut open", """
            .........
            rrrrrrrrr
            r.s.s.s.r
            .r.s.s.r.
            .rr.s.rr.
            ..rrrrr..
            .........
            ---...---
            """, "r=ice1 s=cookie1", "r=ivy1 s=acorn", "r=green1 s=shell", "r=gem1 s=oyster"),

        .. Picture("A burger with everything", """
            -.......-
            ..aaaaa..
            .aaaaaaa.
            .ggggggg.
            .mmmmmmm.
            .........
            .aaaaaaa.
            .........
            -.......-
            """, "a=cookie1 g=ice1 m=carpet1", "a=cookie1 g=ivy1 m=red1", "a=nut1 g=green1 m=glaze", "a=barrel1 g=moss m=jamspot"),
    ];
}
