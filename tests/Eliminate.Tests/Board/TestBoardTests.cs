/*
 * Builds a board from a drawing and expects ToString to give the same back.
 */
namespace EliminateModule.Tests;

public class TestBoardTests
{
    [Fact]
    public void A_board_shows_what_was_drawn()
    {
        var board = new TestBoard("""
            1 2 - x
            A 0 5 d
            """);
        board.AssertShows("""
            1 2 - x
            A 0 5 d
            """);
    }
}
