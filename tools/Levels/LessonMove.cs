using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>The first move of a lesson: a line of three that hits what the lesson speaks of. Rows count from below.</summary>
/// <param name="Wanted">The colour that a blanket or a rocket wants, or that the picture has there; none where any will do.</param>
/// <param name="Other">The colour of the picture where the line will be; none where any will do.</param>
internal sealed record LessonMove((int Row, int Column) From, (int Row, int Column) To, (int Row, int Column)[] Others, EliminateItemType Wanted, EliminateItemType Other)
{
    // What lies below a piece or on it and is hit by a match there. In those of the second kind pieces don't move.
    private static readonly HashSet<EliminateItemType>
        ground = [UnderGrass1, UnderGrass2, CeramicTile, Grass, Jam, Letter1x2, Letter2x1, Letter2x4, Letter4x2, Letter3x6, Letter6x3],
        holding = [Locker, Locker1, Locker2, CoverIce1, CoverIce2];

    /// <summary>The one that hits it in most places, near the middle. None where no line of pieces lies close enough.</summary>
    public static LessonMove? Find(EliminatePageData page, Thing thing)
    {
        var cells = page.grids.ToDictionary(cell => (cell.hIndex, cell.wIndex), cell => cell.items.Select(item => item.itemType).ToHashSet());
        foreach (var block in page.itemControllers)
            foreach (var part in block.itemListeners.Append(block))
                if (cells.TryGetValue((part.gridH, part.gridW), out var types)) types.Add(block.itemType);
        var walls = new PageWalls(page);
        var held = page.grids.SelectMany(cell => cell.items).SelectMany(HeldBy).ToHashSet();
        var collector = page.grids.SelectMany(cell => cell.items).FirstOrDefault(item => Curriculum.Of(item.itemType) == thing && item.collectData.collectType != None);
        var wanted = collector?.collectData.collectType ?? None;
        int fromAfar = collector is null ? 0 : 1; // pieces fly to a blanket or a rocket wherever they are matched
        var taught = cells.Where(cell => cell.Value.Any(type => Curriculum.Of(type) == thing)).ToDictionary(cell => cell.Key, cell => cell.Value.Any(type => Curriculum.Of(type) == thing && (ground.Contains(type) || holding.Contains(type))));

        var moves = from to in cells.Keys
                    where Moves(to)
                    from along in ((int Up, int Right)[])[(0, 1), (1, 0), (0, -1), (-1, 0)]
                    from inner in (bool[])(along is { Up: >= 0, Right: >= 0 } ? [true, false] : [false]) // the piece comes between the others, or to their end
                    let others = ((int, int)[])[Next(to, along, inner ? -1 : 2), Next(to, along, 1)]
                    from start in ((int, int)[])[Next(to, (along.Right, along.Up), 1), Next(to, (along.Right, along.Up), -1), Next(to, along, -1)]
                    where !others.Contains(start) && Moves(start) && Array.TrueForAll(others, Matches) && !walls.Between(start, to)
                    let drawn = ((int, int)[])[start, .. others]
                    let same = drawn.Select(Drawn).Append(wanted).Where(colour => colour != None).Distinct().ToArray()
                    where same.Length < 2 && (Drawn(to) == None || !same.Contains(Drawn(to)))
                    let hits = Hits([to, .. others]) + fromAfar
                    where hits > 0
                    orderby drawn.Append(to).All(place => Drawn(place) == None) descending, inner descending, hits * 10 - Math.Abs(to.wIndex - (page.width - 1) / 2.0) * 2 - to.hIndex * 0.5 descending, to, along, start
                    select new LessonMove(start, to, others, same.FirstOrDefault(None), Drawn(to));
        return moves.FirstOrDefault();

        static (int Row, int Column) Next((int Row, int Column) place, (int Up, int Right) along, int steps) => (place.Row + along.Up * steps, place.Column + along.Right * steps);

        bool Moves((int, int) place) => Matches(place) && !cells[place].Overlaps(holding);

        bool Matches((int, int) place) => !held.Contains(place) && cells.TryGetValue(place, out var types) && types.Any(IsPiece) && types.All(type => IsPiece(type) || type == ConveyerBelt || ground.Contains(type) || holding.Contains(type));

        static bool IsPiece(EliminateItemType type) => type == EliminateItemType.Random || type is >= Match1 and <= Match6;

        EliminateItemType Drawn((int, int) place) => cells[place].FirstOrDefault(type => type is >= Match1 and <= Match6);

        int Hits((int Row, int Column)[] line)
        {
            var cleared = Array.FindAll(line, place => !cells[place].Overlaps(holding)); // what is held only comes free, and hits nothing beside it
            return line.Count(place => taught.GetValueOrDefault(place))
                + cleared.SelectMany(Beside).Distinct().Count(place => taught.TryGetValue(place, out bool isGround) && !isGround && Beside(place).Any(one => cleared.Contains(one) && !walls.Between(place, one)));
        }

        static (int Row, int Column)[] Beside((int Row, int Column) place) => [Next(place, (1, 0), 1), Next(place, (1, 0), -1), Next(place, (0, 1), 1), Next(place, (0, 1), -1)];
    }

    /// <summary>Where it stands at the start, with all that it holds.</summary>
    public static IEnumerable<(int, int)> Places(EliminatePageData page, Thing thing) =>
        page.grids.SelectMany(cell => cell.items).Where(item => Curriculum.Of(item.itemType) == thing).SelectMany(item => HeldBy(item).Append((item.gridH, item.gridW)));

    /// <summary>Below a blanket or in the music of a phonograph.</summary>
    private static IEnumerable<(int, int)> HeldBy(EliminateItemData item) => item.itemType switch
    {
        Collector => from down in Enumerable.Range(0, item.collectData.height) from right in Enumerable.Range(0, item.collectData.width) select (item.gridH - down, item.gridW + right),
        ConveyerBelt => [], // pieces match on it as elsewhere
        _ => item.pathH.Zip(item.pathW),
    };

    /// <summary>Gives its pieces their colours, whatever lies around them.</summary>
    public void Put(PageBuilder page, EliminateItemType[] colours, int draw)
    {
        var same = Wanted != None ? Wanted : colours[draw % colours.Length];
        if (same == Other) same = Next(same);
        foreach (var place in Others.Append(From)) Colour(place, same);
        Colour(To, Next(same));

        EliminateItemType Next(EliminateItemType colour) => colours[(Array.IndexOf(colours, colour) + 1) % colours.Length];

        void Colour((int Row, int Column) place, EliminateItemType colour) => page.Cell(place.Row, place.Column, cell =>
        {
            foreach (var item in cell.items)
                if (item.isRandomItem) (item.itemType, item.isRandomItem) = (colour, false);
        });
    }
}
