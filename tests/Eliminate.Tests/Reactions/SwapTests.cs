/*
 * Covers swapping two pieces, from the player's request to the movement itself. TrySwitch and the
 * board's Swap go through the rules, so moves are spent and a swap without a match is undone;
 * reactions.Switch only runs the movement and reports its end through a callback. Tests of the
 * movement therefore step the board a few frames, look at positions or sorting orders in between,
 * and check that the callback came once or not at all.
 */
using System.Numerics;
using Engine;

namespace EliminateModule.Tests;

public class SwapTests
{
    /// <summary>Two swaps at once, with a single move left.</summary>
    [Theory]
    [InlineData("112334\n561563", "000334\n562563")]
    [InlineData("1124vh\n561563", "0004vh\n562563")]
    public void The_last_move_is_spent_once(string before, string after)
    {
        // Exchanging the 1 and 2 of column 2 completes 111 in the upper row. The second swap would
        // complete 333, or join v and h, but must leave its pieces as they were.
        var board = new TestBoard(before);
        board.GiveMoves(1);
        board.Manager.TrySwitch(board[0, 2], board[1, 2], false);
        // A single step leaves the first swap still moving when the second is requested.
        board.Step();
        if (before.Contains('v')) board.Manager.TrySwitch(board[1, 4], board[1, 5], false);
        else board.Manager.TrySwitch(board[0, 5], board[1, 5], false);
        board.Settle();
        Assert.Equal((after, 0), (board.Living(), board.Manager.GetInteractionCountDown()));
        // Matching text is not enough: a refused or undone swap must also have put its pieces back
        // exactly on their cells.
        Assert.All(board.Cells, cell => Assert.True(cell.GetMatchItem() is not { } piece || piece.Object.Position == cell.Object.Position));
    }

    /// <summary>Lines that fell together elsewhere may still lie there when the player is quick.</summary>
    [Fact]
    public void A_match_holds_whatever_else_matches()
    {
        // Several lines already stand here before the swap, which makes 111 in the middle row. It
        // has to count as a valid move, so one of the five moves is spent.
        var board = new TestBoard("111222\n112333\n561111");
        board.GiveMoves(5);
        board.Manager.TrySwitch(board[0, 2], board[1, 2], false);
        board.Settle();
        Assert.Equal(4, board.Manager.GetInteractionCountDown());
    }

    /// <summary>The 1 in the highest row would complete the left column.</summary>
    [Theory]
    [InlineData(EliminateItemType.CoverGrass, "...\n...\nx..")]
    [InlineData(EliminateItemType.Tile, "...\n...\n...")] // nobody is told what lies below it
    public void A_hedge_shakes_when_only_it_keeps_a_swap_from_matching(EliminateItemType cover, string shaking)
    {
        // Covers lie on both lower corners, but only the left one keeps the column 1, 1, 1 from
        // matching, so the right one must not shake.
        var board = new TestBoard("213\n134\n151", page => page.Put(cover, "...\n...\nx.x"));
        board.Step(5);
        board.Swap(2, 1, 2, 0);
        var shaken = new HashSet<EliminateGrid>();
        for (int i = 0; i < 40; i++)
        {
            board.Step();
            // A shaking cover swings through its rest position, so a single look could miss it;
            // the set keeps each cell seen displaced in any of the 40 steps. Cells without a cover
            // yield null and are left out.
            shaken.UnionWith(board.Cells.Where(cell => cell.GetTopCoverItem()?.Object.Find("wave/show")!.LocalPosition.X is not (null or 0)));
        }
        Assert.Equal(shaking, board.Draw(cell => shaken.Contains(cell) ? 'x' : '.'));
        Assert.Equal("213\n134\n151", board.ToString());
    }

