namespace Levels;

// Ropes, barrels, moss, chains and old stones: what lies in cellars and harbours.
internal static partial class LevelBook
{
    private static IEnumerable<LevelDesign> Cellar =>
    [
        .. Picture("A mouse hole in the cellar wall", """
            wwwwwwwww
            wwwwwwwww
            www...www
            ww..m..ww
            ww.....ww
            .........
            ..c...c..
            .........
            """, "w=clay m=shell c=cookie1"),
    ];
}
