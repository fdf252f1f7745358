namespace Sounds;

/// <summary>Sounds without a pitch. The same call always gives the same noise, so files only change with their recipe.</summary>
static class Noise
{
    /// <summary>A puff between two frequencies.</summary>
    /// <param name="fade">Seconds until it is 60 dB down.</param>
    public static Sound Burst(float low, float high, float attack, float fade) =>
        White(attack + fade, (int)(low + 31 * high + 1000 * fade))
            .Below(high).Below(high).Above(low)
            .Shape(t => t < attack ? t / attack : MathF.Exp(-6.9f * (t - attack) / fade))
            .Soft(0.001f).Normalised();

    /// <summary>Air moved by something that passes: a narrow band that glides, swelling and dying away.</summary>
    /// <param name="top">The part of the time at which it is loudest.</param>
    public static Sound Sweep(float from, float to, float seconds, float top = 0.5f)
    {
        var noise = White(seconds, (int)(from + 31 * to + 1000 * seconds)).Samples;
        float low = 0, band = 0, low2 = 0, band2 = 0;
        for (int i = 0; i < noise.Length; i++)
        {
            float part = (float)i / noise.Length;
            float tune = 2 * MathF.Sin(MathF.PI * from * MathF.Pow(to / from, part) / Sound.Rate);
            low += tune * band;
            band += tune * (noise[i] - low - 0.6f * band);
            // Through the same band twice: once still hisses.
            low2 += tune * band2;
            band2 += tune * (band - low2 - 0.6f * band2);
            float swell = part < top ? part / top : (1 - part) / (1 - top);
            // Narrow bands hold less of the noise: without this the low end of a sweep would vanish.
            noise[i] = band2 * swell * swell * (3 - 2 * swell) / MathF.Sqrt(tune);
        }
        return new Sound(noise).Normalised();
    }

    /// <summary>Little bits that break off and fall.</summary>
    public static Sound Crumbs(int count, float seconds, float low, float high) =>
        Sound.Scatter(count, seconds, i => Burst(low * (1 + 0.1f * i), high, 0.001f, 0.04f));

    static Sound White(float seconds, int seed)
    {
        var random = new Random(seed);
        return Sound.Make(seconds, _ => 2 * random.NextSingle() - 1);
    }
}
