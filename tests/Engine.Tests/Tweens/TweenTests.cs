/*
 * Steps a scene at 60 steps a second and checks where tweens and sequences have brought an object,
 * and which callbacks came. The callbacks write to the list calls, which shows their order and
 * number. Field initializers run from top to bottom, so the scene exists before item is made,
 * which is not told its scene.
 */
using System.Numerics;

namespace Engine.Tests;

public class TweenTests
{
    private readonly Scene scene = new();
    private readonly SceneObject item = new("item");
    private readonly List<string> calls = [];

    private void Step(int steps)
    {
        for (int i = 0; i < steps; i++) scene.Step();
    }

    [Fact]
    public void Callbacks_may_kill_and_start_tweens_during_the_walk()
    {
        // Declared apart from its value because the callback refers to the tween itself; it first
        // runs in a step, when own is set.
        Tween? own = null;
        own = Tween.Number(0, 1, 1, _ =>
        {
            calls.Add("own");
            own!.Kill();
            item.KillTweens();
            item.MoveTo(Vector3.UnitX, 0);
        }).Then(() => calls.Add("never"));
        item.MoveTo(Vector3.UnitY, 0);
        Step(1);
        // The first tween was made first and runs first, so it kills the move to UnitY before that
        // takes effect. The move it starts waits for the next step, and with no duration it is
        // then done at once.
        Assert.Equal(Vector3.Zero, item.Position);
        Step(1);
        Assert.Equal(Vector3.UnitX, item.Position);
        // Longer than the full second of the killed tween, whose end must not be told.
        Step(70);
        Assert.Equal(["own"], calls);
    }

    [Fact]
    public void They_go_on_while_the_target_is_inactive_and_tell_their_end_even_without_it()
    {
        item.SetActive(false);
        item.MoveXTo(6, 0.1f).Ease("linear").Then(() => calls.Add("moved"));
        item.MoveYTo(6, 0.2f).Then(() => calls.Add("told"));
        Step(3);
        Assert.Equal(3, item.Position.X, 3);
        Step(3);
        Assert.Equal(6, item.Position.X);
        item.Destroy();
        using var log = Log.Collect();
        // Eleven steps have passed, one short of the 0.2 seconds of the second move. Its end is
        // told on time though its target is gone, and without a line in the log.
        Step(5);
        Assert.Equal(["moved"], calls);
        Step(5);
        Assert.Equal(["moved", "told"], calls);
        Assert.Empty(log.Lines);
    }

    [Fact]
    public void A_sequence_runs_its_items_in_order_each_from_where_the_last_one_led()
    {
        var sequence = new Sequence()
            .Append(item.LocalMoveXTo(1, 0.1f))
            .Join(item.ScaleTo(3, 0.05f).Then(() => calls.Add("scaled")))
            .Interval(0.1f)
            .Call(() => calls.Add($"at {item.LocalPosition.X}"))
            .Append(item.LocalMoveTo(new Vector3(1, 4, 0), 0.1f).Ease("linear"));
        sequence.Then(() => calls.Add("end"));
        // The scaling runs beside the first move, so move and wait end together after 0.2 seconds,
        // or 12 steps. The last move takes steps 13 to 18 and is halfway, at y = 2, after 15.
        Step(12);
        Assert.Equal(["scaled", "at 1"], calls);
        Step(3);
        Assert.Equal(2, item.LocalPosition.Y, 2);
        Step(3);
        Assert.Equal(["scaled", "at 1", "end"], calls);
        Assert.Equal((new Vector3(1, 4, 0), new Vector3(3, 3, 1)), (item.LocalPosition, item.LocalScale));
    }

    [Fact]
    public void A_fault_ends_its_own_part_of_a_sequence_only()
    {
        new Sequence().Append(Tween.Number(0, 1, 0.1f, _ => throw new InvalidOperationException("inside"))).Call(() => calls.Add("end"));
        using var log = Log.Collect();
        Step(10);
        Assert.Equal(["end"], calls);
        // A single line also shows that the faulty callback is not called again in the later
        // steps.
        Assert.Contains("inside", Assert.Single(log.Lines));
    }

    [Fact]
    public void The_ease_of_a_sequence_bends_its_waits_too()
    {
        // Half of the time has passed, but only a quarter of the sequence: it still waits.
        var sequence = new Sequence().Interval(0.3f).Append(item.MoveXTo(1, 0.7f)).Ease(Ease.InQuad);
        Step(30);
        Assert.Equal(0, item.Position.X);
        Step(30);
        Assert.Equal(1, item.Position.X);
        Assert.True(sequence.Ended);
    }

    [Fact]
    public void A_way_through_points_is_walked_at_an_even_speed()
    {
        item.MoveAlong([new Vector3(1, 0, 0), new Vector3(1, 3, 0)], 0.4f, smooth: false).Ease("linear");
        Step(12);
        // The way is 1 + 3 = 4 long, so half the time leads 2 along it, to (1, 1, 0). With equal
        // time for each leg it would only be at the corner.
        Assert.True(Vector3.Distance(new Vector3(1, 1, 0), item.Position) < 0.01f);
        Step(12);
        Assert.Equal(new Vector3(1, 3, 0), item.Position);
    }
}
