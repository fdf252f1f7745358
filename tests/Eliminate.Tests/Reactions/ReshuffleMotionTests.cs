using System.Numerics;

namespace EliminateModule.Tests;

public class ReshuffleMotionTests
{
    [Fact]
    public void Pieces_step_back_cross_and_settle_and_all_of_them_show()
    {
        Seeds.Try(0..20, seed =>
        {
            var board = new TestBoard("1234\n5612\n3456", seed: seed);
            var react = board.Manager.reactions!;
            Assert.True(board.Rules.RefreshGrids(out var plan));
            var moved = plan.First(move => move.fromG is not null && move.toG is not null && move.fromG != move.toG);
            var (item, start, end) = (moved.item!, moved.fromG!.Object.Position, moved.toG!.Object.Position);
            react.RefreshGrids(plan);
            var away = new List<float>();
            int steps = 0;
            for (; react.IsRefreshing(); steps++)
            {
                board.Step();
                away.Add(Vector3.Dot(item.Object.Position - start, Vector3.Normalize(end - start)));
            }
            Assert.InRange(steps, 60, 80);
            Assert.Equal(-0.228f, away.Min(), 3);
            Assert.Equal(Vector3.Distance(start, end) + 0.228f, away.Max(), 3);
            Assert.Equal(end, item.Object.Position);
            Assert.All(board.Cells, cell => Assert.True(cell.GetMatchItem() is { Object.ActiveInHierarchy: true } piece && piece.GetContainGrid() == cell && piece.Object.Position == cell.Object.Position));
            Assert.True(board.Manager.shouldCheckGridReaction);
        });
    }

    /// <summary>A piece bursts and a special is made after the shuffle was planned.</summary>
    [Fact]
    public void What_happens_meanwhile_is_not_undone()
    {
        Seeds.Try(0..20, seed =>
        {
            var board = new TestBoard("1234\n5612\n3456", seed: seed);
            board.Rules.UIRefreshGrids(out var plan);
            Assert.DoesNotContain(plan, move => move.fromG is null && move.item!.Object.ActiveSelf); // new pieces have no place to be seen at yet
            board.Manager.reactions!.RefreshGrids(plan);
            board.Step(5);
            board.Clear(1, 1);
            board.Manager.reactions.ReplaceOnePropToGrid(board[0, 2], EliminateItemType.Bomb, true);
            board.Step(120);
            Assert.Equal('b', board.ToString()[^2]);
            Assert.Equal(board.ToString(), board.Living());
            Assert.InRange(board.ToString().Count(symbol => symbol == '0'), 0, 2);
            board.AssertAtRest();
        });
    }
}
