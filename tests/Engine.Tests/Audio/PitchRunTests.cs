namespace Engine.Tests;

public class PitchRunTests
{
    [Fact]
    public void What_comes_soon_again_climbs_and_a_pause_begins_anew()
    {
        var run = new PitchRun(0, 7, 12);
        double[] times = [0, 0.1, 0.3, 0.6, 5, 5.1];
        Assert.Equal([0, 7, 12, 0, 0, 7], times.Select(time => (int)MathF.Round(12 * MathF.Log2(run.Next(time)))));
    }
}
