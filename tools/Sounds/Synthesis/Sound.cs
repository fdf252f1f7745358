namespace Sounds;

/// <summary>
/// A piece of sound, one channel. Voices make one with a peak of 1; the operators mix and shape them into new ones,
/// so a whole effect reads as one expression.
/// </summary>
sealed class Sound(float[] samples)
{
    public const int Rate = 32000;

    public static readonly Sound Silence = new([]);

    public float[] Samples { get; } = samples;

    public static Sound Make(float seconds, Func<float, float> wave)
    {
        var samples = new float[Frames(seconds)];
        for (int i = 0; i < samples.Length; i++) samples[i] = wave((float)i / Rate);
        return new Sound(samples);
    }

    public static int Frames(float seconds) => (int)(seconds * Rate);

    public static Sound operator +(Sound a, Sound b)
    {
        if (a.Samples.Length < b.Samples.Length) (a, b) = (b, a);
        var sum = (float[])a.Samples.Clone();
        for (int i = 0; i < b.Samples.Length; i++) sum[i] += b.Samples[i];
        return new Sound(sum);
    }

    public static Sound operator *(Sound sound, float gain) => new(Array.ConvertAll(sound.Samples, s => s * gain));

    public Sound At(float seconds) => new([.. new float[Frames(seconds)], .. Samples]);

    public Sound Shape(Func<float, float> gain)
    {
        var shaped = new float[Samples.Length];
        for (int i = 0; i < shaped.Length; i++) shaped[i] = Samples[i] * gain((float)i / Rate);
        return new Sound(shaped);
    }

    /// <summary>Takes the edge off an attack.</summary>
    public Sound Soft(float seconds) => Shape(t => t >= seconds ? 1 : 0.5f - 0.5f * MathF.Cos(MathF.PI * t / seconds));

    /// <summary>Ends the sound early, as a hand laid on the wood does.</summary>
    public Sound Damped(float seconds) => Shape(t => MathF.Exp(-6.9f * t / seconds));

    /// <summary>Rings freely for a time, then a finger stops it.</summary>
    public Sound Stopped(float seconds) => Shape(t => t < seconds ? 1 : MathF.Exp((seconds - t) / 0.07f));

    public Sound Through(Filter filter)
    {
        var filtered = new float[Samples.Length];
        for (int i = 0; i < filtered.Length; i++) filtered[i] = filter.Next(Samples[i]);
        return new Sound(filtered);
    }

    public Sound Below(float hertz) => Through(Filter.LowPass(hertz));

    public Sound Above(float hertz) => Through(Filter.HighPass(hertz));

    /// <summary>Rounds loud peaks off. Adds overtones, by which small speakers still tell of a deep sound.</summary>
    public Sound Driven(float drive) => new(Array.ConvertAll(Samples, s => MathF.Tanh(s * drive)));

    /// <summary>A small wooden room around the sound.</summary>
    public Sound InRoom(float amount, float seconds = 0.5f)
    {
        var (left, right) = new Room(seconds).Fill([.. Samples, .. new float[Frames(seconds)]]);
        for (int i = 0; i < left.Length; i++)
            left[i] = (i < Samples.Length ? Samples[i] : 0) + amount * 0.5f * (left[i] + right[i]);
        return new Sound(left);
    }

    public Sound Normalised()
    {
        float peak = Samples.Length == 0 ? 0 : Samples.Max(MathF.Abs);
        return peak > 0 ? this * (1 / peak) : this;
    }

    /// <summary>The same sound several times, thinning out and growing quieter: crumbs, sparks, drops.</summary>
    public static Sound Scatter(int count, float seconds, Func<int, Sound> make)
    {
        var random = new Random(count);
        var sum = Silence;
        for (int i = 0; i < count; i++)
        {
            float part = (i + 0.7f * random.NextSingle()) / count;
            sum += make(i).At(seconds * MathF.Pow(part, 1.4f)) * (1 - 0.8f * part);
        }
        return sum.Normalised();
    }

    /// <summary>Sounds one after the other, each beginning a fixed time after the last.</summary>
    public static Sound Run(float gap, params IEnumerable<Sound> sounds) =>
        sounds.Select((sound, i) => sound.At(i * gap)).Aggregate(Silence, (sum, sound) => sum + sound).Normalised();
}
