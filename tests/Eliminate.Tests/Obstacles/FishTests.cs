using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class FishTests
{
    private static TestBoard Board(string drawing) =>
        new(drawing, page => page.Legend('b', FishBowlEmpty1).Legend('f', FishBowlWithFish1).Legend('F', FishBowlWithFish2));

    /// <summary>Where the fish is after the bowl in the middle was hit: beside it, if there is a free bowl, or nowhere once its own is broken.</summary>
    [Theory]
    [InlineData("1Fb", "..x")]
    [InlineData("bF1", "x..")]
    [InlineData("1F1", ".x.")]
    [InlineData("1f1", "...")]
    [InlineData("fFf", "xxx")]
    public void A_fish_whose_bowl_is_hit_looks_for_a_free_one(string drawing, string fish)
    {
        var board = Board(drawing);
        Hit(board, 1);
        board.Step(20);
        Assert.Equal(fish, Fish(board));
        Assert.Equal(fish.Count(cell => cell == 'x'), board.Page.Object.GetAll<EliminateFish>().Count);
    }

    [Fact]
    public void It_is_collected_when_it_arrives_at_a_bowl_that_broke_meanwhile()
    {
        var board = Board("fb");
        Hit(board, 0);
        board.Step(3);
        var fish = Assert.Single(board.Page.Object.GetAll<EliminateFish>());
        Assert.True(fish.IsMoving());
        Hit(board, 1);
        board.Step(3);
        Assert.False(fish.Destroyed);
        board.Step(10);
        Assert.True(fish.Destroyed);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void It_rests_as_usual_although_a_bowl_was_shaken_on_its_way(int shaken)
    {
        var board = Board("Fb");
        board[0, shaken].GetMatchItem()!.Rattle();
        board.Step(3);
        Hit(board, 0);
        board.Step(60);
        var fish = Assert.Single(board.Page.Object.GetAll<EliminateFish>());
        Assert.Equal(board[0, 1].Object.WorldMatrix, fish.Object.WorldMatrix);
    }

    private static void Hit(TestBoard board, int column) => Assert.True(board[0, column].GetMatchItem()!.PropDestroy(false, column, Bomb));

    private static string Fish(TestBoard board) => board.Draw(cell => cell.GetMatchItem()?.ExistFish() == true ? 'x' : '.');
}
