namespace EliminateModule;

// What carries pieces besides gravity: belts and wind.
public sealed partial class PageBuilder
{
    /// <summary>Belts, drawn with ^ v &lt; and &gt;: each sign shows where the belt runs from there. It may come back to where it began.</summary>
    public PageBuilder Belts(string arrows)
    {
        var next = Arrows(arrows).ToDictionary(cell => cell.Place, cell => (Row: cell.Place.Row + Steps[(int)cell.Way].Row, Column: cell.Place.Column + Steps[(int)cell.Way].Column));
        var beginnings = next.Keys.Except(next.Values);
        while (next.Count > 0)
        {
            var first = beginnings.Concat(next.Keys).First(next.ContainsKey);
            var belt = new List<(int Row, int Column)>();
            for (var place = first; next.Remove(place, out var following); place = following) belt.Add(place);
            belt.Reverse();
            Cell(first.Row, first.Column, grid => grid.items =
            [
                .. grid.items,
                new()
                {
                    itemType = EliminateItemType.ConveyerBelt,
                    gridH = first.Row,
                    gridW = first.Column,
                    pathH = [.. belt.SkipLast(1).Select(place => place.Row)],
                    pathW = [.. belt.SkipLast(1).Select(place => place.Column)],
                },
            ]);
        }
        return this;
    }

    /// <summary>Every so many seconds pieces fall as drawn here, with the signs of <see cref="Flow"/>, and after as many more the old way again.</summary>
    public PageBuilder Wind(float seconds, string arrows)
    {
        Breeze();
        (page.wind.isJustShow, page.wind.timeInterval) = (false, seconds);
        foreach (var (place, way) in Arrows(arrows)) page.wind.H0[place.Row].W[place.Column] = way;
        return this;
    }

    /// <summary>A wind that only shows where pieces fall.</summary>
    public PageBuilder Breeze()
    {
        page.wind = new()
        {
            existWind = true,
            isJustShow = true,
            timeInterval = 100,
            H0 = [.. Enumerable.Range(0, EliminateConstant.MAX_GRID_HEIGHT).Select(_ => new EliminateWaveWidth
            {
                W = [.. Enumerable.Repeat(EliminateDirection.Down, EliminateConstant.MAX_GRID_WIDTH)],
            })],
        };
        return this;
    }

    private IEnumerable<((int Row, int Column) Place, EliminateDirection Way)> Arrows(string arrows) =>
        from cell in Read(arrows)
        where cell.Value is not '.' and not BoardLegend.Hole
        select (cell.Key, (EliminateDirection)"^v<>".IndexOf(cell.Value));
}
