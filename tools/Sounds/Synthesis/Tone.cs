namespace Sounds;

/// <summary>Tones that are blown or that glide.</summary>
static class Tone
{
    /// <summary>A gliding tone that fades: downwards a thump or a drop, upwards a bubble.</summary>
    public static Sound Glide(Pitch from, Pitch to, float seconds)
    {
        float phase = 0;
        return Sound.Make(seconds, t =>
        {
            float part = t / seconds;
            // Most of the way is done early, as with a skin that was hit.
            float hertz = to.Hertz + (from.Hertz - to.Hertz) * MathF.Exp(-5 * part);
            phase += 2 * MathF.PI * hertz / Sound.Rate;
            return MathF.Sin(phase) * MathF.Exp(-4.5f * part) * (1 - part);
        }).Soft(0.002f).Normalised();
    }

    /// <summary>A deep blow that small speakers can still render.</summary>
    public static Sound Thump(Pitch from, Pitch to, float seconds) => Glide(from, to, seconds).Driven(2).Normalised();

    /// <summary>The potter's clay flute: nearly a pure tone, with breath and a late, slow vibrato.</summary>
    public static Sound Flute(Pitch note, float seconds)
    {
        const float release = 0.12f;
        float phase = 0;
        var tone = Sound.Make(seconds + release, t =>
        {
            float vibrato = 0.004f * Math.Clamp((t - 0.25f) / 0.4f, 0, 1) * MathF.Sin(2 * MathF.PI * 4.8f * t);
            float scoop = -0.012f * MathF.Exp(-t / 0.03f);
            phase += 2 * MathF.PI * note.Hertz * (1 + vibrato + scoop) / Sound.Rate;
            return MathF.Sin(phase) + 0.10f * MathF.Sin(2 * phase) + 0.05f * MathF.Sin(3 * phase);
        });
        var breath = Noise.Burst(note.Hertz * 0.8f, note.Hertz * 2.5f, 0.03f, 4 * (seconds + release)) * 0.05f;
        return (tone + breath).Shape(t => Swell(t, seconds, 0.05f, release)).Normalised();
    }

    /// <summary>A wooden pipe with a reed: every other overtone is missing, which makes it hollow and a little cheeky.</summary>
    public static Sound Pipe(Pitch note, float seconds)
    {
        const float release = 0.07f;
        float phase = 0;
        return Sound.Make(seconds + release, t =>
        {
            float vibrato = 0.003f * Math.Clamp((t - 0.2f) / 0.3f, 0, 1) * MathF.Sin(2 * MathF.PI * 5.2f * t);
            phase += 2 * MathF.PI * note.Hertz * (1 + vibrato) / Sound.Rate;
            float sum = 0.1f * MathF.Sin(2 * phase);
            // The overtones speak a moment later than the tone itself.
            for (int n = 1; n <= 13; n += 2) sum += MathF.Sin(n * phase + n * n * 0.1f) / MathF.Pow(n, 1.3f) * (1 - MathF.Exp(-t * 60 / n));
            return sum;
        }).Shape(t => Swell(t, seconds, 0.03f, release)).Normalised();
    }

    /// <summary>A horn across the valley: the harder it is blown, the brighter it gets, so each note opens as it begins.</summary>
    public static Sound Horn(Pitch note, float seconds)
    {
        const float release = 0.15f;
        return Sound.Make(seconds + release, t =>
        {
            float sum = 0, dark = 1.2f + 1.3f * MathF.Exp(-t / 0.04f) + 0.5f * t / seconds;
            for (int n = 1; n <= 9; n++) sum += MathF.Sin(2 * MathF.PI * note.Hertz * n * t) / MathF.Pow(n, dark);
            return sum;
        }).Shape(t => Swell(t, seconds, 0.035f, release)).Normalised();
    }

    /// <summary>A warm held tone, like reeds far away: two slightly different pitches, and all the overtones of a tongue that beats the air.</summary>
    /// <param name="dark">How fast the overtones grow weaker upwards: 1 buzzes, 3 hums.</param>
    public static Sound Reed(Pitch note, float seconds, float dark = 3)
    {
        const float release = 0.5f;
        int overtones = (int)MathF.Min(24, 7000 / note.Hertz);
        return Sound.Make(seconds + release, t =>
        {
            float sum = 0;
            for (int n = 1; n <= overtones; n++)
            {
                float turn = 2 * MathF.PI * note.Hertz * n * t, start = MathF.PI * n * n / overtones;
                sum += (MathF.Sin(turn * 1.0015f + start) + MathF.Sin(turn * 0.9985f + start)) / MathF.Pow(n, dark);
            }
            return sum;
        }).Shape(t => Swell(t, seconds, 0.35f, release)).Normalised();
    }

    static float Swell(float t, float held, float attack, float release)
    {
        float level = Math.Min(t / attack, t > held ? 1 - (t - held) / release : 1);
        level = Math.Clamp(level, 0, 1);
        return level * level * (3 - 2 * level);
    }
}
