using Engine;
using Levels.Playing;

namespace EliminateModule.Tests;

public class WindTests
{
    private const float Step = 0.016667f;

    /// <summary>The direction of each cell when that many seconds have gone by.</summary>
    [Theory]
    [InlineData(4.9f, "vv")]
    [InlineData(5.1f, ">^")]
    [InlineData(10.1f, "vv")]
    public void Pieces_fall_the_other_way_at_intervals(float seconds, string ways)
    {
        var board = new TestBoard("12", page => page.Wind(5, "> ^"));
        int turns = 0;
        for (float time = 0; time < seconds; time += Step) turns += Blow(board) ? 1 : 0;
        Assert.Equal(ways, board.Draw(cell => "^v<>"[(int)cell.GetCurrentDirection()]));
        Assert.Equal((int)(seconds / 5), turns);
    }

    [Fact]
    public void Pieces_fall_in_from_where_the_wind_blows()
    {
        var board = new TestBoard("0 2 3", page => page.Spawn(EliminateItemType.Match4).Wall(EliminateDirection.Up, 0, 0).Wind(0.1f, "> > >"));
        Assert.False(board[0, 0].CanFallFrom());
        for (int i = 0; i < 10; i++) Blow(board);
        Assert.True(board[0, 0].CanFallFrom());
        board.Clear(0, 2);
        board.Settle();
        board.AssertShows("442");
    }

    [Fact]
    public void Arrows_run_the_way_of_the_pieces_and_a_new_wind_waits_for_the_end_of_the_old_show()
    {
        var board = new TestBoard("1\n2\n3", page => page.Wind(1.05f, "^\n^\n^"));
        Assert.Equal("0\n.\n.", Seen(1));
        Assert.Equal("0\n0\n.", Seen(8)); // a tenth of a second later in each cell
        Assert.Equal(".\n0\n0", Seen(55));
        Assert.Equal(".\n.\n.", Seen(8)); // it has turned meanwhile
        Assert.Equal(".\n0\n0", Seen(9));

        string Seen(int steps)
        {
            for (; steps > 0; steps--) Blow(board);
            var arrows = board.Page.Object.Find("windRoot")!.Children;
            return board.Draw(cell => arrows.Single(arrow => arrow.Position == cell.Object.Position).ActiveSelf ? '0' : '.');
        }
    }

    [Fact]
    public void Golden_arrows_lie_over_the_pieces_only_where_the_wind_is_taught()
    {
        using var game = new LevelInPlay(new LevelBuilder(9).Page("1234\n3412\n1234", page => page.Wind(5, ">>>>\n>>>>\n>>>>").Tell("631")).Target(EliminateItemType.Match1, 9).ToText(), 1);
        Assert.All(NextShow(), arrow => Assert.False(arrow.Find("show/bold")!.ActiveSelf)); // the lesson is known
        game.Manager.tutoral!.SetTutoralEnable(true);
        while (Seen().Any()) game.Step();
        Assert.All(NextShow(), arrow => Assert.True(arrow.Find("show/bold")!.ActiveSelf));

        IEnumerable<SceneObject> Seen() => game.Manager.currentPage!.Object.Find("windRoot")!.Children.Where(arrow => arrow.ActiveSelf);

        SceneObject[] NextShow()
        {
            for (int steps = 0; steps < 600 && !Seen().Any(); steps++) game.Step();
            SceneObject[] seen = [.. Seen()];
            Assert.NotEmpty(seen);
            return seen;
        }
    }

    private static bool Blow(TestBoard board)
    {
        bool turned = board.Page.WindWave();
        board.Step();
        return turned;
    }
}
