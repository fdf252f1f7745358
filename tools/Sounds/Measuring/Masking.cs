namespace Sounds;

/// <summary>How much of a sound the ear still makes out while others play.</summary>
static class Masking
{
    const int Size = 2048;

    /// <summary>So much of the time before a sound belongs to both signals, or its first moment would count for little.</summary>
    public const int Lead = Size / 2;

    /// <summary>The ear tells tones apart by bands about as wide as these steps, in Hz.</summary>
    static readonly int[] Bands = [100, 200, 300, 400, 510, 630, 770, 920, 1080, 1270, 1480, 1720, 2000, 2320, 2700, 3150, 3700, 4400, 5300, 6400, 7700, 9500];

    /// <returns>1 for a sound alone, 0.17 beside others that are as loud in the same bands, towards 0 for one that drowns.</returns>
    public static float Heard(float[] sound, float[] others)
    {
        double heard = 0, alone = 0;
        for (int middle = Size / 2; middle <= sound.Length; middle += Size / 2)
            foreach (var (power, noise) in InBands(sound, middle).Zip(InBands(others, middle)))
            {
                alone += Loudness(power);
                heard += Loudness(power + noise) - Loudness(noise);
            }
        return (float)(heard / alone);
    }

    /// <summary>The same for a sound that comes at any moment of a piece of music.</summary>
    public static float HeardOver(float[] music, float[] sound)
    {
        float[] alone = [.. new float[Lead], .. sound.SkipWhile(static sample => MathF.Abs(sample) < 0.001f).Take(Sound.Frames(0.4f)), .. new float[Lead]];
        // No whole number of beats, or it would always meet their attacks.
        int every = Sound.Frames(3.7f), last = music.Length - alone.Length;
        return Enumerable.Range(0, last / every + 1).Average(i => Heard(alone, music[(i * every)..(i * every + alone.Length)]));
    }

    static double Loudness(double power) => Math.Pow(power, 0.23);

    static double[] InBands(float[] samples, int middle)
    {
        var power = Spectrum.At(samples, middle, Size);
        var sums = new double[Bands.Length - 1];
        for (int band = 0; band < sums.Length; band++)
        {
            int from = Bands[band] * Size / Sound.Rate, to = Bands[band + 1] * Size / Sound.Rate;
            foreach (float one in power.AsSpan(from, to - from)) sums[band] += one;
            // What is loud covers what lies above it.
            if (band > 0) sums[band] = Math.Max(sums[band], sums[band - 1] / 10);
        }
        return sums;
    }
}
