/*
 * Builds a board for each row count and lets the cover tell of a shuffle. The word is seen by the
 * cover camera and the cells by the base camera, so Height brings both onto one canvas, 1280 high.
 * The test then counts the rows whose upper edge is above the lower edge of the word.
 */
using Engine;

namespace EliminateModule.Tests;

public class NoticeTests
{
    private const float HalfCell = 36.2f;

    [Theory]
    [InlineData(3, 0)]
    [InlineData(8, 0)]
    [InlineData(10, 0)]
    [InlineData(12, 1)] // there is no other room
    public void Word_of_a_shuffle_stands_on_the_board_and_leaves_the_pieces_in_sight(int rows, int hidden)
    {
        var manager = new TestBoard(string.Join('\n', Enumerable.Repeat("123451234", rows))).Manager;
        var cover = manager.uiCover!.Get<EliminateCoverUI>()!;
        cover.InitialCoverUI(manager);
        cover.TellOfShuffle();
        var corners = cover.shuffleGO!.Area!.WorldCorners();
        float lower = Height(cover.coverCamera!, corners[0]), upper = Height(cover.coverCamera!, corners[2]);
        var tops = Enumerable.Range(0, rows).Select(row => Height(manager.baseCamera!, manager.GetGridPosition(row, 0)) + HalfCell).ToList();
        Assert.Equal(hidden, tops.Count(top => top > lower));
        // The last entry of tops is the highest row, so the word may start up to a whole cell
        // below its upper edge or half a cell above it.
        Assert.InRange(lower - tops[^1], -2 * HalfCell, HalfCell); // not in the air
        Assert.InRange(upper, 0, 1280 - 220); // the status bar
    }

    /// <summary>On the canvas, from its lower edge.</summary>
    private static float Height(Camera camera, System.Numerics.Vector3 place) => camera.WorldToScreen(place).Y * 1280 / Screen.Height;
}
