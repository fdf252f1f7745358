namespace Levels;

// Houses that work: what bakes, washes, pays out or is packed in boxes.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Bakery =>
    [
        .. Picture("Bees in a sunflower", """
            ...p.p...
            ..ppppp..
            .pp.h.pp.
            .pph.hpp.
            ..ppppp..
            ...p.p...
            .........
            .........
            """, "p=yellow1 h=~hive 4 +Match6:12"),

        .. Picture("Three hives under the roof of the bee house", """
            ....r....
            ..rrrrr..
            .rrrrrrr.
            .........
            .h..h..h.
            .........
            .sssssss.
            .........
            """, "r=ice1 h=~hive s=nut1 4 +Match6:15"),

        .. Picture("A popsicle for everybody in the heat", """
            ..aaaaa..
            ..aaaaa..
            ..aaaaa..
            ..aaaaa..
            ....p....
            ....p....
            .........
            .........
            """, "a=ice1 p=~pail +Popsicle:9"),

        .. Picture("A bathtub full of foam", """
            .s..s..s.
            .........
            aa.....aa
            aa.....aa
            .aaaaaaa.
            .aaaaaaa.
            ..b...b..
            .........
            """, "s=~soap a=nut1 b=acorn"),

        .. Picture("A tower of tins at the fair", """
            ........
            ...tt...
            ...tt...
            ..tttt..
            ..tttt..
            ........
            bbb..bbb
            ........
            """, "t=tin b=crate1"),

        .. Picture("The washing machine turns", """
            .aaaaaa.
            .a....a.
            a......a
            a..dd..a
            a..dd..a
            a......a
            .a....a.
            .aaaaaa.
            """, page => page.Belts(Ring(2, 2, 5, 5)), "a=ice1 d=laundry", "a=clay d=honey"),

        .. Picture("Jam jars on two long shelves", """
            .........
            .j.j.j.j.
            sssssssss
            .........
            j.j.j.j.j
            sssssssss
            .........
            .........
            """, "j=jam s=~nut1"),

        .. Picture("A slice of toast with jam", """
            ..aa.aa..
            .aaaaaaa.
            .a.....a.
            .a.j.j.a.
            .a.....a.
            .a..j..a.
            .a.....a.
            .aaaaaaa.
            .........
            """, "a=cookie1 j=jam"),

        .. Picture("Three scoops in a tall glass", """
            .........
            .g.iii.g.
            .g.iii.g.
            .g.iii.g.
            .g.iii.g.
            .gg...gg.
            ...ggg...
            ....g....
            ..ggggg..
            """, "i=lemonade g=crate1"),

        .. Picture("A chandelier over the ballroom", """
            ....a....
            ....a....
            .aaaaaaa.
            lll.a.lll
            lll...lll
            lll...lll
            .........
            ..ddddd..
            .........
            """, "a=crate1 l=lamps d=."),
    ];
}
