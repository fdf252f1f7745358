namespace Levels;

// Whoever looks out of the board: its outline is a head, or the whole animal.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Faces =>
    [
        .. Picture("An owl with ringed eyes", """
            ..-----..
            .........
            ooo...ooo
            o-o...o-o
            ooo...ooo
            ....b....
            -...b...-
            -.......-
            --.....--
            """, "o=nut1 b=acorn"),

        .. Picture("A broad smile", """
            --.....--
            -.......-
            ..c...c..
            ..c...c..
            .........
            .r.....r.
            .rr...rr.
            -.rrrrr.-
            --.....--
            """, "c=crate2 r=cookie1"),
    ];
}
