/*
 * Tests what specials do when they go off, alone or in pairs. The first two tests fire on a field
 * of stones through Fire and compare a map of hits, in which a dot is a cell without a hit. The
 * third bypasses the player's input, hands each combination to the reactions directly and counts
 * how often completion is reported. All three end by checking that the board has come to rest.
 */
namespace EliminateModule.Tests;

public class FiringTests
{
    /// <summary>On a field of stones: how often each is hit. Two specials are swapped onto the middle, one is tapped there.</summary>
    [Theory]
    [InlineData("E", "h", "......./......./111.111/......./.......")]
    [InlineData("E", "v", "...1.../...1.../......./...1.../...1...")]
    [InlineData("E", "b", ".11111./.11111./.11.11./.11111./.11111.")]
    [InlineData("h", "h", "...1.../...1.../11..111/...1.../...1...")]
    [InlineData("v", "h", "...1.../...1.../11..111/...1.../...1...")]
    [InlineData("h", "b", "..111../1122211/11..211/1122211/..111..")]
    [InlineData("b", "v", "..111../1122211/11..211/1122211/..111..")]
    [InlineData("b", "b", "1111111/1111111/11..111/1111111/1111111")]
    [InlineData("x", "x", "1111111/1111111/11..111/1111111/1111111")]
    public void Specials_hit_their_cells(string left, string middle, string expected)
    {
        var board = new TestBoard($"""
            EEEEEEE
            EEEEEEE
            EE{left}{middle}EEE
            EEEEEEE
            EEEEEEE
            """);
        // A stone on the left means that the middle special has no partner and is tapped.
        Fire(board, left == "E");
        Assert.Equal(expected, board.Hits().Replace('\n', '/'));
        board.AssertAtRest();
    }

    /// <summary>A missile clears the stones around it and takes its load to the stone that matters, on the right.</summary>
    [Theory]
    [InlineData("E", "m", "........./...1...../..1.1...1/...1...../.........")]
    [InlineData("m", "m", "........./...1...../....1...3/...1...../.........")]
    [InlineData("m", "h", "........./...1...../11..21111/...1...../.........")]
    [InlineData("v", "m", "........1/...1....1/....1...1/...1....1/........1")]
    [InlineData("b", "m", "....11111/...111111/....21111/...111111/....11111")]
    public void A_missile_takes_the_other_special_along(string left, string middle, string expected)
    {
        // Digits add up hits from different sources. For m and h the middle row is 11..21111: the
        // cell to the right of the pair is hit by the blast at the start and again by the row that
        // the missile clears at D. Two missiles give D three hits.
        var board = new TestBoard($"""
            EEEEEEEEE
            EEEEEEEEE
            EE{left}{middle}EEEED
            EEEEEEEEE
            EEEEEEEEE
            """);
        // The huge weight makes D the target whatever else the field offers, so the map does not
        // depend on chance.
        board.Rules.SetLevelMissleDestroyWeights([EliminateItemType.ObstacleFour], [10000], [10000]);
        Fire(board, left == "E");
        Assert.Equal(expected, board.Hits().Replace('\n', '/'));
        board.AssertAtRest();
    }

    /// <summary>Every special and every pair, with all copies and without any.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_firing_completes_once_and_leaves_nothing_held(bool hasCopies)
    {
        // Six signs on the left and five in the middle make 30 pairs, and each has a fresh board,
        // so that nothing carries over.
        foreach (char left in "1mhvbx")
            foreach (char middle in "mhvbx")
            {
                var board = new TestBoard($"""
                    121212121
                    343434343
                    121{left}{middle}2121
                    343434343
                    121212121
                    """);
                var effects = board.Manager.effectRoot;
                // Without a root for effects no copies are made, and the firing must still
                // complete. The root is put back before the check at rest.
                if (!hasCopies) board.Manager.effectRoot = null;
                // The 1 stands for no partner, so null is passed, except for a colour ball, which
                // is given the plain piece beside it.
                var react = board.Manager.Combine(board[2, 4].GetMatchItem(), left == '1' && middle != 'x' ? null : board[2, 3].GetMatchItem());
                int completed = 0;
                board.Manager.reactions!.PropReactions([react], -1, () => completed++);
                board.Step(60 * 12);
                // Counting catches both a callback that never comes and one that comes twice.
                Assert.True(completed == 1, $"{left}{middle} completed {completed} times");
                board.Manager.effectRoot = effects;
                board.AssertAtRest();
            }
    }

    private static void Fire(TestBoard board, bool tap)
    {
        if (tap)
        {
            board.GiveMoves(10);
            board.Manager.TryDoubleTap(board[2, 3]);
        }
        else board.Swap(2, 2, 2, 3);
        // Steps are run well past the end of the firing, since hits are read and rest is checked
        // straight afterwards.
        board.Step(60 * 12);
    }
}
