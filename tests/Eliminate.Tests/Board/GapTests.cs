using System.Text.RegularExpressions;
using static EliminateModule.EliminateDirection;

namespace EliminateModule.Tests;

public class GapTests
{
    /// <summary>The cells with an arrow, as row and column from the lower left.</summary>
    [Theory]
    [InlineData("12\n--\n-3\n41", false, Down, "1,0 0°")]
    [InlineData("12\n-3\n--\n41", false, Up, "2,0 180°")]
    [InlineData("12\n--\n-3\n41", true, Down, "")] // portals that are seen tell it themselves
    [InlineData("12\n-2\n-3\n41", false, Down, "")] // a hole at the board's edge parts nothing
    public void An_arrow_in_a_gap_leads_to_the_island_onto_which_pieces_fall(string drawing, bool visible, EliminateDirection way, string arrows)
    {
        bool falls = way == Down;
        var board = new TestBoard(drawing, page => page.Flow(Regex.Replace(drawing, @"\d", falls ? "v" : "^"))
            .Portal(falls ? (3, 0) : (0, 0), falls ? (0, 0) : (3, 0), visible));
        var origin = board.Page.GetGridPosition(0, 0);
        Assert.Equal(arrows, string.Join(" ", board.Page.Object.Find("backgroundShow/gridDyeRoot")!.Children
            .Where(mark => mark.Name.StartsWith(EliminateConstant.GRID_GAP))
            .Select(mark => (mark.Position - origin) / EliminateConstant.GRID_SIDE_SIZE is var place ? $"{place.Y:0},{place.X:0} {mark.Angle:0}°" : "")));
    }
}
