/*
 * Checks how things spread over a board: obstacles that grow, grass that follows a match or
 * unrolls from a pack, and colour that passes to dye bags and dye cells. Most tests build the
 * state with the page callback, call one method of the reactions object or play the matches, and
 * compare a drawing. Rows are indexed from the bottom but drawn from the top. Where the choice of
 * a cell is random, many seeds are tried and the results are collected in a set.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class SpreadingTests
{
    /// <summary>An obstacle in the middle, walled off on the right; the places that it takes over many games.</summary>
    [Theory]
    [InlineData(Virus, "111/111/111", ".x./x../.x.")]
    [InlineData(Virus, "101/111/111", "..../x../.x.")] // needs a piece
    [InlineData(Plasticine, "101/111/111", ".x./x.x/.x.")]
    public void An_obstacle_takes_any_free_cell_beside_it(EliminateItemType type, string drawing, string expected)
    {
        var taken = new HashSet<(int, int)>();
        // One game shows one choice, so the set gathers the cells over 40 seeds; it must neither
        // miss an allowed cell nor contain a forbidden one.
        Seeds.Try(0..40, seed =>
        {
            // The wall closes the right side of the centre. In the drawing 101/111/111 the cell
            // above is empty, which rules it out for Virus but not for Plasticine.
            var board = new TestBoard(drawing.Replace('/', '\n'), page => page.Put(type, "...\n.x.\n...").Wall(EliminateDirection.Right, 1, 1).Target(type, 1), seed);
            var react = board.Manager.reactions!;
            var cell = type == Virus ? react.VirusSpread() : react.PlasticineSpread();
            Assert.True(type == Virus ? cell!.ExistVirus() : cell!.ExistPlasticine());
            taken.Add((cell.hIndex, cell.wIndex));
        });
        string[] lines = expected.Split('/');
        Assert.Equal(Enumerable.Range(0, 9).Where(i => lines[2 - i / 3][i % 3] == 'x').Select(i => (i / 3, i % 3)), taken.Order());
    }

    [Fact]
    public void Without_a_free_cell_nothing_grows()
    {
        // The one neighbour of the Virus is an empty cell, and the board holds no Plasticine that
        // could grow.
        var board = new TestBoard("10", page => page.Put(Virus, "x."));
        Assert.Null(board.Manager.reactions!.VirusSpread());
        Assert.Null(board.Manager.reactions.PlasticineSpread());
    }

    [Theory]
    [InlineData(CoverGrass)]
    [InlineData(CoverGrass2)]
    public void Moss_does_not_grow_over_what_still_has_to_be_cleared(EliminateItemType cover)
    {
        var board = new TestBoard("111", page => page.Put(Virus, ".x.").Put(cover, "x.x"));
        Assert.Null(board.Manager.reactions!.VirusSpread());
        Assert.Equal(2, board.Manager.GetItemCount(cover));
    }

    [Fact]
    public void A_match_that_touches_grass_grasses_its_cells_but_not_under_covers()
    {
        // Two matches are played together. The upper one has grass at column 0 and spreads it,
        // except under the locker at column 2; the lower one merely lies beside grass and stays
        // bare.
        var board = new TestBoard("1111\n222-", page => page.Put(Grass, "x...\n....").Put(Locker2, "..x.\n...."));
        board.Play();
        board.Step(30);
        Assert.Equal("gg.g\n...-", board.Draw(cell => cell.ExistGrass() ? 'g' : '.'));
    }

    [Fact]
    public void A_pack_unrolls_to_the_edges_across_holes()
    {
        var board = new TestBoard("00\n--\n00\n00");
        // The starting cell is grassed by the call itself, before any step.
        board.Manager.reactions!.StartRoutine(board.Manager.reactions.UnpackGrass([board[1, 0]], true));
        Assert.Equal("..\n--\ng.\n..", Grassed());
        board.Step(3);
        Assert.Equal("..\n--\ng.\ng.", Grassed());
        board.Step(3);
        // A hole takes its turn without being grassed: row 0 is one cell away and follows after 3
        // steps, row 3 is two away, across the hole, and follows after 6.
        Assert.Equal("g.\n--\ng.\ng.", Grassed());

        string Grassed() => board.Draw(cell => cell.ExistGrass() ? 'g' : '.');
    }

    [Theory]
    [InlineData(new[] { 0, 0, 5, 0, 0, 0 }, Match3)]
    [InlineData(new[] { 0, 0, 0, 0, 0, 0 }, Match1)]
    public void A_dye_bag_takes_a_colour_that_the_level_allows(int[] rates, EliminateItemType colour)
    {
        var board = new TestBoard("B", page => page.Legend('B', DyeBag));
        var react = board.Manager.reactions!;
        // The position in the rates selects the colour, so a weight at index 2 alone gives Match3;
        // with no weight at all the result is Match1.
        react.SetDyeRates(new EliminateLevelData { useDyeRate = true, dyeRates = rates });
        var bag = board[0, 0].GetMatchItem()!;
        while (bag.enableDye![bag.lifeIndex] == false) react.ReactionDyeItem(bag, react.ReactionCount());
        // The loop has brought the bag to a life in which it accepts dye, so this further reaction
        // is the one that colours it.
        react.ReactionDyeItem(bag, react.ReactionCount());
        Assert.Equal(colour, bag.DyeType());
    }

    [Fact]
    public void A_dyed_bag_matches_with_its_colour()
    {
        var board = new TestBoard("1B1\n424", page => page.Legend('B', DyeBag));
        // An undyed bag has no colour to match, so the row 1B1 gives nothing yet.
        Assert.Empty(board.Rules.MatchSynthetic(false));
        board[1, 1].GetMatchItem()!.NormalDestroy(false, 1, false, Match1);
        board.Step(60);
        board.Play();
        Assert.Equal("000\n424", board.Living());
    }

    [Fact]
    public void A_match_beside_it_dyes_a_bag()
    {
        var board = new TestBoard("2221\nBO45", page => page.Legend('B', DyeBag).Legend('O', DyeOnlyBag));
        var bag = board[0, 0].GetMatchItem()!;
        board.Play();
        Assert.Equal(Match2, bag.DyeType());
        // Both bags lie under the matched 2s. The first stands as a 2 from now on, while the
        // DyeOnlyBag is used up and leaves its cell empty.
        Assert.Equal("0001\n2045", board.Living());
    }

    [Fact]
    public void A_dye_cell_takes_its_piece_unless_that_is_locked()
    {
        var board = new TestBoard("121", page => page.Put(Locker1, "..x")
            .Cell(0, 0, cell => cell.varyType = Match1).Cell(0, 1, cell => cell.varyType = Match1).Cell(0, 2, cell => cell.varyType = Match1));
        board.Manager.reactions!.CheckGridDyeAtFirst();
        // The 2 stays because its colour differs from that of its cell, the last 1 because of the
        // locker.
        Assert.Equal("021", board.Living());
    }
}
