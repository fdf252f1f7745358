using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class HintTests
{
    /// <summary>The hint is drawn over the board: the piece at F goes to T, and those at o light up with it.</summary>
    [Theory]
    [InlineData("313/121", "3F3/oTo")]
    [InlineData("3w3/w2w", "3F3/oTo")]
    [InlineData("2414/1151/4346/3232", "24F4/ooTo/4346/3232")] // a row of four beats the three below it
    [InlineData("34643/66566/23132/11415", "34F43/ooToo/23132/11415")] // a colour ball beats everything before it
    [InlineData("2134/1512/3243/4214/3161", "2134/1512/3243/42F4/3oTo")] // the lower one of two alike
    [InlineData("123/415/161", "123/4F5/oTo")] // the piece may go left or down
    [InlineData("x3/45", "F3/T5")]
    [InlineData("x0/03", "x0/03")]
    [InlineData("b3/45", "o3/45")]
    public void The_best_move_is_shown(string drawing, string expected)
    {
        var board = new TestBoard(MatchTests.Lines(drawing));
        Assert.Equal(MatchTests.Lines(expected), Drawn(board.ToString(), board.Rules.FindMostHint()));
    }

    /// <summary>Ice lies below the cells marked x, and all of it has to go.</summary>
    [Theory]
    [InlineData("2134/1512/3243/4214/3161", "..../x.../..../..../....", "2F34/oTo2/3243/4214/3161")] // of two alike the one that melts it
    [InlineData("2134/1512/3243/4214/3161", "..../x.../..../..../x.x.", "2134/1512/3243/42F4/3oTo")] // that melts more
    [InlineData("2414/1151/4346/3232", "..../..../..../x...", "2414/1151/4F46/oTo2")] // it wins, so it beats a row of four
    [InlineData("2414/1151/4346/3232", "x.../..../..../x...", "24F4/ooTo/4346/3232")]
    [InlineData("2134/b512/b243/4214/3161", ".x../..../..../...x/....", "2134/F512/T243/4214/3161")] // two bombs reach both
    [InlineData("2134/1512/v243/4214/3161", "x.../..../..../x.../....", "2134/1512/o243/4214/3161")] // a tap does
    public void Targets_matter(string drawing, string ice, string expected)
    {
        drawing = MatchTests.Lines(drawing);
        using var game = new LevelInPlay(new LevelBuilder(9).Target(UnderIce, ice.Count(mark => mark == 'x')).Page(drawing, page => page.Put(UnderIce1, MatchTests.Lines(ice))).ToText(), 3);
        game.Settle();
        Assert.Equal(MatchTests.Lines(expected), Drawn(drawing, game.Manager.rules!.FindMostHint()));
    }

    [Fact]
    public void The_tap_that_lets_the_last_two_fall_out_is_shown()
    {
        const string drawing = "2134\n1d12\n3d43\n4v14\n3161";
        var board = new TestBoard(new LevelBuilder(9).Target(DoughNut, 2).Page(drawing, page => page.Exits([0, 1, 2, 3], DoughNut)).Build());
        Assert.Equal(drawing.Replace('v', 'o'), Drawn(drawing, board.Rules.FindMostHint()));
    }

    [Fact]
    public void Walls_and_covers_forbid_a_hint()
    {
        const string board = "313\n121";
        Assert.Null(new TestBoard(board, page => page.Wall(EliminateDirection.Up, 0, 1)).Rules.FindMostHint());
        Assert.NotNull(new TestBoard(board, page => page.Wall(EliminateDirection.Right, 0, 1)).Rules.FindMostHint());
        foreach (string cover in (string[])["...\nx..", "...\n.x.", ".x.\n..."])
            Assert.Null(new TestBoard(board, page => page.Put(CoverIce1, cover)).Rules.FindMostHint());
        Assert.Null(new TestBoard("x3", page => page.Wall(EliminateDirection.Left, 0, 1)).Rules.FindMostHint());
        Assert.Null(new TestBoard("b3", page => page.Put(CoverIce1, "x.")).Rules.FindMostHint());
    }

    /// <summary>Ice lies on the pieces marked x: they match, but stay where they are.</summary>
    [Theory]
    [InlineData(".../x.x/...", true)]
    [InlineData(".x./.../...", false)]
    public void Nothing_is_reshuffled_while_a_held_piece_could_match(string ice, bool matches)
    {
        using var game = new LevelInPlay(new LevelBuilder(9).Target(CoverIce1, 9).Page("313\n121\n456", page => page.Put(CoverIce1, MatchTests.Lines(ice))).ToText(), 3);
        game.Settle();
        Assert.Equal(matches ? 0 : 1, game.Manager.refreshCount);
        if (matches) Assert.Equal("3F3\noTo\n456", Drawn("313\n121\n456", game.Manager.rules!.FindHintWithHeldPieces()));
    }

    [Fact]
    public void What_a_phonograph_holds_is_no_hint()
    {
        var board = new TestBoard("1234\n5612\n0x34", page => page.Phonograph(EliminateDirection.Right, 0, 0, 1));
        board.Step(2);
        Assert.False(board[0, 1].CanSwitch());
        Assert.Null(board.Rules.FindMostHint());
    }

    private static string Drawn(string board, EliminateHintInfo? hint)
    {
        var lines = board.Split('\n').Select(line => line.ToCharArray()).ToArray();
        foreach (var grid in hint?.otherGrids ?? []) Mark(grid, 'o');
        Mark(hint?.switchFromGrid, 'F');
        Mark(hint?.switchToGrid, 'T');
        return string.Join('\n', lines.Select(line => new string(line)));

        void Mark(EliminateGrid? grid, char mark)
        {
            if (grid is not null) lines[^(grid.hIndex + 1)][grid.wIndex] = mark;
        }
    }
}
