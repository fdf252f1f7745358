namespace Levels;

// Large things to eat and to drink.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Snacks =>
    [
        .. Picture("Grapes, ripe for the picking", """
            ....s....
            .ll.s.ll.
            ..llsll..
            .ggggggg.
            ..ggggg..
            .ggggggg.
            ..ggggg..
            ...ggg...
            ....g....
            .........
            """, "g=gem1 s=~crate1 l=~green1 4"),

        .. Picture("A cup of tea on its saucer", """
            .......--
            .........
            .ccccc.-.
            .ccccc.-.
            .ccccc...
            -.....---
            ggggggggg
            -ggggggg-
            """, "c=blue1 g=nut1 through 4"),

        .. Picture("A piece of cheese with a red rind", """
            -------.c
            -----...c
            ---.....c
            .....-..c
            ..-.....c
            .....-..c
            .-......c
            ccccccccc
            """, "c=clay through 4"),

        .. Picture("A fried egg in its pan", """
            --.....--
            -.iiiii.-
            .iiyyyii.
            .iiyyyii.
            .iiyyyii.
            -.iiiii.-
            -.......-
            --.....--
            ---nnn---
            ---nnn---
            """, "i=ice1 y=cookie2 n=~crate1 4"),

        .. Picture("Three eggs in a nest", """
            .........
            ..e.e.e..
            c.......c
            ccccccccc
            .ccccccc.
            ..ccccc..
            .........
            """, "e=egg c=crate1 4"),

        .. Picture("A sweet with twisted ends", """
            ---...---
            t-.....-t
            tt.ggg.tt
            tt.ggg.tt
            tt.ggg.tt
            tt.ggg.tt
            t-.....-t
            ---...---
            """, "t=clay g=gem1 4"),

        .. Picture("Two cherries on one stem", """
            ......s..
            .....ss..
            ....s.s..
            ...s...s.
            .jjj..jjj
            .jjj..jjj
            .jjj..jjj
            .........
            .........
            """, "j=jam s=~crate1 4"),

        .. Picture("A tankard with foam on top", """
            iiiiiii--
            iiiiiii--
            .........
            .y.y.y.-.
            .y.y.y.-.
            .y.y.y.-.
            .y.y.y...
            .......--
            .......--
            """, "i=ice1 y=yellow1 through 4"),
    ];
}
