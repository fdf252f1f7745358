/*
 * Runs the different flight animations through one set of checks. The table gives each flight the
 * same signature, so that the theories can start it by name; Fly builds a board and a flying
 * object and records what the flight reports. The checks cover the waiting time, the single final
 * report, the place of arrival and the silence once the object is gone. Two facts stand apart: one
 * plays a whole level to see where copies first appear, the other measures how a flight slows
 * down.
 */
using System.Numerics;
using Engine;
using Levels.Playing;

namespace EliminateModule.Tests;

public class FlightTests
{
    /// <summary>
    /// onStep receives whether the flight has ended, the rate of the way covered and the speed. A
    /// negative delay starts the flight without waiting.
    /// </summary>
    private delegate void Start(TestBoard board, SceneObject go, float delay, Action<bool, float, float> onStep);

    private static readonly Vector3 start = new(-1, 1, 0), corner = new(-2, -1, 0), end = new(2, 3, 0);

    /// <summary>
    /// The entries level out the differences between the calls. The flight to the moves reports
    /// only whether it is done, so its rate is made up as 1 or 0 and its speed is 0. The missile
    /// has the configured missleFlyDelay taken off, so that its whole wait is again the delay asked
    /// for.
    /// </summary>
    private static readonly Dictionary<string, Start> flights = new()
    {
        ["past a corner"] = (board, go, delay, onStep) => board.Mover.StartRoutine(board.Mover.BezierMove(go, start, corner, end, 0.5f, delay, true, null, 1, 0, onStep, true, true, 1, 0, false)),
        ["after a jump"] = (board, go, delay, onStep) => board.Mover.StartRoutine(board.Mover.PopFly(go, delay, 0.3f, Vector3.Zero, Vector3.One, 1, start, corner, end, onStep)),
        ["after a shake"] = (board, go, delay, onStep) => board.Mover.StartRoutine(board.Mover.ShakeFly(go, delay, 0.3f, new Vector3(0, 0, 90), Vector3.One, 1, start, corner, end, onStep)),
        ["in a spiral"] = (board, go, delay, onStep) => board.Mover.StartRoutine(board.Mover.RotateFly(go, 1, end, 2, delay, onStep)),
        ["along segments"] = (board, go, delay, onStep) => board.Mover.StartRoutine(board.Mover.SegmentMove(go, [start, corner, end], EliminateMove.SegmentMoveType.Normal, [0, -5, 0], [1, 2, 1], new Vector3[3], delay, onStep, true, true)),
        ["to the moves"] = (board, go, delay, onStep) => board.Mover.StartRoutine(board.Mover.StepAddFly(go, start, corner, end, 0.5f, delay, done => onStep(done, done ? 1 : 0, 0))),
        ["onto the board"] = (board, go, delay, onStep) => board.Mover.InteractionToPropFly(new(-1, 1), new(-2, -1), new(2, 3), go, delay, onStep),
        ["of a missile"] = (board, go, delay, onStep) => board.Mover.MissleFly(board[0, 0], end, go, delay - EliminateMoveConfig.Instance.missleFlyDelay, EliminateItemType.None, onStep),
    };

    public static TheoryData<string> Flights => new(flights.Keys);

    [Theory, MemberData(nameof(Flights))]
    public void A_flight_waits_tells_its_way_and_ends_once_at_its_end(string flight)
    {
        var (board, go, calls) = Fly(flight, 0.3f);
        board.Step(17); // and one when it was started: 0.3 s
        // At 60 steps a second 0.3 s makes 18 steps, and a waiting flight still reports in each,
        // with nothing covered.
        Assert.Equal(Enumerable.Repeat((false, 0f, 0f), 18), calls);
        board.Step(400);
        Assert.Equal((true, 1, 0), calls[^1]);
        Assert.Single(calls, call => call.Ended);
        // More than 30 calls leave at least 13 after the 18 of waiting, so the flight can't have
        // jumped straight to its end.
        Assert.True(calls.Count > 30);
        // The spiral only closes in on its target and is allowed 0.3 units; the others must hit
        // the end almost exactly.
        Assert.True(Vector3.Distance(end, go.Position) < (flight == "in a spiral" ? 0.3f : 0.0001f), $"It ended at {go.Position}.");
    }

