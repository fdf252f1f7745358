using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class TargetWorkTests
{
    [Theory]
    [InlineData("12/21", Match1, 9, 9)]
    [InlineData("ck/..", Cookie2, 3, 5)] // one and two lives, and two for one that is still to come
    [InlineData("Nn/..", Coconut1, 2, 3)]
    [InlineData("AE/CC", ObstacleFive, 4, 12)]
    [InlineData("d./../..", DoughNut, 1, 2)]
    [InlineData("d./../..", DoughNut, 3, 6)] // the others have to come from the top
    [InlineData("d./-./..", DoughNut, 1, 2)] // by the side
    [InlineData("d./--/..", DoughNut, 1, 2)] // no way out: as far as the exit is
    [InlineData("../..", Coin, 1, 20)]
    public void Each_target_has_work_left(string drawing, EliminateItemType target, int wanted, int work)
    {
        var board = new TestBoard(new LevelBuilder(20).Target(target, wanted)
            .Page(drawing.Replace('/', '\n'), page => page.Spawn(Match3, DoughNut).Exits([0, 1], DoughNut)).Build());
        Assert.Equal(work, new TargetWork(board.Page.GetGrids(), board.Manager.State).Of(target));
    }
}
