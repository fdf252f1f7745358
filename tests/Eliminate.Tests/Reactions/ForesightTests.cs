using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class ForesightTests
{
    [Theory]
    [InlineData("ccc/123", Cookie2, 3, true)]
    [InlineData("ccc/123", Cookie2, 4, false)] // one is not even on the board
    [InlineData("c1c/12c", Cookie2, 3, false)]
    [InlineData("c2c/12c", Cookie2, 2, false)] // all of them are meant
    [InlineData("k1c/123", Cookie2, 2, false)] // one needs two hits
    [InlineData("c1c/m2c", Cookie2, 3, false)] // the missile is in the other row
    [InlineData("cmc/12c", Cookie2, 3, true)]
    [InlineData("cvc/1c3", Cookie2, 3, true)] // the row fires the column
    [InlineData("c13/2xx/c3c", Cookie2, 3, true)]
    [InlineData("c13/2mm/c3c", Cookie2, 3, true)]
    [InlineData("c133c/2bb22/c333c", Cookie2, 4, true)]
    [InlineData("12g/123", CoverGrass, 1, true)]
    [InlineData("d23/123/111", DoughNut, 1, true)]
    [InlineData("d23/k23/111", DoughNut, 1, false)]
    [InlineData("12d/123/11-", DoughNut, 1, false)] // no exit there
    [InlineData("ss1/123", Grass, 4, false)]
    [InlineData("ss1/ss3", Grass, 2, true)]
    public void One_move_may_still_win(string drawing, EliminateItemType target, int wanted, bool expected)
    {
        var board = new TestBoard(new LevelBuilder(20).Target(target, wanted)
            .Page(drawing.Replace('/', '\n'), page => page.Exits(drawing.Contains('-') ? [0, 1] : [0, 1, 2], DoughNut)).Build());
        string before = board.ToString();
        Assert.Equal(expected, board.Manager.reactions!.ExistSomeReactionClearAllTarget());
        Assert.Equal(before, board.ToString());
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(3, true)]
    public void The_board_looks_ahead_with_two_moves_left(int moves, bool looks)
    {
        string level = new LevelBuilder(moves).Target(Cookie2, 2).Page("c43xx34c\n35253523\n11213434", page => page.Spawn(Match1, Match2, Match3, Match4, Match5)).ToText();
        using var game = new LevelInPlay(level, 1);
        game.Settle();
        game.Play(new(game.CellAt(0, 3)!, game.CellAt(0, 2)));
        Assert.Equal((moves - 1, looks), (game.Board.GetCurrentStepCount(), game.Board.ExistSomeReactionClearAllTarget()));
    }
}
