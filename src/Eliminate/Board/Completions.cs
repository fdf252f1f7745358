namespace EliminateModule;

/// <summary>What a cell must not get if it is not to complete a match.</summary>
internal static class Completions
{
    // The other cells of a line of three or a square through the cell.
    private static readonly (int H, int W)[][] patterns =
    [
        [(2, 0), (1, 0)], [(1, 0), (-1, 0)], [(-1, 0), (-2, 0)], [(0, 2), (0, 1)], [(0, 1), (0, -1)], [(0, -1), (0, -2)],
        [(1, 0), (1, 1), (0, 1)], [(0, 1), (-1, 1), (-1, 0)], [(-1, 0), (-1, -1), (0, -1)], [(0, -1), (1, -1), (1, 0)],
    ];

    /// <param name="typeAt">The type at so many rows and columns from the cell; none where nothing stands.</param>
    public static IEnumerable<EliminateItemType> TypesAround(Func<int, int, EliminateItemType> typeAt)
    {
        foreach (var pattern in patterns)
        {
            var type = typeAt(pattern[0].H, pattern[0].W);
            if (type != EliminateItemType.None && Array.TrueForAll(pattern, offset => typeAt(offset.H, offset.W) == type)) yield return type;
        }
    }
}
