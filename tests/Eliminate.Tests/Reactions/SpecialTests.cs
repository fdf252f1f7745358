/*
 * Fires special pieces on small boards and compares the hits that each cell took with a drawing.
 * Drawings run from the top row down, while indices count rows from the bottom; a digit is a
 * number of hits, a dot means none. The swap and tap tests go through Fire and the manager, the
 * others start a reaction directly on the reactions object. Time passes only through Step, so a
 * test starts something, steps the board and then reads Hits, Draw or the board's text.
 */
namespace EliminateModule.Tests;

public class SpecialTests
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
        // The specials stand in row 2, at columns 2 and 3. For h swapped onto b, rows 1 to 3 and
        // columns 2 to 4 are struck: a stone in both bands shows 2, a stone in one band shows 1.
        var board = new TestBoard($"""
            EEEEEEE
            EEEEEEE
            EE{left}{middle}EEE
            EEEEEEE
            EEEEEEE
            """);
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
        // The stone D is at column 8 of row 2. With m and h, the stone at column 4 shows 2: one
        // hit as neighbour of the missile, one from the row that is cleared through D.
        var board = new TestBoard($"""
            EEEEEEEEE
            EEEEEEEEE
            EE{left}{middle}EEEED
            EEEEEEEEE
            EEEEEEEEE
            """);
        // Without a weight for this type the flight would have no set goal, and the drawings could
        // not name the cell where it lands.
        board.Rules.SetLevelMissleDestroyWeights([EliminateItemType.ObstacleFour], [10000], [10000]);
        Fire(board, left == "E");
        Assert.Equal(expected, board.Hits().Replace('\n', '/'));
        board.AssertAtRest();
    }

    [Fact]
    public void Without_templates_for_its_copies_every_firing_still_completes_once()
    {
        foreach (char left in "1mhvbx")
            foreach (char middle in "mhvbx")
            {
                // Left is at column 3 and middle at column 4 of row 2, among pieces that form no
                // line of their own.
                var board = new TestBoard($"1212121\n3434343\n121{left}{middle}21\n3434343\n1212121");
                board.Manager.effectRoot = null;
                // A plain piece is passed as partner only to x, which takes its colour from it;
                // the other specials fire alone, as after a tap.
                var partner = left == '1' && middle != 'x' ? null : board[2, 3].GetMatchItem();
                int completed = 0;
                board.Manager.reactions!.PropReactions([board.Manager.Combine(board[2, 4].GetMatchItem(), partner)], -1, () => completed++);
                board.Step(60 * 8);
                // Exactly one call is required: zero would leave a caller waiting, two would let
                // it go on twice.
                Assert.True(completed == 1, $"{left}{middle} completed {completed} times");
            }
    }

    [Fact]
    public void Lines_end_at_stoppers_and_cross_holes()
    {
        // Column 2 is a hole, column 4 the empty start and column 6 the stopper.
        var board = new TestBoard("EE-E0ESEE", page => page.Legend('S', EliminateItemType.ObstacleFive));
        board[0, 6].GetMatchItem()!.stopLineInfluence = [true];
        board.Manager.reactions!.HorizonReaction(0, 4, true, null);
        // The first neighbours are struck on the fifth step, so four steps must still show
        // nothing.
        board.Step(4);
        Assert.Equal("..-......", board.Hits());
        board.Step();
        Assert.Equal("..-1.1...", board.Hits());
        board.Step(60);
        // The stopper is hit itself but shields columns 7 and 8, while the line to the left passes
        // the hole and reaches column 0.
        Assert.Equal("11-1.11..", board.Hits());
    }

    /// <summary>Grass runs outwards along a line from the first cell that has some; a bomb carries its own everywhere or none.</summary>
    [Theory]
    [InlineData('h', "....x..", ".......\n....ggg\n.......")]
    [InlineData('h', "...x...", ".......\nggggggg\n.......")]
    [InlineData('b', "....x..", ".......\n....g..\n.......")]
    [InlineData('b', "...x...", ".ggggg.\n.ggggg.\n.ggggg.")]
    public void Specials_spread_grass(char special, string grass, string expected)
    {
        // The special is at column 3. With grass at column 4 a line grasses columns 4 to 6 and
        // leaves the left side bare; with grass under the special it grasses both sides.
        var board = new TestBoard($"1212121\n343{special}434\n1212121", page => page.Put(EliminateItemType.Grass, $".......\n{grass}\n......."));
        board.Manager.reactions!.PropReactions([board.Manager.Combine(board[1, 3].GetMatchItem(), null)], -1, null);
        board.Step(120);
        Assert.Equal(expected, board.Draw(cell => cell.ExistGrass() ? 'g' : '.'));
    }

    [Fact]
    public void A_water_balloon_that_is_hit_splashes_around_it()
    {
        var board = new TestBoard("EEEEE\nEEwEE\nEEEEE");
        board.Manager.reactions!.VerticalReaction(2, 2, false, null);
        board.Step(60);
        // The cells above and below the balloon show 2, one hit from the column and one from the
        // splash; the other six neighbours get the splash alone.
        Assert.Equal(".121.\n.1.1.\n.121.", board.Hits());
    }

    [Fact]
    public void A_UFO_clears_the_page_after_its_flight()
    {
        var board = new TestBoard("EE1EE");
        var react = board.Manager.reactions!;
        react.StartRoutine(react.UFOReaction(board[0, 2].GetMatchItem()!));
        // After 131 steps the flight must still have touched nothing; the next 60 bring one hit
        // for each stone and remove the piece.
        board.Step(131);
        Assert.Equal("EE1EE .....", $"{board} {board.Hits()}");
        board.Step(60);
        Assert.Equal("EE0EE 11.11", $"{board} {board.Hits()}");
        board.AssertAtRest();
    }

    /// <summary>
    /// Both ways centre the effect on column 3: a tap fires the piece there, a swap brings the
    /// special from column 2 onto it. The 720 steps leave time for flights and chained effects
    /// before the hits are read.
    /// </summary>
    private static void Fire(TestBoard board, bool tap)
    {
        if (tap)
        {
            board.GiveMoves(10);
            board.Manager.TryDoubleTap(board[2, 3]);
        }
        else board.Swap(2, 2, 2, 3);
        board.Step(60 * 12);
    }
}
