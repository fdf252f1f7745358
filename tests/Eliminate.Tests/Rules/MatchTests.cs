/*
 * Tests the search for matches, MatchSynthetic, on boards drawn as text: which pieces go into a
 * match, which special it makes and in which cell that is born. A theory covers the shapes at
 * rest; the facts cover a swapped cell, covers and locks, and the search while pieces move, whose
 * answer depends on the steps and searches before it. Results are compared as text through Drawn,
 * which gives out its letters in the order of the returned list, so the tests fix that order too.
 */
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Tests;

public class MatchTests
{
    /// <summary>Each match is drawn over the board: a letter for its pieces, the capital where its special is born.</summary>
    [Theory]
    [InlineData("Exchange", "11111", "aaAaa")]
    [InlineData("Exchange", "1/1/1/1/1", "a/a/A/a/a")]
    [InlineData("Exchange", "1111111", "aaAaa11")] // the two left over are too few
    [InlineData("Exchange", "..1../..1../11111", "..a../..a../aaAaa")]
    [InlineData("Exchange", "..1../..1../11111/..1../..1..", "..a../..a../aaA11/..a../..a..")]
    [InlineData("Bomb", "1../1../111", "a../a../Aaa")]
    [InlineData("Bomb", "1.../1.../1111", "a.../a.../Aaa1")]
    [InlineData("Bomb", ".1./111/.1.", ".a./aAa/.a.")]
    [InlineData("Bomb", "111/.1./.1.", "aAa/.a./.a.")]
    [InlineData("Bomb", ".1../.1../1111/.1..", ".a../.a../aAaa/.a..")]
    [InlineData("Horizon", "1/1/1/1", "a/a/A/a")]
    [InlineData("Vertical", "1111", "aAaa")]
    [InlineData("Missle", "11/11", "aa/Aa")]
    [InlineData("Missle", "11/11/11", "a1/aa/Aa")]
    [InlineData("Missle", "111/111", "1aa/aaA")]
    [InlineData("None", "111", "aAa")]
    [InlineData("None None", "111/.../111", "bBb/.../aAa")]
    [InlineData("None None", "222/.../111", "bBb/.../aAa")]
    [InlineData("None None", "www/.../111", "bBb/.../aAa")]
    [InlineData("", "11.11/..1..", "11.11/..1..")]
    [InlineData("", "xxx/bbb", "xxx/bbb")]
    public void Pieces_match_in_the_best_shape(string specials, string drawing, string expected)
    {
        // A dot becomes 0, an empty cell, and Drawn turns 0 back into a dot, so input and
        // expectation can use the same signs.
        var board = new TestBoard(Lines(drawing).Replace('.', '0'));
        var matches = board.Rules.MatchSynthetic(false);
        // The name is that of the special, not of the shape: a row of four gives Vertical, a
        // column of four Horizon, and a plain three None.
        Assert.Equal(specials, string.Join(' ', matches.Select(match => match.syntheticType)));
        Assert.Equal(Lines(expected), Drawn(board, matches));
    }

    [Fact]
    public void A_special_is_born_where_the_player_swapped_else_not_under_a_cover()
    {
        // The lock lies at (2, 1), just where a row of four bears its special otherwise, as in
        // aAaa. Without a swap the birth moves to column 0; with a swap in that very cell it stays
        // there in spite of the lock. In the two searches with a swap, the lower match does not
        // contain the swapped cell and is marked on its first cell instead of its middle.
        var board = new TestBoard("1111\n0000\n1110", page => page.Put(Locker, ".x..\n....\n...."));
        Assert.Equal("Aaaa\n....\nbBb.", Drawn(board, board.Rules.MatchSynthetic(false)));
        Assert.Equal("aAaa\n....\nBbb.", Drawn(board, board.Rules.MatchSynthetic(board[2, 1])));
        Assert.Equal("aaaA\n....\nBbb.", Drawn(board, board.Rules.MatchSynthetic(board[2, 3])));
    }

    [Fact]
    public void Covered_and_busy_pieces_do_not_match_and_games_within_the_game_only_after_a_swap()
    {
        // Three rows lose a piece, each in a different way: grass on the row of 1, LockItem in the
        // row of 3, GenerateLock in the row of 4. Ice does not keep a piece from matching, so the
        // row of 2 is left.
        var board = new TestBoard("111\n222\n333\n444", page => page
            .Put(CoverGrass, "..x\n...\n...\n...").Put(CoverIce1, "...\n..x\n...\n..."));
        board[1, 0].GetMatchItem()!.LockItem();
        board[0, 1].GenerateLock(true);
        Assert.Equal([Match2], board.Rules.MatchSynthetic(false).Select(match => match.matchItems![0].itemType));

        // The row of 2 becomes soap. It matches for a swap at (2, 1), which lies in it, but not
        // for one at (0, 1).
        foreach (var cell in board.Cells.Where(cell => cell.hIndex == 2)) cell.GetMatchItem()!.itemType = MiniGameSoap;
        Assert.Empty(board.Rules.MatchSynthetic(false));
        Assert.Single(board.Rules.MatchSynthetic(board[2, 1]));
        Assert.Empty(board.Rules.MatchSynthetic(board[0, 1]));
    }

    [Fact]
    public void While_pieces_move_a_plain_match_waits_and_a_special_does_not()
    {
        var board = new TestBoard("1110\n3344\n2222");
        board.Step();
        Assert.Equal([Vertical], Found());
        board.Step(5);
        // The first search starts the wait of the plain row of 1: five steps later it is still
        // held back, after the sixth it is returned. Searching changes what the next search finds,
        // so neither the calls nor the steps between them can be regrouped.
        Assert.Equal([Vertical], Found());
        board.Step();
        Assert.Equal([Vertical, None], Found());
        Assert.Equal([Vertical], Found()); // its cells were forgotten, so it would wait anew
        board.Step(70);
        Assert.Equal([Vertical], Found()); // too late: left to the search at rest
        Assert.Equal([Vertical, None], board.Rules.MatchSynthetic(false).Select(match => match.syntheticType));

        IEnumerable<EliminateItemType> Found() => board.Rules.MatchSynthetic(true).Select(match => match.syntheticType).ToList();
    }

    internal static string Lines(string drawing) => drawing.Replace('/', '\n');

    private static string Drawn(TestBoard board, List<EliminateReactInfo> matches)
    {
        var plain = board.ToString().Replace('0', '.').Split('\n').Select(line => line.ToCharArray()).ToArray();
        // The text has the highest row first while hIndex counts from the bottom, so rows are
        // indexed from the end: hIndex 0 is ^1, the last line.
        foreach (var (i, match) in matches.Index())
            foreach (var item in match.matchItems!)
                plain[^(item.parentGrid!.hIndex + 1)][item.parentGrid.wIndex] = (char)((item.parentGrid == match.syntheticGrid ? 'A' : 'a') + i);
        return string.Join('\n', plain.Select(line => new string(line)));
    }
}
