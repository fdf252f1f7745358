namespace Levels;

// Toys, clothes and small things from the cupboard.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Toybox =>
    [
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
            """, "l=red2 c=blue1 a=. b=nut1 h=red1 f=blue1"),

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
            """, "s=crate1 d=cookie1 x=ice1"),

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
            """, "d=drop u=purple1 h=acorn"),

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
            """, "f=yellow1 c=clay h=nut1"),
    ];
}
