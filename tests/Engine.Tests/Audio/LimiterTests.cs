namespace Engine.Tests;

public class LimiterTests
{
    private const int Rate = 44100;

    /// <summary>A quiet tone with a stretch in which it is three times too loud, handed over in pieces as a device does.</summary>
    [Fact]
    public void Only_what_is_too_loud_is_turned_down_and_nothing_clicks()
    {
        float[] tone = [.. Enumerable.Range(0, 2 * Rate).Select(i => (i is > Rate / 2 and < Rate ? 3 : 0.5f) * MathF.Sin(i / 2 * MathF.Tau * 100 / Rate))];
        float[] heard = [.. tone];
        var limiter = new Limiter(2);
        limiter.Apply(new float[10]);
        Assert.Equal(0, Allocations.Of(() =>
        {
            for (int at = 0; at < heard.Length; at += 700) limiter.Apply(heard.AsSpan(at, Math.Min(700, heard.Length - at)));
        }));

        int delay = Array.FindIndex(heard, sample => sample != 0) - Array.FindIndex(tone, sample => sample != 0);
        Assert.InRange(delay, 0, Rate / 100);
        Assert.Equal(0, delay % 2); // left stays left
        Assert.Equal(tone[..(Rate / 2 - delay)], heard[delay..(Rate / 2)]);
        Assert.Equal(tone[^(Rate / 4)..^delay], heard[(heard.Length - Rate / 4 + delay)..]);

        Assert.InRange(heard.Max(), 0.9f, 1);
        Assert.InRange(heard.Min(), -1, -0.9f);
        // The steepest place of a full tone, with room for the change of volume.
        for (int i = 2; i < heard.Length; i++) Assert.InRange(MathF.Abs(heard[i] - heard[i - 2]), 0, 2 * MathF.Tau * 100 / Rate);
    }
}
