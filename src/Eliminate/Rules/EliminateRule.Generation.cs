using static EliminateModule.EliminateItemType;

namespace EliminateModule;

using MatchInfor = DynamicStrategyGeneratePropInfor.MatchInfor;

/// <summary>Where the level may put new specials, and what those left at the end are worth.</summary>
public sealed partial class EliminateRule
{
    private const int DrawEnd = 1000000;
    private const int SpoilsColourBall = 100;
    private const int CountsAsTarget = 1; // the level would begin with less to collect than its window said

    /// <summary>How often specials come in pairs of neighbours, which the player can combine.</summary>
    private const float PairRate = 0.8f;

    /// <summary>The cells that may get one: uncovered, empty or with a colour.</summary>
    public bool[,]? GetCanGenerateGrids()
    {
        if (manager.GetCurrentGrids() is not { } grids) return null;
        manager.TutoralAllShowGrids(out bool[,]? shown);
        bool[,] places = new bool[CellSet.Height, CellSet.Width];
        foreach (var grid in grids)
            if (grid is not null && grid.GetTopCoverItem() is null && (grid.GetMatchItem() is not { } piece || piece.itemType.IsColour()))
                places.At(grid) = shown?.At(grid) != true;
        return places;
    }

    /// <summary>All cells with a colour that may get one, the best first, whatever the count: callers take as many as they need.</summary>
    public EliminateGrid[]? GetCanGenerateGrids(int count)
    {
        if (GetCanGenerateGrids() is not { } places) return null;
        var grids = manager.GetCurrentGrids()!;
        var candidates = new List<RankedGrid>();
        UInt128 cells = 0;
        foreach (var grid in grids)
        {
            if (grid is null || !places.At(grid) || grid.GetMatchItem() is not { switching: false } piece) continue;
            candidates.Add(new(grid) { Draw = Scene.Random.Below(DrawEnd), Weight = manager.IsTarget(piece.itemType) ? -CountsAsTarget : 0 });
            cells |= CellSet.Of(grid);
        }

        var colourBalls = new List<MatchInfor>();
        var swaps = SwapMap.Within(SwappableCells(grids), grids);
        foreach (var candidate in candidates)
            if (!swaps.Any.Has(candidate.Grid)) candidate.Draw += DrawEnd; // a special that nothing can be swapped with is half wasted
        foreach (var colour in matchTypes) Rehearse(colour, PiecesOf(colour, cells, grids), MatchKinds.OneSwapAway[0], swaps, colourBalls);
        foreach (var match in colourBalls)
            foreach (var (h, w) in match.matchH.Zip(match.matchW)) candidates.Find(candidate => candidate.Grid == grids[h, w])!.Weight -= SpoilsColourBall;

        candidates.Sort();
        return Scene.Random.Unit() < PairRate ? InPairs(candidates) : [.. candidates.Select(candidate => candidate.Grid)];
    }

    /// <summary>Lets each cell be followed by the best of its neighbours.</summary>
    private EliminateGrid[] InPairs(List<RankedGrid> candidates)
    {
        var ordered = new List<EliminateGrid>();
        while (candidates.Count > 0)
        {
            var grid = Take(candidates[0]);
            var neighbors = EliminateGrid.Sides.Select(side => candidates.Find(candidate => candidate.Grid == grid.Neighbor(side))).OfType<RankedGrid>().ToList();
            if (neighbors.Count == 0) continue;
            int weight = neighbors.Max(neighbor => neighbor.Weight);
            neighbors.RemoveAll(neighbor => neighbor.Weight != weight);
            Take(Scene.Random.Pick(neighbors));
        }
        return [.. ordered];

        EliminateGrid Take(RankedGrid candidate)
        {
            candidates.Remove(candidate);
            ordered.Add(candidate.Grid);
            return candidate.Grid;
        }
    }

    public int CountGridsPropBonus() => manager.Cells.Sum(grid => grid.GetMatchItem() is not { dying: false } piece ? 0 : piece.GetItemType() switch
    {
        Missle or Horizon or Vertical => 1,
        Bomb or Exchange => 2,
        _ => 0,
    });
}
