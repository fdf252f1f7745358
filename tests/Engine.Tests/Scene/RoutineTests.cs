/*
 * Checks routines: iterators that a component starts and that scene.Step resumes when their wait
 * is over. The constructor puts one Probe into a fresh scene, and each test starts small local
 * iterators on it and counts steps or notes what they reach. The body runs to its first wait
 * inside StartRoutine, so the counts below begin before the first step.
 */
namespace Engine.Tests;

public class RoutineTests
{
    private readonly Scene scene = new();
    private readonly Probe probe;

    public RoutineTests() => probe = new SceneObject("probe").Add<Probe>();

    [Fact]
    public void Ten_waits_of_a_tenth_of_a_second_take_sixty_steps()
    {
        bool done = false;
        probe.StartRoutine(Body());
        int steps = 0;
        while (!done && steps < 100)
        {
            scene.Step();
            steps++;
        }
        // A wait of 0.1 s is 6 steps. One step too many per wait, from rounding or a late
        // resumption, would make 70.
        Assert.Equal(60, steps);

        IEnumerator<Wait> Body()
        {
            for (int i = 0; i < 10; i++) yield return Wait.Seconds(0.1f);
            done = true;
        }
    }

    [Fact]
    public void It_runs_at_once_to_its_first_wait_and_not_again_in_the_same_step()
    {
        var seen = new List<string>();
        probe.OnUpdate = () =>
        {
            // The hook removes itself, so that the second step resumes the routine and doesn't
            // start another.
            probe.OnUpdate = null;
            probe.StartRoutine(Body());
            seen.Add("started");
        };
        scene.Step();
        // "first" precedes "started" because StartRoutine returns only when the body has reached
        // its wait.
        Assert.Equal(["first", "started"], seen);
        scene.Step();
        Assert.Equal(["first", "started", "second"], seen);

        IEnumerator<Wait> Body()
        {
            seen.Add("first");
            yield return Wait.Step;
            seen.Add("second");
        }
    }

    [Fact]
    public void Stopping_all_from_inside_ends_at_the_next_wait_and_spares_what_is_started_after()
    {
        var seen = new List<string>();
        probe.StartRoutine(Outer());
        scene.Step();
        // The first step is enough for "later"; the second makes sure that "never" doesn't follow.
        scene.Step();
        Assert.Equal(["stopped", "later"], seen);

        IEnumerator<Wait> Outer()
        {
            // The running body can't be cut off in the middle, so it goes on to its next yield and
            // ends there. Later is started after the call and so isn't among those stopped.
            probe.StopAllRoutines();
            seen.Add("stopped");
            probe.StartRoutine(Later());
            yield return Wait.Step;
            seen.Add("never");
        }

        IEnumerator<Wait> Later()
        {
            yield return Wait.Step;
            seen.Add("later");
        }
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("destroy")]
    [InlineData("hide")]
    [InlineData("by another's end")]
    public void However_it_is_stopped_its_finally_blocks_run(string how)
    {
        bool closed = false;
        var routine = probe.StartRoutine(Outer());
        if (how == "stop") routine.Stop();
        else if (how == "hide") probe.Object.SetActive(false);
        else if (how == "by another's end") probe.StartRoutine(Stopping(routine)).Stop();
        else probe.Object.Destroy();
        // Destruction waits for the end of a step, so the finally need not have run before this.
        scene.Step();
        scene.Step();
        Assert.True(closed);

        IEnumerator<Wait> Outer()
        {
            try
            {
                // The outer routine is stopped while it waits for an inner one that never ends, so
                // its finally can't be reached in the ordinary way.
                yield return Wait.For(Endless());
            }
            finally
            {
                closed = true;
            }
        }

        static IEnumerator<Wait> Stopping(Routine other)
        {
            try
            {
                yield return Wait.Step;
            }
            finally
            {
                other.Stop();
            }
        }

        static IEnumerator<Wait> Endless()
        {
            while (true) yield return Wait.Step;
        }
    }

    [Fact]
    public void Hiding_its_object_ends_it_and_none_starts_there_but_a_component_that_is_only_off_keeps_it()
    {
        int count = 0;
        probe.StartRoutine(Counting());
        probe.Enabled = false;
        scene.Step();
        // One count at the start and one in the step, although the component is off.
        Assert.Equal(2, count);

        var form = new SceneObject("form");
        probe.Object.SetParent(form);
        form.SetActive(false);
        // The object is hidden through its parent, so the routine is returned already ended and
        // its body never counts.
        Assert.True(probe.StartRoutine(Counting()).Ended);
        form.SetActive(true); // in the same step: a form that is opened again must not run two of them
        scene.Step();
        // Neither the first routine nor the refused one has come back with the form.
        Assert.Equal(2, count);

        probe.StartRoutine(Counting());
        probe.Object.Destroy();
        scene.Step();
        scene.Step();
        // The new start makes 3 and the first step 4, at whose end the object goes; the second
        // step adds nothing.
        Assert.Equal(4, count); // destruction takes effect at the end of the step

        IEnumerator<Wait> Counting()
        {
            while (true)
            {
                count++;
                yield return Wait.Step;
            }
        }
    }

    [Fact]
    public void An_exception_is_logged_and_ends_that_routine_only()
    {
        bool other = false;
        using var log = Log.Collect();
        probe.StartRoutine(Failing());
        // Started after the failing one and due in the same step, so it runs only if the exception
        // doesn't break off the step.
        probe.StartRoutine(Other());
        scene.Step();
        Assert.True(other);
        Assert.Contains("thrown inside", Assert.Single(log.Lines));

        static IEnumerator<Wait> Failing()
        {
            yield return Wait.Step;
            throw new InvalidOperationException("thrown inside");
        }

        IEnumerator<Wait> Other()
        {
            yield return Wait.Step;
            other = true;
        }
    }
}
