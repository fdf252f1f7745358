using EliminateModule;

namespace Levels.Playing;

/// <summary>
/// What matches can get at, one thing after the other. The cells below what stands may never fill again once their first pieces have gone,
/// and then only a special helps.
/// </summary>
internal sealed class Reach
{
    private static readonly (int H, int W)[] sides = [(0, 1), (1, 0), (0, -1), (-1, 0)];

    private static readonly EliminateItemType[] matches = [EliminateItemType.All, EliminateItemType.Match1, EliminateItemType.Match2, EliminateItemType.Match3, EliminateItemType.Match4, EliminateItemType.Match5];

    private readonly LevelInPlay game;
    private readonly HashSet<EliminateGrid> standing = [];
    private readonly HashSet<EliminateGrid> fed = [];

    private Reach(LevelInPlay game) => this.game = game;

    public static IEnumerable<string> FaultsOf(string text)
    {
        using var game = new LevelInPlay(text, seed: 1);
        var reach = new Reach(game);
        var blocks = game.Cells.Where(Stands).GroupBy(cell => (object?)cell.GetMatchItem()!.itemController ?? cell).ToList();
        do
        {
            reach.standing.Clear();
            reach.standing.UnionWith(blocks.SelectMany(block => block));
            reach.Feed();
        }
        while (blocks.RemoveAll(block => block.Any(reach.IsHit)) > 0);
        foreach (var block in blocks.Where(block => reach.IsWanted(block.First()))) yield return $"no match reaches the {TypeOf(block.First())} at row {block.First().hIndex}, column {block.First().wIndex} once the pieces around it have gone";
    }

    /// <summary>And stands. Penguins fall, though they have several cells.</summary>
    private static bool Stands(EliminateGrid cell) => cell.GetMatchItem() is { } item && (item.itemController is not null || !item.enableFall)
        && TypeOf(cell) is not EliminateItemType.Penguin;

    private bool IsWanted(EliminateGrid cell) => game.Manager.IsTarget(TypeOf(cell));

    private static EliminateItemType TypeOf(EliminateGrid cell) => (cell.GetMatchItem()!.GetItemController() ?? cell.GetMatchItem()!).GetItemType();

    /// <summary>Where pieces come in, and wherever they go from there.</summary>
    private void Feed()
    {
        fed.Clear();
        var open = new Queue<EliminateGrid>(game.Cells.Where(cell => cell.ExistSpawner()));
        while (open.TryDequeue(out var cell))
        {
            if (standing.Contains(cell) || !fed.Add(cell)) continue;
            if (cell.ExistPortal(out _, out _, out var far)) open.Enqueue(far!);
            cell.GetNextGrids(out var nexts, out _);
            foreach (var next in nexts) open.Enqueue(next);
        }
    }

    /// <summary>By a match beside it, or by whatever else it listens to. What rides on a belt comes past one.</summary>
    private bool IsHit(EliminateGrid cell) => cell.ExistConveyBelt() || !matches.Any(cell.GetMatchItem()!.MatchInfluence) || Beside(cell).Any(Matches);

    private bool Matches(EliminateGrid cell) => fed.Contains(cell)
        && StartingBoard.Shapes.Any(shape => shape.All(step => game.CellAt(cell.hIndex + step.Row, cell.wIndex + step.Column) is { } other && fed.Contains(other)));

    private IEnumerable<EliminateGrid> Beside(EliminateGrid cell) => sides.Select(side => game.CellAt(cell.hIndex + side.H, cell.wIndex + side.W)).OfType<EliminateGrid>();
}
