namespace EliminateModule.Tests;

public class JigsawTests
{
    private const int Fading = 300;

    [Fact]
    public void Boxes_complete_the_picture_of_the_highest_rank_first_and_its_cells_are_free()
    {
        var board = new TestBoard("11-11\n11-11\n--2--", page => page.Jigsaw(2, 0, 2, 2, rank: 5).Jigsaw(2, 3, 2, 2, rank: 9).Target(EliminateItemType.Jigsaw, 2));
        Assert.Equal("xx-xx\nxx-xx\n--.--", Covers());
        Assert.Equal(8, board.Page.GetJigsawLeftCount());

        Unpack(4);
        Assert.Equal(4, board.Page.GetJigsawLeftCount()); // those on their way are no longer wanted
        Assert.True(board.Page.IsSomethingFlying());
        Assert.Equal("xx-xx\nxx-xx\n--.--", Covers());
        board.Step(Fading);
        Assert.Equal("xx-..\nxx-..\n--.--", Covers());

        Unpack(5); // the last one finds no place
        board.Step(Fading);
        Assert.Equal("..-..\n..-..\n--.--", Covers());
        Assert.False(board.Page.IsTarget(EliminateItemType.Jigsaw));
        board.Page.IsSomethingFlying();
        board.Step();
        Assert.False(board.Page.IsSomethingFlying());
        board.AssertAtRest();

        string Covers() => board.Draw(cell => cell.CanMatch() && cell.CanSwitch() ? '.' : 'x');

        void Unpack(int boxes)
        {
            for (; boxes > 0; boxes--) board.Page.CollectOneJigsawPiece(board[0, 2].GetMatchItem()!);
        }
    }
}
