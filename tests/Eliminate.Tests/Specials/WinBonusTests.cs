using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class WinBonusTests
{
    private const string Field = "1212\n3434\n1212\n3434";

    /// <summary>What cannot be placed without overlaps waits for the next batch when it is ten or more.</summary>
    [Fact]
    public void Every_move_becomes_a_special_until_none_is_left()
    {
        var firstLeft = new HashSet<bool>();
        Seeds.Try(0..60, seed =>
        {
            var board = new TestBoard(Field, seed: seed);
            board.GiveMoves(12);
            board.Manager.isWin = true;
            for (int batch = 1; board.Manager.GetInteractionCountDown() > 0; batch++)
            {
                board.Manager.reactions!.SetInteractionToProps(board.Rules.GetCanGenerateGrids()!);
                board.Step(60 * 12);
                int left = board.Manager.GetInteractionCountDown();
                Assert.True(left is 0 or >= 10, $"{left} moves left");
                if (batch == 1) firstLeft.Add(left > 0);
                Assert.DoesNotContain(board.Cells, cell => cell.GetMatchItem()?.itemType is >= Missle and <= Exchange);
                board.AssertAtRest();
            }
        });
        Assert.Equal(2, firstLeft.Count);
    }

    [Fact]
    public void A_tap_ends_it()
    {
        var board = new TestBoard(Field);
        board.GiveMoves(5);
        board.Manager.isWin = true;
        board.Manager.reactions!.SetInteractionToProps(board.Rules.GetCanGenerateGrids()!);
        while (board.Manager.GetInteractionCountDown() == 5) board.Step(); // now the first is in the air
        Assert.Equal(1, board.Manager.reactions!.BonusOnItsWay); // so the tap pays all five
        board.Manager.isWinBonusTimeEnd = true;
        board.Step(300);
        Assert.Equal((4, 0), (board.Manager.GetInteractionCountDown(), board.Manager.reactions.BonusOnItsWay));
        board.AssertShows(Field);
    }

    [Theory]
    [InlineData("$$$\nbhv", 3)]
    [InlineData("$$$\n1m$", 2)]
    [InlineData("$b$\n$$$", 1)] // the count goes up row by row and does not look back
    public void Coins_that_specials_would_reach_count_once(string drawing, int expected) =>
        Assert.Equal(expected, new TestBoard(drawing, page => page.Legend('$', Coin)).Manager.reactions!.PropCoveredCoinCount());
}
