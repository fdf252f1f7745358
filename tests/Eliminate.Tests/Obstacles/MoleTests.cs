using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class MoleTests
{
    /// <summary>Moves, and how many times a cheese is hit in each; the moles that look out after each of them, of four.</summary>
    [Theory]
    [InlineData("1", "xxx.")]
    [InlineData("10", "xxx. xxxx")]
    [InlineData("1010", "xxx. xxxx xxx. xxxx")]
    [InlineData("3000", "x... xx.. xxx. xxxx")]
    [InlineData("0210", "xxxx xx.. x... xx..")]
    [InlineData("22", "xx.. ")] // all at home: the cheese is gone
    public void A_hit_sends_a_mole_home_and_a_move_without_one_brings_it_back(string hits, string moles)
    {
        var board = new TestBoard("00\n00", page => page.Block(WhackAMole, 1, 0).Target(WhackAMole, 4));
        var cheese = board[1, 0].GetMatchItem()!.GetItemController()!;
        var seen = new List<string>();
        int reaction = 0;
        foreach (char count in hits)
        {
            board.Page.SpreadOneInteractionDoneBeforeReactionEvent();
            for (int i = '0'; i < count; i++) board[i % 2, 1].GetMatchItem()!.PropDestroy(false, ++reaction, Bomb);
            board.Page.SpreadOneInteractionReactionDoneEvent();
            board.Page.SpreadOneInteractionDoneEvent();
            board.Step(60);
            seen.Add(cheese.Object.ActiveSelf ? string.Concat(cheese.Object.GetAll<Skeleton>().Select(mole => mole.Current(0) == "leave" ? '.' : 'x')) : "");
        }
        Assert.Equal(moles, string.Join(' ', seen));
        Assert.Equal(seen[^1] == "", !board.Page.IsTarget(WhackAMole));
    }

    [Fact]
    public void A_waiting_mole_does_something_else_now_and_then()
    {
        var board = new TestBoard("00\n00", page => page.Block(WhackAMole, 1, 0));
        var mole = board.Page.Object.GetAll<Skeleton>()[0];
        var clips = new HashSet<string?>();
        for (int i = 0; i < 1200; i++)
        {
            board.Step();
            clips.Add(mole.Current(1) ?? mole.Current(0));
        }
        Assert.Equal(["idle", "idle2"], clips.Order());
    }
}
