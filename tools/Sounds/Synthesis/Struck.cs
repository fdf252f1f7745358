namespace Sounds;

/// <summary>
/// Things that are struck or plucked and ring by themselves: a sum of fading partials and the knock of the mallet.
/// What a thing is made of lies in where its partials stand and how fast each fades.
/// </summary>
static class Struck
{
    /// <param name="Ratio">To the note's frequency.</param>
    /// <param name="Fade">Seconds until it is 60 dB down, for a note of 440 Hz. Higher notes fade faster.</param>
    readonly record struct Partial(float Ratio, float Gain, float Fade);

    /// <summary>A tuned bar over a tube, with a hard mallet.</summary>
    public static Sound Marimba(Pitch note) => Bar(note) + Shine(note);

    /// <summary>The same with a soft mallet.</summary>
    public static Sound Bar(Pitch note) =>
        Ring(note, 0.002f, new(1, 1, 1.1f), new(3.98f, 0.16f, 0.3f), new(9.9f, 0.05f, 0.09f)) + Knock(900, 0.02f) * 0.10f;

    /// <summary>A block of hard wood: short and dry.</summary>
    public static Sound Wood(Pitch note) =>
        Ring(note, 0.0012f, new(1, 1, 0.22f), new(2.57f, 0.4f, 0.1f), new(4.65f, 0.25f, 0.1f), new(7.4f, 0.2f, 0.09f), new(10.8f, 0.15f, 0.08f), new(14.9f, 0.12f, 0.07f)) + Knock(1800, 0.012f) * 0.2f;

    /// <summary>A thumb piano's tongue, plucked with the nail.</summary>
    public static Sound Kalimba(Pitch note) => Tongue(note) + Shine(note);

    /// <summary>The same under the flesh of the thumb.</summary>
    public static Sound Tongue(Pitch note) =>
        Ring(note, 0.0015f, new(1, 1, 1.6f), new(2, 0.10f, 0.7f), new(3.01f, 0.06f, 0.4f), new(5.95f, 0.07f, 0.12f))
        + Knock(1200, 0.015f) * 0.06f;

    /// <summary>A fired pot, tapped: hollow, its partials lie close and clash a little.</summary>
    public static Sound Clay(Pitch note) =>
        Ring(note, 0.001f, new(1, 1, 0.3f), new(1.47f, 0.55f, 0.2f), new(2.09f, 0.4f, 0.16f), new(2.94f, 0.2f, 0.1f),
            new(4.1f, 0.15f, 0.1f), new(6.3f, 0.12f, 0.09f), new(9.1f, 0.1f, 0.08f), new(13.2f, 0.08f, 0.07f)) + Knock(1400, 0.014f) * 0.25f;

    /// <summary>A drinking glass.</summary>
    public static Sound Glass(Pitch note) =>
        Ring(note, 0.0015f, new(1, 1, 1.2f), new(1.006f, 0.4f, 1.0f), new(2.32f, 0.35f, 0.6f), new(4.25f, 0.16f, 0.3f), new(6.6f, 0.08f, 0.25f));

    /// <summary>A small bell of bronze.</summary>
    public static Sound Bell(Pitch note) =>
        Ring(note, 0.002f, new(0.5f, 0.25f, 1.6f), new(1, 1, 1.8f), new(1.19f, 0.25f, 1.1f), new(2, 0.35f, 0.9f),
            new(2.74f, 0.15f, 0.5f), new(3.76f, 0.12f, 0.4f), new(5.3f, 0.08f, 0.35f), new(7.1f, 0.05f, 0.3f));

    /// <summary>A gut string: every overtone fades faster than the one below.</summary>
    public static Sound Pluck(Pitch note)
    {
        var partials = new Partial[10];
        for (int n = 1; n <= partials.Length; n++)
            // Plucked at a third of its length, which silences every third overtone.
            partials[n - 1] = new(n * MathF.Sqrt(1 + 0.0002f * n * n),
                MathF.Abs(MathF.Sin(MathF.PI * n / 3.1f)) / MathF.Pow(n, 1.6f), 1.8f / (1 + 0.55f * (n - 1)));
        return Ring(note, 0.002f, partials) + Knock(700, 0.02f) * 0.05f;
    }

    /// <summary>A plucked string with all its overtones: near, and new.</summary>
    public static Sound Guitar(Pitch note)
    {
        var partials = new Partial[28];
        for (int n = 1; n <= partials.Length; n++)
            partials[n - 1] = new(n * MathF.Sqrt(1 + 0.00012f * n * n),
                (0.15f + MathF.Abs(MathF.Sin(MathF.PI * n / 5.2f))) / MathF.Pow(n, 1.65f), 2.6f / (1 + 0.05f * (n - 1)));
        return Ring(note, 0.001f, partials) + Knock(4500, 0.015f) * 0.05f;
    }

    /// <summary>A small steel bar under a felt hammer: clear and far above the rest.</summary>
    public static Sound Celesta(Pitch note) =>
        Ring(note, 0.001f, new(1, 1, 1.5f), new(2.01f, 0.2f, 0.9f), new(4.05f, 0.2f, 0.5f), new(6.7f, 0.1f, 0.25f), new(9.3f, 0.05f, 0.12f))
        + Knock(5000, 0.01f) * 0.08f;

    /// <summary>Kalimba notes one after the other. Only the last rings on, or the run would blur into one chord.</summary>
    public static Sound Arpeggio(float gap, params Pitch[] notes) =>
        Sound.Run(gap, notes.Select((note, i) => i == notes.Length - 1 ? Kalimba(note) : Kalimba(note).Stopped(1.5f * gap)));

    /// <summary>Overtones that ring as long as the note itself. By them it is still heard where the music covers all that lies below.</summary>
    static Sound Shine(Pitch note) => Ring(note, 0.001f, [.. Enumerable.Range(2, Math.Max(1, (int)(4500 / note.Hertz) - 1)).Select(n => new Partial(n, 1 / MathF.Pow(n, 0.8f), 1.5f / (1 + 0.03f * n)))]) * MathF.Sqrt(350 / note.Hertz);

    static Sound Ring(Pitch note, float attack, params Partial[] partials)
    {
        float slower = MathF.Pow(440 / note.Hertz, 0.5f);
        var samples = new float[Sound.Frames(partials.Max(partial => partial.Fade) * slower)];
        foreach (var (i, partial) in partials.Index())
        {
            double angle = 2 * Math.PI * note.Hertz * partial.Ratio / Sound.Rate;
            if (angle > 0.9 * Math.PI) continue;
            double fade = Math.Exp(-6.908 / (partial.Fade * slower * Sound.Rate));
            double turnX = fade * Math.Cos(angle), turnY = fade * Math.Sin(angle);
            // Waves that all begin at zero add up to a spike in each turn, which buzzes and is hard to pack.
            double start = Math.PI * i * i / partials.Length, x = partial.Gain * Math.Cos(start), y = partial.Gain * Math.Sin(start);
            for (int at = 0; at < samples.Length; at++)
            {
                samples[at] += (float)y;
                (x, y) = (x * turnX - y * turnY, x * turnY + y * turnX);
            }
        }
        return new Sound(samples).Shape(t => 1 - MathF.Exp(-t / attack)).Normalised();
    }

    static Sound Knock(float hertz, float seconds) => Noise.Burst(hertz / 4, hertz, 0.001f, seconds);
}
