using EliminateModule;

namespace Levels.Judging;

/// <summary>What somebody remembers of a level: what lies where, and what is to be collected.</summary>
internal sealed class BoardLook
{
    /// <summary>From here on two levels are taken for the same one.</summary>
    public const double TooAlike = 0.65;

    private const int Rows = EliminateConstant.MAX_GRID_HEIGHT, Columns = EliminateConstant.MAX_GRID_WIDTH;
    private const int Hole = -1, Plain = 0, ObstacleWeight = 4;

    private readonly int[][,] pages, mirrored;
    private readonly HashSet<EliminateItemType> goals;

    public BoardLook(LevelDesign design)
    {
        goals = [.. design.Plain.targets.Select(target => target.targetType)];
        pages = [.. design.Plain.pages.Select(Read)];
        mirrored = [.. pages.Select(Mirror)];
    }

    /// <summary>From 0 to 1.</summary>
    public double Likeness(BoardLook other)
    {
        double cells = Math.Max(Share(pages, other.pages), Share(mirrored, other.pages));
        return 0.7 * cells + 0.3 * goals.Intersect(other.goals).Count() / goals.Union(other.goals).Count();
    }

    /// <summary>The share of the cells that look alike; what holds an obstacle counts more.</summary>
    private static double Share(int[][,] one, int[][,] other)
    {
        int alike = 0, all = 0;
        for (int page = 0; page < Math.Max(one.Length, other.Length); page++)
            for (int row = 0; row < Rows; row++)
                for (int column = 0; column < Columns; column++)
                {
                    int a = page < one.Length ? one[page][row, column] : Hole, b = page < other.Length ? other[page][row, column] : Hole;
                    if ((a, b) is (Hole, Hole)) continue;
                    int weight = a > Plain || b > Plain ? ObstacleWeight : 1;
                    all += weight;
                    if (a == b) alike += weight;
                }
        return (double)alike / all;
    }

    private static int[,] Read(EliminatePageData page)
    {
        var cells = new int[Rows, Columns];
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++) cells[row, column] = Hole;
        foreach (var grid in page.grids)
            cells[grid.hIndex, grid.wIndex] = grid.items.Select(item => item.itemType).Where(type => type > EliminateItemType.Exchange && type != EliminateItemType.Random)
                .Select(type => (int)LevelCheck.TargetOf(type)).DefaultIfEmpty(Plain).Max();
        foreach (var block in page.itemControllers)
            foreach (var part in block.itemListeners) cells[part.gridH, part.gridW] = (int)LevelCheck.TargetOf(block.itemType);
        return cells;
    }

    private static int[,] Mirror(int[,] page)
    {
        int width = Enumerable.Range(0, Columns).Last(column => Enumerable.Range(0, Rows).Any(row => page[row, column] != Hole)) + 1;
        var cells = (int[,])page.Clone();
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < width; column++) cells[row, column] = page[row, width - 1 - column];
        return cells;
    }
}
