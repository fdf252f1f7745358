/*
 * Checks how touches become moves by feeding pointer events to the scene's input and looking at
 * which pieces switch or how many moves were used. Drag and Screen turn a cell and an offset in
 * cells into pointer positions, and the board must be stepped for an event to take effect. The
 * tests cover directions, refusals and the animations that show them, taps on specials, requests
 * made during a fall, several fingers and touches in bonus time.
 */
using System.Numerics;
using Engine;

namespace EliminateModule.Tests;

public class InteractionTests
{
    /// <summary>
    /// No two neighbours are alike, so the board is at rest from the start. The 5 occurs once, in
    /// the middle, which lets a test replace it by its character.
    /// </summary>
    private const string Colours = """
        1 2 3
        4 5 1
        2 3 4
        """;

    /// <summary>
    /// Turns offsets in cells into screen distances: 0.3 of a cell is 33 pixels.
    /// </summary>
    private const float PixelsPerCell = 110;

    /// <summary>The finger goes from the middle of the board, in cells; it swaps with the piece in that row and column.</summary>
    [Theory]
    [InlineData(1, 0, 1, 2)]
    [InlineData(-1, 0.2f, 1, 0)]
    [InlineData(0, 1, 2, 1)]
    [InlineData(0, -0.6f, 0, 1)]
    [InlineData(0.6f, 0.6f, 2, 1)] // as far up as aside counts as up
    [InlineData(0.9f, -0.8f, 1, 2)]
    [InlineData(7, 0.6f, 1, 2)] // a fast finger is already off the board
    public void A_drag_swaps_with_the_neighbour_in_its_direction(float x, float y, int row, int column)
    {
        var board = new TestBoard(Colours);
        Drag(board, (1, 1), new Vector2(x, y));
        // False sorts before true, so the middle cell comes first and its partner second. A third
        // switching piece would make the lists differ.
        Assert.Equal([board[1, 1], board[row, column]], board.Cells.Where(cell => cell.GetMatchItem()!.IsSwitching()).OrderBy(cell => cell != board[1, 1]));
    }

    [Theory]
    [InlineData(0.3f, 0.3f)] // stays on its piece
    [InlineData(0, 1)] // against a wall
    [InlineData(-1, 0)] // off the board
    [InlineData(1, 0)] // a chained piece
    public void Other_drags_move_nothing(float x, float y)
    {
        // The drags start at the left cell of the middle row, which has a wall above it, the
        // board's edge on its left and a chained piece on its right.
        var board = new TestBoard("123\n451\n234", page => page.Wall(EliminateDirection.Up, 1, 0).Put(EliminateItemType.Locker, "...\n.x.\n..."));
        Drag(board, (1, 0), new Vector2(x, y));
        Assert.DoesNotContain(board.Cells, cell => cell.GetMatchItem()!.IsSwitching());
    }

    [Fact]
    public void A_drag_that_is_stopped_shows_it()
    {
        var board = new TestBoard("123\n451\n234", page => page.Wall(EliminateDirection.Up, 1, 0).Put(EliminateItemType.Locker, "...\n.x.\n..."));
        Drag(board, (1, 0), Vector2.UnitX);
        Assert.Equal("held", StateOf(board[1, 1].GetTopCoverItem()!));
        // Drag leaves its finger down, so it must be lifted before the same finger can press
        // again.
        board.Scene.Input.PointerUp(2, default);
        board.Step();
        // Against the chain the cover reacted; against the wall it is the dragged piece itself
        // that shows the attempt.
        Drag(board, (1, 0), Vector2.UnitY);
        Assert.Equal("switchUp", StateOf(board[1, 0].GetMatchItem()!));

        static string? StateOf(EliminateItem item) => item.Object.Find("wave/show")!.Get<Animator>()!.CurrentState;
    }

    [Theory]
    [InlineData('h', 1)]
    [InlineData('5', 0)]
    public void A_tap_fires_a_special_and_only_that(char middle, int moves)
    {
        var board = new TestBoard(Colours.Replace('5', middle));
        var place = Screen(board, (1, 1), Vector2.Zero);
        board.Scene.Input.PointerDown(1, place);
        board.Step();
        // Pressing alone uses no move; the special fires when the finger is lifted.
        Assert.Equal(0, board.Manager.interactionUsedCount);
        board.Scene.Input.PointerUp(1, place);
        board.Step();
        Assert.Equal(moves, board.Manager.interactionUsedCount);
    }

