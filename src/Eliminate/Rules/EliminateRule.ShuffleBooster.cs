using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

using MatchInfor = DynamicStrategyGeneratePropInfor.MatchInfor;

/// <summary>The shuffle that the player pays for: it also moves the specials and leaves matches of special shapes.</summary>
public sealed partial class EliminateRule
{
    private const float BombRate = 0.8f;
    private const float SecondShapeRate = 0.6f;

    /// <summary>False only when no page is shown.</summary>
    public bool UIRefreshGrids(out List<EliminateRefreshInfo> refreshInfos)
    {
        refreshInfos = [];
        if (manager.GetCurrentGrids() is not { } grids) return false;
        new BoosterShuffle(this, grids, refreshInfos).Plan();
        return true;
    }

    private sealed class BoosterShuffle(EliminateRule rule, EliminateGrid?[,] grids, List<EliminateRefreshInfo> moves)
    {
        private readonly RandomSource random = rule.Scene.Random;
        private readonly List<EliminateItem>[] pieces = Array.ConvertAll(matchTypes, _ => new List<EliminateItem>());
        private readonly List<EliminateItem> specials = [];
        private readonly List<EliminateItemType> present = [];
        private readonly List<MatchInfor> planted = [];

        // The colours that are settled, and the cells that still wait for theirs.
        private readonly EliminateItemType[,] settled = new EliminateItemType[CellSet.Height, CellSet.Width];
        private List<RankedGrid> free = [];
        private UInt128 open;

        public void Plan()
        {
            PickUp();
            foreach (var (cell, draw) in free.Zip(RandomOrder(free.Count))) cell.Draw = draw;
            rule.CountPriorities(grids, ignoreUnderGrass: true);
            SpreadPriorities();
            foreach (var cell in free) cell.Weight = rule.priorities.At(cell.Grid);
            PlaceSpecials();
            PlantShapes();
            foreach (var shape in planted) FillShape(shape);
            free = free.FindAll(cell => open.Has(cell.Grid));
            foreach (var cell in free) PlaceAmongOthers(cell.Grid);
            foreach (var left in pieces.SelectMany(list => list)) moves.Add(new() { item = left, fromG = left.GetContainGrid() });
        }

        private void PickUp()
        {
            for (int h = 0; h < CellSet.Height; h++)
                for (int w = CellSet.Width - 1; w >= 0; w--)
                {
                    if (grids[h, w] is not { } grid || grid.GetMatchItem() is not { } piece) continue;
                    if (!CanShuffle(grid) || !(piece.itemType.IsColour() || piece.itemType.IsSpecial()))
                    {
                        if (grid.CanMatch()) settled[h, w] = piece.GetItemType();
                        continue;
                    }
                    open |= CellSet.Of(h, w);
                    free.Add(new(grid));
                    if (piece.itemType.IsSpecial()) specials.Add(piece);
                    else
                    {
                        pieces[piece.GetItemType() - matchTypes[0]].Add(piece);
                        if (!present.Contains(piece.GetItemType())) present.Add(piece.GetItemType());
                    }
                }
        }

        private IEnumerable<int> RandomOrder(int count)
        {
            var numbers = Enumerable.Range(0, count).ToList();
            while (numbers.Count > 0) yield return random.TakeAny(numbers);
        }

        /// <summary>Cells near a good one are good too, by one less for each step.</summary>
        private void SpreadPriorities()
        {
            int[,] values = rule.priorities;
            var reached = new Queue<EliminateGrid>();
            foreach (var grid in grids)
                if (grid is not null && values.At(grid) > 0) reached.Enqueue(grid);
            while (reached.TryDequeue(out var grid))
                foreach (var side in EliminateGrid.Sides)
                {
                    if (grid.Neighbor(side) is not { } next || !open.Has(next)) continue;
                    int value = values.At(grid) - 1;
                    if (values.At(next) >= value) continue;
                    values.At(next) = value;
                    reached.Enqueue(next);
                }
        }

        /// <summary>One special goes where it does most good, the others anywhere.</summary>
        private void PlaceSpecials()
        {
            if (specials.Count == 0) return;
            free.Sort();
            Place(random.TakeAny(specials), TakeAt(free, 0).Grid);
            foreach (var special in specials) Place(special, random.TakeAny(free).Grid);
        }