    [Fact]
    public void Two_pieces_change_places_in_180_ms()
    {
        var board = new TestBoard("12");
        var (left, right) = (board[0, 0].Object.Position, board[0, 1].Object.Position);
        var (one, two) = (board[0, 0].GetMatchItem()!, board[0, 1].GetMatchItem()!);
        int completed = 0;
        board.Manager.reactions!.Switch(board[0, 0], board[0, 1], false, -1, false, () => completed++);
        int steps = 0;
        // The limit of 100 ends the loop if the callback never comes; the step count then fails
        // the test.
        for (; completed == 0 && steps < 100; steps++)
        {
            Assert.True(board.Manager.reactions.IsSwitching());
            Assert.False(board[0, 0].CanSwitch());
            board.Step();
        }
        board.Step(5);
        // At 60 steps a second 180 ms are 10.8 steps, so the movement ends on the eleventh. The
        // five extra steps would reveal a second callback.
        Assert.Equal((11, 1), (steps, completed));
        Assert.Equal((right, left), (one.Object.Position, two.Object.Position));
        Assert.Equal(Vector3.One, one.Object.LocalScale);
        board.Manager.reactions.IsSwitching();
        Assert.False(board.Manager.reactions.IsSwitching());
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    [InlineData(1, 2)]
    public void The_dragged_piece_passes_over_the_other(int row, int column)
    {
        var board = new TestBoard("123\n451\n234");
        int[] before = [.. board.Cells.Select(Order)];
        // The rows of data try the four neighbours, because the order must not depend on the
        // direction of the drag.
        board.Manager.reactions!.Switch(board[1, 1], board[row, column], false, -1, false, null);
        board.Step(3);
        // After 3 of the 11 steps the pieces are under way and each is still found in the cell it
        // came from, so this compares the dragged one with the other.
        Assert.True(Order(board[1, 1]) > Order(board[row, column]));
        board.Step(20);
        // The raised order lasts for the swap alone; left in place, it would add up over later
        // swaps.
        Assert.Equal(before, board.Cells.Select(Order));

        static int Order(EliminateGrid cell) => cell.GetMatchItem()!.Object.Get<SortingGroup>()!.SortingOrder;
    }

    /// <summary>The dragged special, the one it meets, whether an effect covers their merge at once.</summary>
    [Theory]
    [InlineData("vb", true)]
    [InlineData("bh", true)]
    [InlineData("bb", true)]
    [InlineData("vh", false)]
    [InlineData("xm", false)]
    public void A_pair_merges_under_its_effect_or_the_dragged_one_moves_alone(string pair, bool merges)
    {
        var board = new TestBoard(pair);
        var (moved, other) = (board[0, 0].GetMatchItem()!, board[0, 1].GetMatchItem()!);
        var (start, end) = (moved.Object.Position, other.Object.Position);
        int completed = 0;
        board.Manager.reactions!.Switch(board[0, 0], board[0, 1], true, -1, false, () => completed++);
        // Checked before any step: a merge hidden by its effect reports at once and moves nothing,
        // the other pairs have to wait for the movement.
        Assert.Equal(merges ? 1 : 0, completed);
        board.Step(20);
        Assert.Equal(1, completed);
        // In either case the other special stays where it is. Only the dragged one may end on its
        // cell.
        Assert.Equal((merges ? start : end, end), (moved.Object.Position, other.Object.Position));
    }

    [Theory]
    [InlineData("dies")]
    [InlineData("goes back to the pool and becomes another piece")]
    [InlineData("appears")]
    public void A_swap_is_called_off_when_a_piece(string changes)
    {
        var board = new TestBoard(changes == "appears" ? "10" : "12");
        var one = board[0, 0].GetMatchItem()!;
        var start = one.Object.Position;
        bool completed = false;
        board.Manager.reactions!.Switch(board[0, 0], board[0, 1], false, -1, false, () => completed = true);
        // Five steps are about half of the movement, so the change strikes while the pieces are
        // between their cells.
        board.Step(5);
        var other = board[0, 1].GetMatchItem();
        // A dying piece, a piece set up anew and a piece born in the empty target cell each make
        // the running swap outdated.
        if (changes == "dies") other!.dying = true;
        else if (other is not null) other.InitialItem(board[0, 1]);
        else board[0, 1].Born(board.Manager.GetItemInstance("e_match2", EliminateItemType.Match2)!.Get<EliminateItem>()!, EliminateLayer.Middle, false, false);
        board.Step(20);
        Assert.False(completed);
        Assert.Equal(start, one.Object.Position);
        // Whatever now occupies the target cell must stand exactly on it and not where the broken
        // movement left it.
        Assert.Equal(board[0, 1].Object.Position, board[0, 1].GetMatchItem()!.Object.Position);
    }
}
