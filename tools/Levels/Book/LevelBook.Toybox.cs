namespace Levels;

// Toys, clothes and small things from the cupboard.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Toybox =>
    [
        .. Picture("A kite with a tail of ribbons", """
            ....a....
            ...aab...
            ..aaabb..
            ..aaabb..
            ...bba...
            ....b....
            ...t.....
            ....t....
            ...t.t...
            """, "a=cookie1 b=ice1 t=.", "a=red1 b=blue1 t=acorn", "a=gem1 b=clay t=.", "a=pearl b=glaze t=red1"),

        .. Picture("A tin robot", """
            ....l....
            ..ccccc..
            ..c.c.c..
            ..ccccc..
            .a.bbb.a.
            .a.bhb.a.
            .a.bbb.a.
            ...f.f...
            ..ff.ff..
            """, "l=ice1 c=crate1 a=. b=cookie1 h=cookie2 f=crate1", "l=red2 c=blue1 a=. b=nut1 h=red1 f=blue1", "l=acorn c=nut1 a=. b=crate1 h=gem1 f=nut1", "l=pearl c=barrel1 a=. b=purple1 h=egg f=barrel1"),

        .. Picture("A drum and its sticks", """
            .s.....s.
            ..s...s..
            ...s.s...
            .ddddddd.
            .d.....d.
            .x.x.x.x.
            .d.....d.
            .ddddddd.
            .........
            """, "s=crate1 d=cookie1 x=ice1", "s=acorn d=red1 x=.", "s=gem1 d=nut1 x=clay", "s=barrel1 d=kennel1 x=pearl"),

        .. Picture("A crown with three jewels", """
            j...j...j
            a...a...a
            aa.aaa.aa
            aaaaaaaaa
            aa.a.a.aa
            aaaaaaaaa
            .........
            .........
            """, "j=cookie2 a=ice1", "j=red2 a=yellow1", "j=gem2 a=gem1", "j=pearl a=gem1"),

        .. Picture("A heart with an arrow through it", """
            --..-..--
            -.aa.aa.p
            .aaaaaap.
            .aaaaapa.
            ..aaapa..
            ..tapa...
            .tt.a....
            ttt......
            """, "a=ice1 p=crate1 t=cookie1", "a=red1 p=ivy1 t=acorn", "a=nut1 p=gem1 t=red1", "a=gem1 p=barrel1 t=shell"),

        .. Picture("The key to the attic", """
            ..kkk....
            .k...k...
            .k...k...
            ..kkk....
            ...k.....
            ...k.....
            ...kkk...
            ...k.....
            ...kkk...
            """, "k=cookie1", "k=crate2", "k=acorn", "k=gem1", "k=shell"),

        .. Picture("A padlock on the treasure", """
            ---sss---
            --s...s--
            --s...s--
            .bbbbbbb.
            .bb.k.bb.
            .bb.k.bb.
            .bbbbbbb.
            .........
            -.......-
            """, "s=crate1 b=chain k=cookie3 +Match1:25", "s=ice1 b=cookie1 k=cookie3", "s=acorn b=nut1 k=egg", "s=gem1 b=rope1 k=pearl", "s=barrel1 b=blue1 k=gem2"),

        .. Picture("An umbrella in the rain", """
            d..d..d..
            ...uuu..d
            ..uuuuu..
            .uuuuuuu.
            u..u.u..u
            ....h....
            ....h....
            ..h.h....
            ..hhh....
            """, "d=. u=cookie1 h=crate1", "d=drop u=purple1 h=acorn", "d=. u=clay h=nut1", "d=ice1 u=gem1 h=rope1", "d=. u=gem1 h=shell"),

        .. Picture("An hourglass running out", """
            fffffffff
            .sssssss.
            -.sssss.-
            --..s..--
            --.....--
            -...s...-
            ..sssss..
            fffffffff
            """, "f=. s=crate1", "f=crate1 s=clay", "f=. s=cookie1", "f=acorn s=yellow1", "f=gem1 s=glaze"),

        .. Picture("A bell that rings in the evening", """
            ....r....
            ...bbb...
            ..bbbbb..
            ..bbbbb..
            ..bbbbb..
            .bbbbbbb.
            .........
            ....k....
            .........
            """, "r=crate1 b=cookie1 k=cookie3", "r=~chain b=yellow1 k=nut2", "r=acorn b=clay k=egg", "r=rope1 b=gem1 k=pearl"),

        .. Picture("A present with a big bow", """
            .bb...bb.
            .b.b.b.b.
            ..bbbbb..
            aaaabaaaa
            aaaabaaaa
            ....b....
            aaaabaaaa
            aaaabaaaa
            .........
            """, "b=cookie1 a=crate1", "b=red1 a=ice1", "b=nut1 a=clay", "b=gem1 a=nut1", "b=pearl a=gem1"),

        .. Picture("A pair of glasses", """
            .........
            .aaa.aaa.
            a...a...a
            a.b.a.b.a
            a...a...a
            .aaa.aaa.
            .........
            ---...---
            """, "a=crate1 b=cookie3", "a=nut1 b=blue2", "a=gem1 b=egg", "a=barrel1 b=pearl"),

        .. Picture("A winter boot", """
            .fffff.--
            ..aaa..--
            ..aaa..--
            ..aaa....
            ..aaaaa..
            ..aaaaaa.
            .sssssss.
            .........
            """, "f=ice1 a=cookie1 s=crate1", "f=clay a=red1 s=nut1", "f=glaze a=acorn s=crate1", "f=pearl a=barrel1 s=crate1"),

        .. Picture("A striped jumper", """
            .aa...aa.
            aaaaaaaaa
            bb.bbb.bb
            aa.aaa.aa
            ...bbb...
            ...aaa...
            ...bbb...
            .........
            """, "a=ice1 b=cookie1", "a=red1 b=yellow1", "a=blue1 b=glaze", "a=purple1 b=nut1"),

        .. Picture("A magnet pulls two nails", """
            .aaaaaaa.
            aaaaaaaaa
            aaa...aaa
            aaa...aaa
            bbb...bbb
            .........
            .n.....n.
            .n.....n.
            .........
            """, "a=ice1 b=cookie1 n=crate1", "a=red1 b=crate1 n=nut1", "a=clay b=gem1 n=acorn", "a=gem1 b=blue1 n=shell"),

        .. Picture("An open book", """
            .........
            aaa.s.aaa
            ...asa...
            aaa.s.aaa
            ...asa...
            aaa.s.aaa
            ...asa...
            ....s....
            """, "a=ice1 s=crate1", "a=clay s=red1", "a=gem1 s=acorn", "a=gem1 s=egg"),

        .. Picture("A candle in its holder", """
            ....f....
            ...fff...
            ....f....
            ...ccc...
            ...ccc...
            ...ccc..h
            ...ccc.h.
            .hhhhhhh.
            .........
            """, "f=ice1 c=cookie1 h=crate1", "f=yellow1 c=clay h=nut1", "f=egg c=ice2 h=acorn", "f=pearl c=crate1 h=nut1"),
    ];
}
