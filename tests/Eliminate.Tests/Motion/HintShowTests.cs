/*
 * Checks the animation that points out a possible move. A hint is built by hand or taken from
 * FindMostHint, handed to the mover, and followed through the offset and scale of each piece's
 * waveTransform while the board is stepped. A touch, a blocked board or a vanished piece must
 * leave those transforms at rest, with zero offset and a scale of one.
 */
using System.Numerics;

namespace EliminateModule.Tests;

public class HintShowTests
{
    [Fact]
    public void The_piece_to_move_nudges_to_its_partner_until_a_touch_hides_the_hint()
    {
        var board = new TestBoard("""
            1 2
            2 1
            1 2
            """);
        var (moved, other) = (board[0, 0].GetMatchItem()!.waveTransform!, board[2, 0].GetMatchItem()!.waveTransform!);
        // This swap would make no match: ShowHint plays what it is given and leaves the search to
        // others.
        var hint = new EliminateHintInfo { switchFromGrid = board[0, 0], switchToGrid = board[0, 1], otherGrids = [board[2, 0]] };

        board.Mover.ShowHint(hint, 1);
        // The delay of 1 s is 60 steps, so after 59 nothing may have moved; ten more show the
        // nudge.
        board.Step(59);
        Assert.Equal(Vector3.Zero, moved.LocalPosition);
        board.Step(10);
        Assert.True(moved.LocalPosition is { X: > 0.01f, Y: 0 });
        Assert.True(other.LocalScale.X > moved.LocalScale.X && moved.LocalScale.X > 1); // it follows a step behind

        board.Mover.ReShowHint(); // it stays as it is and starts anew later
        board.Step(10);
        Assert.NotEqual(Vector3.Zero, moved.LocalPosition);

        board.Manager.InteractionBegin(true);
        board.Step(400);
        Assert.Equal((Vector3.Zero, Vector3.One, Vector3.One), (moved.LocalPosition, moved.LocalScale, other.LocalScale));
    }

    [Fact]
    public void In_a_lesson_the_piece_and_its_partner_change_places_with_the_hand_and_a_touch_puts_them_back()
    {
        var board = new TestBoard("12");
        var (piece, partner) = (board[0, 0].GetMatchItem()!.waveTransform!, board[0, 1].GetMatchItem()!.waveTransform!);
        float hand = 0;
        // The hand is a function that is asked again while the hint plays, so changing the local
        // variable moves the pieces. At 0 they rest; at 0.5 each stands a full cell over, in the
        // other's place.
        board.Mover.ShowHint(new EliminateHintInfo { switchFromGrid = board[0, 0], switchToGrid = board[0, 1], hand = () => hand }, 0);
        board.Step(30);
        Assert.Equal(Vector3.Zero, piece.LocalPosition);
        hand = 0.5f;
        board.Step(5);
        Assert.Equal(EliminateConstant.GRID_SIDE_SIZE, piece.LocalPosition.X, 3);
        Assert.Equal(-EliminateConstant.GRID_SIDE_SIZE, partner.LocalPosition.X, 3);

        board.Manager.InteractionBegin(true);
        // No step lies between the touch and this check: the pieces must be back at once, not at
        // the next update.
        Assert.Equal((Vector3.Zero, Vector3.Zero), (piece.LocalPosition, partner.LocalPosition));
    }

    [Fact]
    public void A_special_to_be_tapped_pulses_where_it_lies()
    {
        var board = new TestBoard("""
            45
            b3
            """);
        var bomb = board[0, 0].GetMatchItem()!;
        // None of the colours can be matched here, so the best hint is the bomb itself, listed in
        // otherGrids.
        var hint = board.Rules.FindMostHint();
        Assert.Equal([board[0, 0]], hint!.otherGrids);

        board.Mover.ShowHint(hint, 0);
        board.Step(10);
        Assert.Equal(Vector3.Zero, bomb.waveTransform!.LocalPosition);
        Assert.True(bomb.waveTransform.LocalScale.X > 1);
    }

    [Fact]
    public void Behind_a_window_the_hint_rests_and_goes_on_afterwards()
    {
        var board = new TestBoard("45\nb3");
        var bomb = board[0, 0].GetMatchItem()!.waveTransform!;
        board.Mover.ShowHint(board.Rules.FindMostHint(), 0);
        board.Step(10);
        // Blocking puts the bomb back to its normal size but keeps the hint, which resumes without
        // a second ShowHint.
        board.Manager.SetWholeInteraction(false);
        board.Step(10);
        Assert.Equal(Vector3.One, bomb.LocalScale);
        board.Manager.SetWholeInteraction(true);
        board.Step(10);
        Assert.True(bomb.LocalScale.X > 1);
    }

    [Fact]
    public void No_hint_for_pieces_that_have_gone_meanwhile()
    {
        var board = new TestBoard("12");
        var piece = board[0, 0].GetMatchItem()!.waveTransform!;
        board.Mover.ShowHint(new EliminateHintInfo { switchFromGrid = board[0, 0], switchToGrid = board[0, 1], otherGrids = [board[0, 1]] }, 1);
        // The partner goes during the 1 s of waiting, so the hint must look at its pieces again
        // before it starts.
        board.Clear(0, 1);
        board.Step(100);
        Assert.Equal(Vector3.Zero, piece.LocalPosition);
    }
}
