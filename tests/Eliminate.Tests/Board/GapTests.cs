using static EliminateModule.EliminateDirection;

namespace EliminateModule.Tests;

public class GapTests
{
    /// <summary>The cells with an arrow, as row and column from the lower left.</summary>
    [Theory]
    [InlineData(false, Down, "1,0 0°")]
    [InlineData(false, Up, "2,0 180°")]
    [InlineData(true, Down, "")] // portals that are seen tell it themselves
    public void An_arrow_in_a_gap_leads_to_where_pieces_fall_on(bool visible, EliminateDirection way, string arrows)
    {
        bool falls = way == Down;
        var board = new TestBoard("12\n-2\n-3\n41", page => page.Flow(falls ? "vv\n-v\n-v\nvv" : "^^\n-^\n-^\n^^")
            .Portal(falls ? (3, 0) : (0, 0), falls ? (0, 0) : (3, 0), visible)
            .Portal((1, 1), (2, 1), visible: false)); // no gap lies there
        var origin = board.Page.GetGridPosition(0, 0);
        Assert.Equal(arrows, string.Join(" ", board.Page.Object.Find("backgroundShow/gridDyeRoot")!.Children
            .Where(mark => mark.Name.StartsWith(EliminateConstant.GRID_GAP))
            .Select(mark => (mark.Position - origin) / EliminateConstant.GRID_SIDE_SIZE is var place ? $"{place.Y:0},{place.X:0} {mark.Angle:0}°" : "")));
    }
}
