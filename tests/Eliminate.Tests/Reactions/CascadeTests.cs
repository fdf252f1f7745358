using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class CascadeTests
{
    /// <summary>Whole boards, full of everything that reacts, left to themselves until they rest.</summary>
    [Theory]
    [InlineData("111111111/222222222/111111111/222222222/111111111/222222222")]
    [InlineData("1111.1111/....C..../.111i1.../.C..C..C./1111.1.22/..A...222")]
    [InlineData("..1111.../.l111.n../..i1.K.../-.1111..-/--.1..---")]
    public void A_cascade_ends_with_a_full_and_free_board(string drawing)
    {
        Seeds.Try(1..11, seed =>
        {
            var board = new TestBoard(drawing.Replace('/', '\n'), page => page.Spawn(Match1, Match2, Match3, Match4), seed);
            int cascades = 0;
            board.Settle();
            while (board.Rules.MatchSynthetic(false) is { Count: > 0 } matches)
            {
                Assert.True(++cascades < 200, board.ToString());
                board.Play(matches);
                board.Settle();
            }
            Assert.True(cascades > 0);
            Assert.DoesNotContain(board.Cells, cell => cell.GetMatchItem() is null && cell.hIndex > 2);
            Assert.All(board.Cells.Where(cell => cell.GetMatchItem() is not null), cell =>
            {
                Assert.False(cell.GetMatchItem()!.IsItemBusy());
                Assert.Equal(cell, cell.GetMatchItem()!.GetContainGrid());
                Assert.Equal(cell.Object.Position, cell.GetMatchItem()!.Object.Position);
            });
            foreach (var type in board.Cells.SelectMany(cell => cell.GetAllItems()).OfType<EliminateItem>().GroupBy(item => item.itemType))
                Assert.Equal(type.Count(), board.Manager.GetItemCount(type.Key));
        });
    }

    /// <summary>As a bubble does when it shows the piece behind the other one.</summary>
    [Fact]
    public void A_piece_that_changes_on_a_board_at_rest_matches()
    {
        using var game = new LevelInPlay(new LevelBuilder(9).Target(Match1, 9).Page("2112\n3441\n1342").ToText(), 3);
        game.Settle();
        game.Step(30);
        var changed = game.Manager.TakeItem(Match1)!;
        game.CellAt(2, 0)!.ReplaceItem(changed, shouldReset: true);
        game.Manager.OnBubbleChangeItem(changed);
        game.Step(90);
        Assert.Null(game.CellAt(2, 0)!.GetMatchItem());
    }
}
