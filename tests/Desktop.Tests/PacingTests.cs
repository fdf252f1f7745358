using Engine.Desktop;

namespace Desktop.Tests;

public class PacingTests
{
    /// <summary>A display that shows a picture every so many milliseconds, each a little early or late, while the game draws all the time.</summary>
    [Theory]
    [InlineData(16.683, 1.5, 1, 1)] // a usual display: every picture is one step
    [InlineData(15.8, 0.8, 1, 1)] // a little fast: the game follows the display
    [InlineData(33.333, 1, 2, 2)]
    [InlineData(6.944, 0.5, 1, 1)] // fast displays: steps wait for the clock
    [InlineData(20, 0, 1, 2)]
    public void Steps_follow_the_display(double frame, double jitter, int least, int most)
    {
        var random = new Random(1);
        double now = 0;
        var pacer = new FramePacer(now);
        int steps = 0, pictures = 0;
        while (now < 20)
        {
            now += pacer.Wait(now);
            int taken = pacer.Take(now);
            if (pictures > 0) Assert.InRange(taken, least, most);
            steps += taken;
            pictures++;
            // Shown at the next beat of the display.
            double beat = Math.Floor(now * 1000 / frame + 0.5) + 1;
            now = (beat * frame + (random.NextDouble() - 0.5) * jitter) / 1000;
        }
        double expected = Math.Abs(frame / 1000 / FramePacer.Step - 1) <= 0.15 ? pictures : 20 / FramePacer.Step;
        Assert.InRange(steps, expected * 0.99, expected * 1.01);
    }

    [Fact]
    public void Without_a_display_that_waits_the_clock_sets_the_pace()
    {
        double now = 5;
        var pacer = new FramePacer(now);
        int steps = 0;
        for (; now < 15; now += 0.0004)
        {
            double wait = pacer.Wait(now);
            if (wait > 0) now += wait + 0.0007; // rests end a little late
            steps += pacer.Take(now);
        }
        Assert.InRange(steps, 599, 601);
    }

    [Fact]
    public void A_stall_is_made_up_by_a_few_steps_only()
    {
        var pacer = new FramePacer(0);
        pacer.Take(0);
        Assert.Equal(4, pacer.Take(3));
        Assert.True(pacer.Wait(3) > 0.016);
    }
}
