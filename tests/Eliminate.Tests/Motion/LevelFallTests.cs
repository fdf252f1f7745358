/*
 * Puts the first sublevel of 30 main levels under random strain to see that boards always fill up
 * again. Each page gets its own board, from which pieces are removed over 25 rounds, some of them
 * while others are still falling. Check then lets the board settle and compares cells, objects and
 * counters, gathering what it finds into one message.
 */
using Engine;

namespace EliminateModule.Tests;

public class LevelFallTests
{
    public static TheoryData<int> Levels => new(Enumerable.Range(1, 30));

    /// <summary>Pieces vanish at random, also while others fall, until the level has been emptied several times over.</summary>
    [Theory, MemberData(nameof(Levels))]
    public void Boards_fill_again_and_nothing_is_lost(int number)
    {
        var level = EliminateLevelCoverData.ToCoverData(BoardAssets.Shared.Load<string>($"eliminate/level/main/{number}")!)!.subLevels[0];
        for (int page = 0; page < level.pages.Length; page++)
        {
            var board = new TestBoard(level, seed: number, page);
            // The level number seeds both the board and the removals, so a failure comes back when
            // the level is run again.
            var random = new Random(number);
            for (int round = 0; round < 25; round++)
            {
                // About one in four of the pieces that can fall and match goes, unless it has a
                // cover; obstacles stay in place.
                foreach (var cell in board.Cells.ToArray())
                    if (random.Next(4) == 0 && cell.GetMatchItem() is { enableFall: true, enableMatch: true } && cell.GetTopCoverItem() is null) board.Clear(cell.hIndex, cell.wIndex);
                // Half of the rounds run only 0 to 19 steps and go on without a check, so the next
                // removals may hit a board in motion.
                if (random.Next(2) == 0) board.Step(random.Next(20));
                else Check(board);
            }
            Check(board);
        }
    }

    private static void Check(TestBoard board)
    {
        board.Settle();
        var grids = board.Page.GetGrids();
        board.Mover.FloodSetWeight(ref grids);
        // Marks the cells that pieces can reach from above. An empty cell is a fault only if it is
        // marked or has an open spawner of its own.
        board.Mover.GetFallInfor(out _, out _, out bool[,] fedFromAbove);
        var faults = new List<string>();
        foreach (var cell in board.Cells)
        {
            string place = $"row {cell.hIndex}, column {cell.wIndex}";
            for (int layer = 0; layer < cell.items.Length; layer++)
            {
                if (cell.items[layer] is not { } item) continue;
                // An item must sit at the index of its layer, point back to its cell, be active
                // and lie exactly on the cell.
                if ((int)item.layer != layer || item.parentGrid != cell || !item.Object.ActiveSelf || item.Object.Position != cell.Object.Position)
                    faults.Add($"{item.itemType} is astray at {place}");
                if (item.Object.Get<SortingGroup>() is { Seen: not null }) faults.Add($"{item.itemType} is half hidden at {place}");
            }
            if (cell.GetMatchItem() is { } piece)
            {
                // A piece hangs if it may fall, its cell isn't frozen and there is still a cell
                // for it to go to.
                if (piece.enableFall && !cell.IsFallFreezed() && board.Mover.NextGridToFall(piece, true, out _, out _, out _) is not null) faults.Add($"a piece hangs at {place}");
            }
            else if (cell.CanFallTo(EliminateLayer.Middle) && (IsFed(cell) || fedFromAbove[cell.hIndex, cell.wIndex])) faults.Add($"{place} is empty");
        }
        // Compares the page's running counters with the items really found, which reveals a
        // removal or spawn that was counted wrongly.
        foreach (var type in board.Cells.SelectMany(cell => cell.items).OfType<EliminateItem>().CountBy(item => item.itemType))
            if (board.Page.GetItemCount(type.Key) != type.Value) faults.Add($"{type.Value} {type.Key} are there, {board.Page.GetItemCount(type.Key)} are counted");
        Assert.True(faults.Count == 0, $"{string.Join(", ", faults)}:\n{board}");
    }

    /// <summary>
    /// New pieces enter from the side opposite to the cell's direction, so a wall there shuts the
    /// spawner off: for a cell pointing down, that is a wall above.
    /// </summary>
    private static bool IsFed(EliminateGrid cell) => cell.ExistSpawner() && !cell.ExistClapBoard(EliminateUtility.OppositeDirection(cell.direction));
}
