/*
 * Checks which reaction two pieces give when one is swapped onto the other, which of them carries
 * it and which is taken along. Rules.Combine only decides; nothing is fired, so the boards are
 * never stepped. The order of arguments matters: first the piece swapped to, then the one swapped
 * from.
 */
using static EliminateModule.EliminateItemType;
using static EliminateModule.EliminateReactType;

namespace EliminateModule.Tests;

public class CombinationTests
{
    /// <summary>The piece swapped to, the one swapped from, what that does, and the one that carries it.</summary>
    [Theory]
    [InlineData("mm", trippleMissle, 1)]
    [InlineData("mv", verticalMissle, 0)]
    [InlineData("hm", horizonMissle, 1)]
    [InlineData("bm", bombMissle, 1)]
    [InlineData("hv", cross, 1)]
    [InlineData("vh", cross, 0)]
    [InlineData("hh", cross, 1)]
    [InlineData("vv", cross, 1)]
    [InlineData("vb", lineBomb, 0)]
    [InlineData("bh", lineBomb, 1)]
    [InlineData("bb", bigBomb, 1)]
    [InlineData("xx", ruinBall, 0)]
    [InlineData("mx", missleBall, 1, Match2)]
    [InlineData("xv", lineBall, 0, Match2)]
    [InlineData("hx", lineBall, 1, Match2)]
    [InlineData("xb", bombBall, 0, Match2)]
    [InlineData("m1", missle, 0)]
    [InlineData("1v", vertical, 1)]
    [InlineData("h1", horizon, 0)]
    [InlineData("1b", bomb, 1)]
    [InlineData("x3", exchangeBall, 0, Match3)]
    [InlineData("3x", exchangeBall, 1, Match3)]
    [InlineData("xw", none, 0)]
    [InlineData("12", none, -1)]
    public void Specials_combine(string pieces, EliminateReactType expected, int carrier, EliminateItemType colour = None)
    {
        // Of the pieces without a cover, 2 and 5 are the most frequent, and 2 is met first.
        var board = new TestBoard($"55000\n11155\n{pieces}022", page => page.Put(CoverGrass, ".....\nxxx..\n.....").Put(CoverIce1, "xx...\n.....\n....."));
        var (to, from) = (board[0, 0].GetMatchItem()!, board[0, 1].GetMatchItem()!);
        var reaction = board.Rules.Combine(to, from);
        Assert.Equal((expected, colour), (reaction.reactType, reaction.exchangeType));
        // The carrier is 0 for the piece swapped to and 1 for the one swapped from; IndexOf gives
        // -1 when neither carries anything, as for 12.
        Assert.Equal(carrier, Array.IndexOf([to, from], reaction.propItem));
        // A partner is taken along when both pieces are specials or one is x. A plain piece beside
        // another special, as in m1, is left out and mixItem stays null.
        bool takesPartner = expected != none && (pieces.Contains('x') || !pieces.Any(char.IsDigit));
        if (expected != none) Assert.Equal(takesPartner ? carrier == 0 ? from : to : null, reaction.mixItem);
    }

    [Fact]
    public void A_busy_partner_counts_as_absent_and_a_colour_ball_alone_takes_the_most_frequent_colour()
    {
        var board = new TestBoard("xm\n33\n44");
        var (ball, missile, piece) = (board[2, 0].GetMatchItem()!, board[2, 1].GetMatchItem()!, board[0, 0].GetMatchItem()!);
        // Colours 3 and 4 are equally frequent; the 4s lie in the lower row and win the tie.
        Assert.Equal(Match4, board.Rules.Combine(ball, null).exchangeType);
        missile.LockItem();
        Assert.Equal(none, board.Rules.Combine(piece, missile).reactType);
        // A locked piece gives no reaction in first place either, not even with a ball as partner.
        Assert.Equal(none, board.Rules.Combine(missile, ball).reactType);

        var bare = new TestBoard("xm");
        // With no plain piece on the board there is no colour for the missile and ball to use, so
        // the pair gives none, while the ball alone still reacts.
        Assert.Equal(none, bare.Rules.Combine(bare[0, 0].GetMatchItem(), bare[0, 1].GetMatchItem()).reactType);
        Assert.Equal(exchangeBall, bare.Rules.Combine(bare[0, 0].GetMatchItem(), null).reactType);
    }
}
