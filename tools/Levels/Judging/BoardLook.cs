using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels.Judging;

/// <summary>What somebody remembers of a level: what lies where, what is to be collected, and of what it is a picture. The rarer something is in the book, the better it is remembered.</summary>
internal sealed class BoardLook
{
    /// <summary>From here on two levels are taken for the same one.</summary>
    public const double TooAlike = 0.6;

    private const int Rows = EliminateConstant.MAX_GRID_HEIGHT, Columns = EliminateConstant.MAX_GRID_WIDTH;
    private const int Stride = Columns + 1; // of the bits: cells that spread don't reach the next row
    private const EliminateItemType Hole = None; // the outline
    private const double HoleWeight = 0.5;

    /// <summary>A word that more ideas have is no subject.</summary>
    private const int MostIdeas = 6;

    private static readonly UInt128 board = Bits(from row in Enumerable.Range(0, Rows) from column in Enumerable.Range(0, Columns) select (row, column));

    private static readonly Dictionary<EliminateItemType, double> rarity = Rarity(LevelBook.Designs.SelectMany(design => Curriculum.TypesOf(design).Select(LevelCheck.TargetOf).Distinct()), LevelBook.Designs.Count);
    private static readonly Dictionary<string, double> subjects = Rarity(LevelBook.Designs.SelectMany(WordsOf), MostIdeas);

    private readonly HashSet<EliminateItemType> goals;
    private readonly HashSet<string> words;
    private readonly double weight;

    /// <summary>The cells of each thing on each page, and the same a few cells aside, as they are and mirrored.</summary>
    private readonly Dictionary<EliminateItemType, UInt128>[] pages;
    private readonly Dictionary<EliminateItemType, UInt128>[][] moved;

    public BoardLook(LevelDesign design)
    {
        goals = [.. design.Plain.targets.Select(target => target.targetType)];
        words = WordsOf(design);
        var things = design.Plain.pages.Select(page => Things(page).Distinct().ToLookup(thing => thing.Type, thing => (thing.Row, thing.Column))).ToArray();
        pages = [.. things.Select(page => page.ToDictionary(cells => cells.Key, Bits))];
        moved = [.. from mirrored in (bool[])[false, true]
                    from up in Enumerable.Range(-3, 7)
                    from right in Enumerable.Range(-2, 5)
                    select things.Zip(design.Plain.pages, (page, data) => page.ToDictionary(cells => cells.Key,
                        cells => Bits(cells.Select(cell => (cell.Row + up, (mirrored ? data.width - 1 - cell.Column : cell.Column) + right))))).ToArray()];
        weight = pages.Sum(page => page.Sum(thing => Weight(thing.Key) * Count(thing.Value)));
    }

    /// <summary>From 0 to 1: half of it is the picture, wherever it lies on the board, and nearly a third its subject, for which two rare words are enough.</summary>
    public double Likeness(BoardLook other) =>
        0.5 * moved.Max(other.Shared) / Math.Max(1, weight + other.weight)
        + 0.2 * goals.Intersect(other.goals).Count() / goals.Union(other.goals).Count()
        + 0.3 * Math.Min(1, words.Intersect(other.words).Sum(word => subjects[word]) / 2);

    /// <summary>The weight of all that lies on the same thing in the other picture, or beside it.</summary>
    private double Shared(Dictionary<EliminateItemType, UInt128>[] others) => pages.Zip(others, (page, other) => page.Sum(thing => !other.TryGetValue(thing.Key, out var cells) ? 0
        : Weight(thing.Key) * (thing.Key == Hole ? 2 * Count(thing.Value & cells) : Count(thing.Value & Near(cells)) + Count(cells & Near(thing.Value))))).Sum();

    private static double Weight(EliminateItemType type) => type == Hole ? HoleWeight : rarity[type];

    private static IEnumerable<(EliminateItemType Type, int Row, int Column)> Things(EliminatePageData page)
    {
        var there = page.grids.Select(grid => (grid.hIndex, grid.wIndex)).ToHashSet();
        var holes = from row in Enumerable.Range(0, page.height) from column in Enumerable.Range(0, page.width) where !there.Contains((row, column)) select (Hole, row, column);
        // Belts and rails are where they lead.
        var items = from item in page.grids.SelectMany(grid => grid.items)
                    where item.itemType > Exchange && item.itemType != EliminateItemType.Random
                    from place in item.pathH.Zip(item.pathW).Append((item.gridH, item.gridW))
                    select (LevelCheck.TargetOf(item.itemType), place.Item1, place.Item2);
        return [.. holes, .. items, .. from block in page.itemControllers from part in block.itemListeners select (LevelCheck.TargetOf(block.itemType), part.gridH, part.gridW)];
    }

    private static HashSet<string> WordsOf(LevelDesign design) =>
        [.. string.Concat(design.Idea.Select(sign => char.IsLetter(sign) ? char.ToLowerInvariant(sign) : ' ')).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word => word.Length > 3 ? word.TrimEnd('s') : word)];

    /// <summary>1 for what one level has, 0 for what all have.</summary>
    private static Dictionary<T, double> Rarity<T>(IEnumerable<T> found, int most) where T : notnull =>
        found.CountBy(thing => thing).ToDictionary(thing => thing.Key, thing => thing.Value > most ? 0 : 1 - Math.Log(thing.Value) / Math.Log(LevelBook.Designs.Count));

    private static UInt128 Bits(IEnumerable<(int Row, int Column)> cells) =>
        cells.Where(cell => cell is { Row: >= 0 and < Rows, Column: >= 0 and < Columns }).Aggregate(UInt128.Zero, (bits, cell) => bits | UInt128.One << cell.Row * Stride + cell.Column);

    private static UInt128 Near(UInt128 cells)
    {
        cells = (cells | cells << 1 | cells >> 1) & board;
        return (cells | cells << Stride | cells >> Stride) & board;
    }

    private static int Count(UInt128 cells) => (int)UInt128.PopCount(cells);
}
