using Engine;

namespace EliminateModule;

/// <summary>Finds what matches.</summary>
public sealed partial class EliminateRule
{
    private const float LongestWait = 1;

    // Since which step a plain match waits at each cell; 0 for none.
    private readonly long[,] waitingSince = new long[CellSet.Height, CellSet.Width];

    /// <summary>
    /// All matches on the page. While pieces still move (<paramref name="forbidEmptyAndFalling"/>), plain ones have to wait a moment,
    /// because the next piece to land may make more of them, and the difficulty strategy may refuse specials.
    /// </summary>
    public List<EliminateReactInfo> MatchSynthetic(bool forbidEmptyAndFalling)
    {
        var matches = new List<EliminateReactInfo>();
        if (manager.GetCurrentGrids() is not { } grids) return matches;
        foreach (var type in ColoursOn(grids, stackalloc EliminateItemType[matchTypes.Length])) Find(type);
        foreach (var type in Obstacles.MatchingAlike) Find(type);
        foreach (var match in matches) Stamp(match, 0);
        return matches;

        void Find(EliminateItemType type)
        {
            if (forbidEmptyAndFalling) FindWhileMoving(type, grids, matches);
            else FindMatches(type, grids, matches, switched: null);
        }
    }

    /// <summary>
    /// After a swap: all matches on the page of the colour that came to the cell. Where it takes part itself, the special is born there.
    /// </summary>
    public List<EliminateReactInfo> MatchSynthetic(EliminateGrid matchGrid)
    {
        var matches = new List<EliminateReactInfo>();
        if (manager.GetCurrentGrids() is not { } grids || matchGrid.GetMatchItem() is not { } piece || !matchGrid.CanMatch()) return matches;
        var type = piece.GetItemType();
        if (type.IsColour() || IsMiniGameItemType(type) || Obstacles.Of(piece.itemType).MatchesAlike) FindMatches(type, grids, matches, matchGrid);
        return matches;
    }

    /// <summary>After a swap: the cells whose covers alone keep the piece that came to this one from a match.</summary>
    internal IEnumerable<EliminateGrid> HeldFromMatch(EliminateGrid switched)
    {
        if (manager.GetCurrentGrids() is not { } grids || switched.GetMatchItem() is not { } piece || !switched.CanMatch()) return [];
        var type = piece.GetItemType();
        UInt128 held = 0, missed = 0;
        foreach (var grid in grids)
            if (grid?.GetMatchItem()?.GetItemType() == type && grid.GetTopCoverItem() is { } cover && Obstacles.Of(cover.itemType).HoldsInSight) held |= CellSet.Of(grid);
        if (held == 0) return [];
        var cells = MatchableCells(type, grids) | held;
        foreach (var kind in MatchKinds.Complete)
            foreach (var (shape, corner) in kind.PlacesIn(cells, default))
                if (shape.CellsAt(corner).Has(switched)) missed |= shape.CellsAt(corner) & held;
        return grids.OfType<EliminateGrid>().Where(grid => missed.Has(grid));
    }

    /// <summary>After a swap that brought nothing: where the others are of a kind that matches only among itself.</summary>
    internal IEnumerable<EliminateGrid> AlikeOf(EliminateGrid switched) => switched.GetMatchItem() is { } piece && Obstacles.Of(piece.itemType).MatchesAlike
        ? manager.Cells.Where(grid => grid != switched && grid.GetMatchItem()?.itemType == piece.itemType) : [];

    private void FindMatches(EliminateItemType type, EliminateGrid?[,] grids, List<EliminateReactInfo> matches, EliminateGrid? switched)
    {
        var cells = MatchableCells(type, grids);
        foreach (var kind in MatchKinds.Complete) Take(kind, ref cells, grids, matches, switched, isJudged: false);
    }

    private void FindWhileMoving(EliminateItemType type, EliminateGrid?[,] grids, List<EliminateReactInfo> matches)
    {
        var cells = MatchableCells(type, grids);
        foreach (var kind in MatchKinds.Complete.AsSpan(0, MatchKinds.Plain)) Take(kind, ref cells, grids, matches, null, isJudged: true);
        int specials = matches.Count;
        Take(MatchKinds.Complete[MatchKinds.Plain], ref cells, grids, matches, null, isJudged: true);
        for (int i = specials; i < matches.Count;)
            if (HasWaited(matches[i])) i++;
            else matches.RemoveAt(i);
    }

    private static UInt128 MatchableCells(EliminateItemType type, EliminateGrid?[,] grids)
    {
        UInt128 cells = 0;
        foreach (var grid in grids)
            if (grid?.GetMatchItem()?.GetItemType() == type && grid.CanMatch()) cells |= CellSet.Of(grid);
        return cells;
    }

    /// <summary>Takes the matches of one kind out of the cells; also those that the strategy refuses.</summary>
    private void Take(MatchKind kind, ref UInt128 cells, EliminateGrid?[,] grids, List<EliminateReactInfo> matches, EliminateGrid? switched, bool isJudged)
    {
        for (var corners = kind.CornersIn(cells, default); corners != 0;)
        {
            int corner = corners.TakeFirst();
            if (kind.FirstAt(corner, cells, default) is not { } shape) continue;
            cells &= ~shape.CellsAt(corner);

            var items = new EliminateItem[shape.Pieces.Length];
            for (int i = 0; i < items.Length; i++) items[i] = grids.At(corner + shape.Pieces[i])!.GetMatchItem()!;
            var match = new EliminateReactInfo
            {
                reactType = EliminateReactType.synthetic,
                syntheticType = kind.Special,
                syntheticGrid = Birthplace(shape, corner, grids, switched),
                matchItems = items,
            };
            int answer = isJudged ? manager.JudgeDynamicStrategyShape(match, grids) : DynamicStrategyGeneratePropInfor.SHAPE_STATE_OK;
            if (answer != DynamicStrategyGeneratePropInfor.SHAPE_STATE_DISCARD) matches.Add(match);
            if (answer == DynamicStrategyGeneratePropInfor.SHAPE_STATE_WRONG) manager.OnDynamicStrategyGoWrong();
        }
    }

    /// <summary>Where the player swapped, even under a cover; else at the shape's centre; else anywhere in it without a cover.</summary>
    private static EliminateGrid Birthplace(BoardShape shape, int corner, EliminateGrid?[,] grids, EliminateGrid? switched)
    {
        if (switched is not null && shape.CellsAt(corner).Has(switched)) return switched;
        var center = grids.At(corner + shape.Center)!;
        if (switched is null && center.CanBorn()) return center;
        foreach (int piece in shape.Pieces)
            if (grids.At(corner + piece) is { } grid && grid.CanBorn()) return grid;
        return switched is null ? center : grids.At(corner + shape.Pieces[0])!;
    }

    /// <summary>A line that fell on meets new cells and waits anew. One that was not taken in time is left to the search at rest.</summary>
    private bool HasWaited(EliminateReactInfo match)
    {
        long since = long.MaxValue, now = Scene.Clock.Steps;
        foreach (var item in match.matchItems!)
            if (item.GetContainGrid() is { } grid) since = Math.Min(since, waitingSince.At(grid));
        if (since == 0)
        {
            Stamp(match, now);
            return false;
        }
        float overdue = (now - since) * SceneClock.Sixtieth - EliminateMoveConfig.Instance.matchDelayTime;
        return overdue is > 0 and < LongestWait;
    }

    private void Stamp(EliminateReactInfo match, long step)
    {
        foreach (var item in match.matchItems!)
            if (item.GetContainGrid() is { } grid) waitingSince.At(grid) = step;
    }
}
