using static EliminateModule.EliminateItemType;

namespace Levels;

// Things to smile at: beasts, breakfasts and what lies in a drawer, each with one goal in its middle.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Wonders =>
    [
        .. Picture("A tart with a heart of jam", """
            --c.c.c--
            -c.....c-
            c..j.j..c
            ..jjjjj..
            c..jjj..c
            ....j....
            c.......c
            -c.....c-
            --c.c.c--
            """, "c=~cookie1 j=jam 4"),

        .. Picture("A teddy with a jelly bear in its tummy", """
            -..---..-
            .........
            ..-...-..
            ...nnn...
            -...n...-
            --.....--
            -..abb..-
            ...bbb...
            ...bbb...
            -..bbb..-
            -..bbb..-
            ...bbb...
            """, "a=carpet2+bear3x6 b=carpet2 n=~nut2 through"),

        .. Picture("A balloon with red stripes", """
            --.....--
            -.r.r.r.-
            ..r.r.r..
            ..r.r.r..
            ..r.r.r..
            -.r.r.r.-
            --.....--
            ---.-.---
            ---.-.---
            ---ccc---
            ---ccc---
            """, "r=red1 c=crate1 4"),

        .. Picture("An anchor on the seabed", """
            ---...---
            ---.-.---
            ---...---
            .........
            .........
            ---...---
            g--...--g
            gg-...-gg
            ggg...ggg
            -ggggggg-
            --ggggg--
            """, "g=gem1 through 4"),

        .. Picture("A hen sits on her nest", """
            -rr------
            -..----..
            c..---...
            -........
            -........
            -........
            -.e.e.e.-
            -nnnnnnn-
            """, "r=~red1 c=~yellow1 e=egg n=crate1 4"),
    ];
}