    /// <summary>The middle column has just begun to fall by one cell.</summary>
    [Theory]
    [InlineData(1, 0)] // swaps with a neighbour that rests
    [InlineData(0, 0)] // fires
    public void What_is_asked_of_a_falling_piece_is_done_as_soon_as_it_lands(float x, int y)
    {
        var board = new TestBoard("1 h 3\n4 5 1\n2 3 4");
        board.GiveMoves(5);
        board.Clear(0, 1);
        board.Step(3);
        // Clearing the bottom cell lets the special drop from row 2. The cell at row 1 already
        // holds it while its object is still falling, so a touch on that cell is meant for it.
        var special = board[1, 1].GetMatchItem()!;
        Assert.Equal((EliminateItemType.Horizon, true), (special.itemType, special.IsFalling()));
        Drag(board, (1, 1), new Vector2(x, y));
        board.Scene.Input.PointerUp(2, Screen(board, (1, 1), new Vector2(x, y)));
        int steps = 0;
        for (; special.IsFalling(); steps++) board.Step();
        // Nothing may have happened up to the landing itself; the stored request has two steps to
        // take effect after it.
        Assert.Equal(0, board.Manager.interactionUsedCount);
        board.Step(2);
        Assert.True(x == 0 ? board.Manager.interactionUsedCount == 1 : special.IsSwitching());
    }

    [Fact]
    public void What_can_not_be_done_soon_is_refused_and_stays_undone()
    {
        var board = new TestBoard(Colours);
        board[1, 2].GetMatchItem()!.LockItem();
        Drag(board, (1, 1), Vector2.UnitX);
        // One second is longer than a request is kept. Unlocking the neighbour afterwards must not
        // bring the old swap back.
        board.Step(60);
        board[1, 2].GetMatchItem()!.UnLockItem();
        board.Step(5);
        Assert.DoesNotContain(board.Cells, cell => cell.GetMatchItem()!.IsSwitching());
    }

    [Fact]
    public void Of_two_fingers_the_first_on_the_board_counts()
    {
        var board = new TestBoard(Colours);
        // Finger 1 goes down three cells outside the corner and stays there. It must not keep
        // finger 2, which starts on a piece, from playing.
        board.Scene.Input.PointerDown(1, Screen(board, (0, 0), new Vector2(-3, -3)));
        board.Step();
        Drag(board, (1, 1), Vector2.UnitX);
        Assert.True(board[1, 1].GetMatchItem()!.IsSwitching());
    }

    [Fact]
    public void In_bonus_time_it_tells_when_a_touch_ends()
    {
        var board = new TestBoard(Colours);
        var found = new List<bool>();
        board.Scene.Input.PointerDown(1, default);
        Next();
        board.Scene.Input.PointerMoved(1, Vector2.One);
        Next();
        board.Scene.Input.PointerUp(1, Vector2.One);
        Next();
        Next();
        // Pressing and moving give false, lifting gives true, and the step after it is false
        // again: the end of a touch is told once.
        Assert.Equal([false, false, true, false], found);

        void Next()
        {
            board.Step();
            found.Add(board.Manager.interaction!.WinInteraction());
        }
    }

    /// <summary>
    /// The press gets a step of its own, so that it is taken in at the starting cell before the
    /// finger moves away. The finger is still down on return.
    /// </summary>
    private static void Drag(TestBoard board, (int Row, int Column) from, Vector2 way)
    {
        board.Scene.Input.PointerDown(2, Screen(board, from, Vector2.Zero));
        board.Step();
        board.Scene.Input.PointerMoved(2, Screen(board, from, way));
        board.Step(2);
    }

    /// <summary>
    /// The cell's middle is rounded to whole pixels before the offset is added.
    /// </summary>
    private static Vector2 Screen(TestBoard board, (int Row, int Column) cell, Vector2 beside)
    {
        var middle = board.Manager.baseCamera!.WorldToScreen(board[cell.Row, cell.Column].Object.Position);
        return new Vector2(MathF.Round(middle.X), MathF.Round(middle.Y)) + beside * PixelsPerCell;
    }
}
