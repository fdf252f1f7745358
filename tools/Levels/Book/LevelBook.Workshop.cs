namespace Levels;

// Pictures with large things in them.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Workshop =>
    [
        .. Picture("A window with four panes", """
            .........
            .aa.f.aa.
            .aa.f.aa.
            ffffffff.
            .aa.f.aa.
            .aa.f.aa.
            ....f....
            .........
            """, "a=honey f=ice1"),
    ];
}
