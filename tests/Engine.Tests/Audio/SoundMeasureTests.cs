using Sounds;

namespace Engine.Tests;

/// <summary>Nobody hears the sounds while they are made, so what measures them is held against cases whose answer is known.</summary>
public class SoundMeasureTests
{
    [Theory]
    [InlineData(997, 1, 0)] // so it is defined
    [InlineData(997, 0.1f, -20)]
    [InlineData(100, 1, -1.9f)]
    [InlineData(8000, 1, 3.3f)]
    public void Loudness_is_weighted_like_the_ear(float hertz, float amplitude, float lufs)
    {
        float[] tone = Sound.Make(1, t => amplitude * MathF.Sin(MathF.Tau * hertz * t)).Samples;
        Assert.InRange(Loudness.Loudest([tone]), lufs - 0.15f, lufs + 0.15f);
        Assert.InRange(Loudness.Whole([tone, new float[tone.Length]]), lufs - 3.2f, lufs - 2.8f); // from one side only
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(1, 0.15f, 0.2f)] // by the ear's law two equal noises are 1.17 times as loud as one
    [InlineData(10, 0, 0.02f)]
    public void A_noise_drowns_in_a_louder_one(float others, float least, float most) =>
        Assert.InRange(Masking.Heard(Noise(1).Samples, (Noise(2) * others).Samples), least, most);

    [Fact]
    public void A_stroke_counts_from_its_first_moment()
    {
        float At(int start) => Masking.Heard([.. new float[start], .. Struck.Wood("C5").Samples, .. new float[4 * Masking.Lead - start]], Noise(3).Samples);
        Assert.InRange(At(Masking.Lead), 0.9f * At(2 * Masking.Lead), 1.1f * At(2 * Masking.Lead));
    }

    /// <summary>Music is written at a lower rate than it is made: all that it holds must survive, across the loop's seam too.</summary>
    [Fact]
    public void A_loop_is_the_same_at_another_rate()
    {
        float[] loop = Sound.Make(0.5f, static t => MathF.Sin(MathF.Tau * 300 * t) + MathF.Sin(MathF.Tau * 11000 * t) / 2).Samples;
        float[] fewer = Resampling.Change(loop, Sound.Rate, Resampling.MusicRate);
        Assert.Equal(loop.Length * 3 / 4, fewer.Length);
        Assert.InRange(loop.Zip(Resampling.Change(fewer, Resampling.MusicRate, Sound.Rate), static (a, b) => MathF.Abs(a - b)).Max(), 0, 0.01f);
    }

    private static Sound Noise(int seed)
    {
        var random = new Random(seed);
        return Sound.Make(0.5f, _ => 0.2f * random.NextSingle() - 0.1f);
    }
}
