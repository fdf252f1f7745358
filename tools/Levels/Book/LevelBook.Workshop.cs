namespace Levels;

// Pictures with large things in them.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Workshop =>
    [
        .. Picture("A claw hammer", """
            .......--
            cccccc..-
            cccccc...
            .......-.
            --...----
            --...----
            --...----
            --...----
            --...----
            """, "c=crate2 4"),
    ];
}
