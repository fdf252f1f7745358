namespace EliminateModule;

// The steps of a lesson. While one asks for a move, no other move is possible, so it must not depend on luck.
public sealed partial class PageBuilder
{
    private readonly List<EliminateTutoralData.TutoralWave> waves = [];

    /// <summary>Asks for a swap; the further cells are only left bright.</summary>
    public PageBuilder TeachSwap(string hint, (int Row, int Column) from, (int Row, int Column) to, params (int Row, int Column)[] bright) =>
        Teach(hint, [from, to], [from, to, .. bright], enableTap: false);

    /// <summary>The hand still shows that swap, but another one within what is bright will do.</summary>
    public PageBuilder OrAnotherSwap()
    {
        var wave = waves[^1];
        (wave.interactGridsH, wave.interactGridsW) = (wave.showGridsH, wave.showGridsW);
        return this;
    }

    /// <summary>Asks for a double tap on a special.</summary>
    public PageBuilder TeachTap(string hint, (int Row, int Column) cell) => Teach(hint, [cell], [cell], enableTap: true);

    /// <summary>Tells something that any touch dismisses.</summary>
    public PageBuilder Tell(string hint, params (int Row, int Column)[] bright) => Teach(hint, [], bright, enableTap: false);

    /// <summary>Points at the goals and the lanterns below them.</summary>
    public PageBuilder TellAboutGoal(string hint)
    {
        Tell(hint);
        waves[^1].target = 1;
        waves[^1].infoH = grids.Keys.Max(place => place.Row); // right below the arrow
        return this;
    }

    private PageBuilder Teach(string hint, (int Row, int Column)[] play, (int Row, int Column)[] bright, bool enableTap)
    {
        waves.Add(new()
        {
            interactGridsH = play.Select(cell => cell.Row).ToArray(),
            interactGridsW = play.Select(cell => cell.Column).ToArray(),
            showGridsH = bright.Select(cell => cell.Row).ToArray(),
            showGridsW = bright.Select(cell => cell.Column).ToArray(),
            info = hint,
            enableTap = enableTap,
            // Above what is bright, so that the hint hides none of it.
            infoH = Math.Min(bright.Select(cell => cell.Row).DefaultIfEmpty(grids.Keys.Max(place => place.Row) / 2).Max() + 1, EliminateConstant.MAX_GRID_HEIGHT - 1),
            infoW = EliminateConstant.MAX_GRID_WIDTH / 2,
        });
        return this;
    }
}