    /// <summary>Copies leave one after another; none may be seen before its turn.</summary>
    [Fact]
    public void What_was_collected_is_first_seen_where_it_was()
    {
        // Swapping the third pieces of the two lowest rows makes 1 1 1 below 2 2 2. Only Match1 is
        // a target, so three copies are expected although six pieces match.
        using var game = new LevelInPlay(new LevelBuilder(9).Target(EliminateItemType.Match1, 30).Page("34345\n43454\n34343\n22143\n11243").ToText(), 1);
        game.Settle();
        var matched = new[] { game.CellAt(0, 0)!, game.CellAt(0, 1)!, game.CellAt(0, 2)! };
        var seen = new HashSet<SceneObject>();
        game.Stepped = () =>
        {
            // seen.Add comes last in the filter, so a copy is noted and measured at the first step
            // that finds it visible. Later steps, when it is rightly far from the matched cells,
            // pass it over.
            foreach (var copy in game.Manager.effectRoot!.Children.Where(copy => copy.ActiveInHierarchy && copy.Get<EliminateItemFly>() is not null && seen.Add(copy)))
                Assert.True(matched.Min(cell => Vector3.Distance(cell.Object.Position, copy.Position)) < EliminateConstant.GRID_SIDE_SIZE, $"{copy.Name} is seen at {copy.Position}.");
        };
        game.Play(new(game.CellAt(1, 2)!, game.CellAt(0, 2)!));
        Assert.Equal(3, seen.Count);
    }

    [Theory, MemberData(nameof(Flights))]
    public void A_flight_whose_object_is_gone_ends_without_a_word(string flight)
    {
        // Hiding and destroying are tried on separate boards, as a flight that has been cut short
        // can't be used again.
        foreach (var vanish in (Action<SceneObject>[])[go => go.SetActive(false), go => go.Destroy()])
        {
            var (board, go, calls) = Fly(flight, -1);
            // What is hidden while it waits or shows itself off still sets out.
            board.Step(flight switch { "of a missile" => 20, "after a jump" or "after a shake" => 25, _ => 5 });
            vanish(go);
            board.Step();
            // Counted one step after the object vanished: that step may still bring a report, but
            // the 400 after it may not.
            int told = calls.Count;
            board.Step(400);
            Assert.Equal(told, calls.Count);
            Assert.DoesNotContain(calls, call => call.Ended);
        }
    }

    [Fact]
    public void A_flight_to_a_target_starts_fast_and_slows_down()
    {
        var (board, go, calls) = Fly(null, 0);
        // 1.8 s are 108 steps at normal speed and 27 at a steady four times that. The loss of
        // speed, -1.2, stretches them to 29.
        board.Mover.StartRoutine(board.Mover.BezierMove(go, start, corner, end, 1.8f, -1, false, null, 1, 0, (ended, rate, speed) => calls.Add((ended, rate, speed)), false, false, 4, -1.2f, true));
        board.Step(100);
        Assert.Equal(29, calls.Count); // steps for 1.8 s at four times the speed, less and less
    }

    /// <summary>
    /// The list that is returned stays connected to the flight and grows with each report as the
    /// caller steps the board. With a null flight nothing is started and the delay is ignored,
    /// which leaves the caller to start its own.
    /// </summary>
    private static (TestBoard Board, SceneObject Go, List<(bool Ended, float Rate, float Speed)> Calls) Fly(string? flight, float delay)
    {
        var board = new TestBoard("1");
        var go = board.Manager.GetEffect(EliminateConstant.FLY_MATCH1, false)!;
        var calls = new List<(bool, float, float)>();
        if (flight is not null) flights[flight](board, go, delay, (ended, rate, speed) => calls.Add((ended, rate, speed)));
        return (board, go, calls);
    }
}
