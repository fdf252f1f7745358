/*
 * Checks how pieces fall, slide, spawn and pass portals by drawing a small board, letting it
 * settle and comparing it with a second drawing. Plain rules are rows of a table that one theory
 * runs with several seeds. The facts after it step the board by hand, because they look at pieces
 * in mid-air: the rhythm of a column, locked or reserved cells, and ice that travels with a piece
 * or loses it. Drawings have the top row first, while board[row, column] counts rows from the
 * bottom.
 */
using static EliminateModule.EliminateDirection;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class FallTests
{
    /// <summary>
    /// Design adds what a drawing can't show, such as walls, portals, flow and spawners; null
    /// leaves the board plain. Before and After must have the same shape, since After is compared
    /// with the whole board at rest.
    /// </summary>
    private sealed record Case(string Rule, string Before, string After, Action<PageBuilder>? Design = null);

    /// <summary>
    /// Take the chained piece as a pattern for reading these. 3 is locked at row 1, column 0. 4
    /// drops to row 0, and 2 follows it down to row 1. The cell below 3 gets nothing from above, so
    /// 2 slides into it, and 1 then slides past 3 into the cell that 2 left. That gives 3 1 over 2
    /// 4. In the queue example the first piece out, Match2, ends at the bottom, and Match1 never
    /// shows because three queued pieces fill the three cells.
    /// </summary>
    private static readonly Case[] cases =
    [
        new("Pieces fall to the ground and onto each other", """
            1 2
            0 0
            0 3
            """, """
            0 0
            0 2
            1 3
            """),
        new("A piece slides where nothing comes from above", """
            1 1 A
            2 2 0
            """, """
            1 0 A
            2 2 1
            """),
        new("It does not slide below a falling piece", """
            0 0 3
            1 1 0
            2 2 0
            """, """
            0 0 0
            1 1 0
            2 2 3
            """),
        new("Stones and what lies on them stay", """
            1 1 1
            A A A
            0 0 0
            """, """
            1 1 1
            A A A
            0 0 0
            """),
        new("A wall carries pieces", """
            1 1
            0 0
            """, """
            1 0
            0 1
            """, page => page.Wall(Down, 1, 0).Wall(Right, 0, 0)),
        new("What falls out through a portal comes in at its other end and falls on", """
            1 - 0
            2 - 0
            0 - 0
            """, """
            0 - 0
            0 - 1
            0 - 2
            """, page => page.Portal((0, 0), (2, 2))),
        new("Pieces wait before a portal whose other end is taken", """
            1 - 4
            2 - 3
            """, """
            1 - 4
            2 - 3
            """, page => page.Portal((0, 0), (1, 2))),
        new("A chained piece stays; what lay on it slides past", """
            1 2
            3 4
            0 0
            """, """
            0 0
            3 1
            2 4
            """, page => page.Put(Locker, """
            . .
            x .
            . .
            """)),
        new("Pieces fall where the cells point", """
            1 2 0 0
            - - - -
            0 0 3 4
            """, """
            0 0 1 2
            - - - -
            3 4 0 0
            """, page => page.Flow("""
            > > > >
            - - - -
            < < < <
            """)),
        new("Nothing slides into a current that runs the other way", """
            A 2
            1 0
            0 A
            """, """
            A 0
            1 2
            0 A
            """, page => page.Flow("""
            ^ v
            ^ v
            ^ v
            """)),
        new("A spawner fills its column in the order of its queue", """
            0
            0
            0
            """, """
            4
            3
            2
            """, page => page.Spawn(Match1).Queue(0, Match2, Match3, Match4)),
        new("A spawner behind a wall feeds nothing, its neighbour lends a hand", """
            0 0
            """, """
            2 2
            """, page => page.SpawnAt(0, 0, new SpawnEntry(Match1, 10)).SpawnAt(0, 1, new SpawnEntry(Match2, 10)).Wall(Up, 0, 0)),
        new("With walls on its sides too the cell stays empty", """
            0 0
            """, """
            0 2
            """, page => page.SpawnAt(0, 0, new SpawnEntry(Match1, 10)).SpawnAt(0, 1, new SpawnEntry(Match2, 10)).Wall(Up, 0, 0).Wall(Right, 0, 0)),
        new("Below a stone that stands in a spawner's cell the column fills from the side", """
            1 A
            2 0
            """, """
            1 A
            2 1
            """, page => page.SpawnAt(1, 0, new SpawnEntry(Match1, 10)).SpawnAt(1, 1, new SpawnEntry(Match1, 10)).Queue(0, Match1)),
        new("Nothing passes a ledge, even while the cells below it are empty", """
            1 1
            0 0
            0 0
            0 0
            """, """
            0 0
            1 1
            2 2
            2 2
            """, page => page.Random(Match2).SpawnBelowRoof(1, [0, 1])),
    ];

    /// <summary>
    /// The theory gets only the rule's text, which names the test case and is looked up again in
    /// the table. Two entries with the same text would both run the first one, so each Rule must be
    /// unique.
    /// </summary>
    public static TheoryData<string> Rules => new(cases.Select(one => one.Rule));

    [Theory, MemberData(nameof(Rules))]
    public void Pieces_come_to_rest_where_the_rules_say(string rule)
    {
        var example = cases.First(one => one.Rule == rule);
        // A new board is built for each seed, and After must hold for them all: where pieces come
        // to rest may not depend on chance.
        Seeds.Try(1..6, seed =>
        {
            var board = new TestBoard(example.Before, example.Design, seed);
            board.Settle();
            board.AssertShows(example.After);
        });
    }

    [Fact]
    public void A_column_falls_one_after_the_other()
    {
        var board = new TestBoard("""
            1
            2
            3
            4
            0
            0
            0
            """);
        // Rows 3 to 6 hold the four pieces, so index 0 is the lowest one, the 4, and index 3 is
        // the 1 at the top.
        var pieces = Enumerable.Range(3, 4).Select(row => board[row, 0].GetMatchItem()!).ToArray();
        // The start heights are taken before the first step; a piece counts as having left once it
        // is below its own.
        float[] starts = Array.ConvertAll(pieces, piece => piece.Object.Position.Y);
        int[] left = new int[pieces.Length];
        for (int step = 1; left.Contains(0); step++)
        {
            board.Step();
            // Zero means not yet moved, so only the first step that finds the piece lower is kept.
            // Steps count from 1 to keep that zero free.
            for (int i = 0; i < left.Length; i++)
                if (left[i] == 0 && pieces[i].Object.Position.Y < starts[i]) left[i] = step;
        }
        // 0.03 s of lock on each cell that is left: two steps between a piece and the next.
        Assert.Equal([1, 3, 5, 7], left);
    }

    [Fact]
    public void A_piece_waits_over_a_cell_that_is_only_held_up()
    {
        const string before = """
            1 A
            0 0
            """;
        var board = new TestBoard(before);
        // The cell is empty but locked. The piece above must neither enter it nor slide to the
        // free cell beside it, although that one lies below a stone and nothing else will fill it.
        board[0, 0].FallLockCountDown(float.MaxValue);
        board.Step(100);
        board.AssertShows(before);

        // The new time replaces the endless one. Once 0.1 s is over the piece drops straight down,
        // which shows that it had been waiting for this cell.
        board[0, 0].FallLockCountDown(0.1f);
        board.Settle();
        board.AssertShows("""
            0 A
            1 0
            """);
    }

    [Fact]
    public void A_cell_planned_for_another_piece_stays_free_until_the_board_has_come_to_rest()
    {
        const string before = """
            1 A
            0 A
            """;
        var board = new TestBoard(before);
        // The empty cell is reserved for an item ID that the piece above does not have, so an
        // ordinary settle leaves the piece where it is.
        board[0, 0].SetDynamicStrategyItemIDs([7]);
        board.Settle();
        board.AssertShows(before);

        // The last check, made when the board is at rest, gives the reservation up, and the same
        // piece may now fall into the cell.
        board.Manager.CheckFall(isLastCheckFall: true);
        board.Settle();
        board.AssertShows("""
            0 A
            1 A
            """);
    }

    [Fact]
    public void Ice_travels_with_its_piece_and_one_that_breaks_on_the_way_is_gone()
    {
        var board = new TestBoard("""
            1 2
            0 0
            0 0
            0 0
            """, page => page.Put(EliminateItemType.CoverIce1, """
            x x
            . .
            . .
            . .
            """));
        // Five steps bring the pieces off their cells but not yet to the ground, four rows down.
        board.Step(5);
        // The ice is sought by its column, because the row it belongs to changes as it falls.
        // OfType drops the cells without a cover, and Single makes sure that one ice is left.
        var ice = board.Cells.Where(cell => cell.wIndex == 1).Select(cell => cell.GetTopCoverItem()).OfType<EliminateItem>().Single();
        Assert.True(ice.falling && ice.ForceDestroy(0, -1));
        board.Settle();
        // Only the ice of column 0 arrives, in the bottom row. Piece 2 lands too, but without a
        // cover.
        Assert.Equal("00\n00\n00\ni0", board.Draw(one => one.GetTopCoverItem() is null ? '0' : 'i'));
        // Being listed in the right cell is not enough: the ice's own object must also have ended
        // exactly on it.
        Assert.Equal(board[0, 0].Object.Position, board[0, 0].GetTopCoverItem()!.Object.Position);
    }

    [Fact]
    public void Ice_that_loses_its_piece_on_the_way_comes_to_rest()
    {
        var board = new TestBoard("""
            1
            0
            0
            0
            """, page => page.Put(EliminateItemType.CoverIce1, """
            x
            .
            .
            .
            """));
        board.Step(5);
        var cell = board.Cells.Single(cell => cell.GetTopCoverItem() is not null);
        // The falling piece is exchanged for a bomb while its ice is still in the air, so the ice
        // loses the piece it was travelling with.
        board.Manager.reactions!.ReplaceOnePropToGrid(cell, EliminateItemType.Bomb, true);
        board.Settle();
        var ice = board.Cells.Single(cell => cell.GetTopCoverItem() is not null);
        Assert.Equal(EliminateItemType.Bomb, ice.GetMatchItem()!.itemType);
        // A flag left set would mean that the ice still believes it is on its way, although the
        // board has settled.
        Assert.False(ice.GetTopCoverItem()!.falling);
        Assert.Equal(ice.Object.Position, ice.GetTopCoverItem()!.Object.Position);
    }

    [Fact]
    public void A_piece_destroyed_on_its_way_lands_nowhere()
    {
        var board = new TestBoard("""
            1
            0
            0
            0
            """);
        board.Step(5);
        var piece = board.Cells.First(cell => cell.GetMatchItem() is not null).GetMatchItem()!;
        // Cleared just before the piece is destroyed, so that a true value at the end could only
        // come from something that happened afterwards, such as a landing.
        board.Manager.shouldCheckGridReaction = false;
        piece.ForceDestroy(0, -1);
        board.Settle();
        board.AssertShows("""
            0
            0
            0
            0
            """);
        Assert.False(board.Manager.shouldCheckGridReaction); // what every landing asks for
    }

    /// <summary>A level may begin with covers that have no piece, and a piece may be taken from below its cover.</summary>
    [Theory]
    [InlineData("1\n0", "x\nx", false)]
    [InlineData("0", "x", true)]
    public void Ice_without_a_piece_breaks_and_counts_below_a_piece_that_brings_its_own(string pieces, string ice, bool isSpawned)
    {
        // In the first case the lower ice has no piece and breaks, while the upper one rides down
        // with piece 1 and takes its place. In the second the lone ice breaks, and the spawner
        // sends a piece that has ice of its own. Either way one ice is counted for the target and
        // one remains.
        var board = new TestBoard(pieces, page =>
        {
            page.Put(CoverIce1, ice).Target(CoverIce1, 1);
            if (isSpawned) page.SpawnAt(0, 0, new SpawnEntry(Match1, 10), new SpawnEntry(CoverIce1, 10));
        });
        board.Settle();
        // The visible ice objects and the manager's count must agree on one. An ice that broke
        // without being deducted, or was deducted but left visible, would upset the pair.
        Assert.Equal((1, 1), (board.Page.Object.GetAll<EliminateItem>(includeInactive: false).Count(item => item.itemType == CoverIce1), board.Manager.GetItemCount(CoverIce1)));
        Assert.True(board.Page.IsPageTargetFinished());
    }
}
