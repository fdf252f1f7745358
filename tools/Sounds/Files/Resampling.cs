using Engine;

namespace Sounds;

/// <summary>
/// Brings sounds from one rate to another. Effects keep the rate at which they are made; music has nothing above
/// 11 kHz, so its files have fewer samples.
/// </summary>
static class Resampling
{
    public const int MusicRate = Sound.Rate * 3 / 4;

    /// <summary>A loop of a multiple of so many frames has a whole number of them in its file, too.</summary>
    public const int Whole = 4;

    const int Reach = 40; // waves to each side: what lies 5 % below the limit stays as it is

    /// <param name="loop">Its end is followed by its start.</param>
    public static float[] Change(float[] loop, int from, int to)
    {
        if (from == to) return loop;
        int part = (int)System.Numerics.BigInteger.GreatestCommonDivisor(from, to), steps = to / part, stride = from / part;
        float limit = 0.97f * Math.Min(1, (float)to / from);
        int half = (int)(Reach / limit);
        // The new samples lie at only a few places between the old ones, each with its own weights.
        var weights = Enumerable.Range(0, steps).Select(step => Weights((double)(step * stride % steps) / steps, half, limit)).ToArray();
        var changed = new float[(int)((long)loop.Length * to / from)];
        Parallel.For(0, changed.Length, i =>
        {
            int first = (int)((long)i * stride / steps) - half + 1;
            float sum = 0;
            float[] weight = weights[i % steps];
            for (int n = 0; n < weight.Length; n++) sum += weight[n] * loop[((first + n) % loop.Length + loop.Length) % loop.Length];
            changed[i] = sum;
        });
        return changed;
    }

    /// <summary>The clip's channels at the rate of all measures.</summary>
    public static float[][] Channels(AudioClip clip) =>
        [.. Enumerable.Range(0, clip.Channels).Select(channel =>
            Change([.. clip.Samples.Where((_, i) => i % clip.Channels == channel).Select(sample => sample / 32768f)], clip.SampleRate, Sound.Rate))];

    static float[] Weights(double place, int half, double limit)
    {
        var weights = new float[2 * half];
        for (int n = 0; n < weights.Length; n++)
        {
            double distance = n - half + 1 - place, turn = Math.PI * distance * limit;
            double window = Math.Pow(Math.Cos(Math.PI / 2 * Math.Clamp(distance / half, -1, 1)), 2);
            weights[n] = (float)((turn == 0 ? 1 : Math.Sin(turn) / turn) * limit * window);
        }
        return weights;
    }
}