        private void PlantShapes()
        {
            var cells = open;
            if (random.Unit() < BombRate)
            {
                var bombs = Matches(cells, MatchKinds.Complete[1]);
                Plant(Best(bombs, Enumerable.Range(0, bombs.Count)));
            }
            if (random.Unit() < SecondShapeRate)
            {
                var others = Matches(cells, MatchKinds.Complete[2], MatchKinds.Complete[3], MatchKinds.Complete[4]);
                others.RemoveAll(shape => (shape.Cells & ~open) != 0);
                Plant(Best(others, RandomOrder(others.Count)));
            }
            if (planted.Count > 0) return;
            var lines = Matches(cells, MatchKinds.OneSwapAway[MatchKinds.Plain]);
            if (lines.Count > 0) Plant(random.Pick(lines));
            else Log.Error("<color=red>此次洗牌没有任何操作形状！</color>");
        }

        private List<MatchInfor> Matches(UInt128 cells, params ReadOnlySpan<MatchKind> kinds)
        {
            var matches = new List<MatchInfor>();
            var swaps = SwapMap.Within(cells, grids);
            foreach (var kind in kinds) Rehearse(Match1, cells, kind, swaps, matches);
            return matches;
        }

        /// <summary>The shape over the best cells; of equal ones the first in the given order.</summary>
        private MatchInfor? Best(List<MatchInfor> shapes, IEnumerable<int> order)
        {
            foreach (var (shape, index) in shapes.Zip(order))
            {
                var values = shape.matchH.Zip(shape.matchW, (h, w) => rule.priorities[h, w]).ToList();
                (shape.index, shape.maxWeight, shape.minWeight, shape.totalWeight) = (index, values.Max(), values.Min(), values.Sum());
            }
            return shapes.MinBy(shape => (-shape.maxWeight, -shape.minWeight, -shape.totalWeight, shape.index));
        }

        private void Plant(MatchInfor? shape)
        {
            if (shape is null) return;
            planted.Add(shape);
            open &= ~shape.Cells;
        }

        private void FillShape(MatchInfor shape)
        {
            var enough = Array.FindAll(pieces, list => list.Count >= shape.matchH.Length);
            int colour = enough.Length > 0 ? Array.IndexOf(pieces, random.Pick(enough)) : random.Pick(present) - matchTypes[0];
            for (int i = 0; i < shape.matchH.Length; i++)
            {
                var grid = grids[shape.matchH[i], shape.matchW[i]]!;
                if (pieces[colour].Count > 0) PlaceAny(colour, grid);
                else
                {
                    moves.Add(new() { item = rule.NewPiece(matchTypes[colour]), toG = grid });
                    settled.At(grid) = matchTypes[colour];
                }
            }
        }

        /// <summary>A colour that no neighbour has; else the rarest among them.</summary>
        private void PlaceAmongOthers(EliminateGrid grid)
        {
            var around = new List<(int Colour, int Count)>();
            foreach (var side in EliminateGrid.Sides)
            {
                var type = grid.Neighbor(side) is { } next ? settled.At(next) : None;
                if (!type.IsColour()) continue;
                int colour = type - matchTypes[0], known = around.FindIndex(entry => entry.Colour == colour);
                if (known < 0) around.Add((colour, 1));
                else around[known] = (colour, around[known].Count + 1);
            }
            var others = Enumerable.Range(0, matchTypes.Length).Where(colour => pieces[colour].Count > 0 && !around.Exists(entry => entry.Colour == colour)).ToList();
            PlaceAny(others.Count > 0 ? random.Pick(others) : around.Where(entry => pieces[entry.Colour].Count > 0).MinBy(entry => entry.Count).Colour, grid);
        }

        private void PlaceAny(int colour, EliminateGrid grid) => Place(random.TakeAny(pieces[colour]), grid);

        private void Place(EliminateItem piece, EliminateGrid grid)
        {
            moves.Add(new() { item = piece, fromG = piece.GetContainGrid(), toG = grid });
            settled.At(grid) = piece.GetItemType();
            open &= ~CellSet.Of(grid);
        }
    }
}
