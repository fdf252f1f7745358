namespace Sounds;

/// <summary>Loudness as broadcasters measure it: weighted like the ear, which hears little of the lowest tones. In LUFS.</summary>
static class Loudness
{
    /// <summary>Of the loudest fifth of a second: about the time over which the ear sums up a short sound.</summary>
    public static float Loudest(float[][] channels)
    {
        int window = Sound.Frames(0.2f);
        var power = Power(channels);
        double sum = 0, loudest = 0;
        for (int i = 0; i < power.Length; i++)
        {
            sum += power[i] - (i >= window ? power[i - window] : 0);
            loudest = Math.Max(loudest, sum);
        }
        return Lufs(loudest / window);
    }

    public static float Whole(float[][] channels) => Lufs(Power(channels).Average());

    static double[] Power(float[][] channels)
    {
        var power = new double[channels[0].Length];
        foreach (var channel in channels)
        {
            Filter head = Filter.HighShelf(1500, 4), ear = Filter.HighPass(38.135, 0.5003);
            for (int i = 0; i < power.Length; i++) power[i] += Math.Pow(ear.Next(head.Next(channel[i])), 2);
        }
        // A single channel is heard from both speakers.
        if (channels.Length == 1) for (int i = 0; i < power.Length; i++) power[i] *= 2;
        return power;
    }

    static float Lufs(double power) => (float)(-0.691 + 10 * Math.Log10(power + 1e-12));
}
