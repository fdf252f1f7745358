namespace Levels;

// Through the year: garden, harvest, storm and snow.
internal static partial class LevelBook
{
    /// <summary>Everything flies to the right.</summary>
    private static string Gale => string.Join('\n', Enumerable.Repeat(">>>>>>>>>", 8));

    private static IEnumerable<LevelDesign> Seasons =>
    [
        .. Picture("A bird's nest with three eggs", """
            .........
            ..e.e.e..
            n.......n
            nnnnnnnnn
            .nnnnnnn.
            ..nnnnn..
            ....t....
            ....t....
            """, "e=egg n=cookie1 t=ivy1"),
    ];
}
