using Engine;
using SkiaSharp;

namespace Sounds;

/// <summary>
/// Draws sounds, since they can be looked at anywhere: above the wave, below the spectrum over time,
/// 60 Hz at the bottom to 16 kHz at the top, with lines at 150 Hz, 1 kHz and 5 kHz. Music is drawn twice:
/// whole, and the seconds around the place where the loop begins again.
/// </summary>
static class SoundSheet
{
    const int OnPage = 35, Width = 300, WaveHeight = 50, SpectrumHeight = 110;
    const float Lowest = 60, Highest = 16000, Depth = 75;

    public static void Draw(string folder, string target)
    {
        Directory.CreateDirectory(target);
        foreach (var (page, sounds) in Bank.Names.SelectMany(name => Load(folder, name)).Chunk(OnPage).Index())
        {
            var sheet = new ContactSheet(Width, WaveHeight + SpectrumHeight, new SKColor(24, 20, 18), SKColors.White);
            foreach (var (title, samples) in sounds) sheet.Add(title, canvas => DrawOne(canvas, samples));
            sheet.Save(Path.Combine(target, $"sounds_{page + 1}.png"));
        }
    }

    static IEnumerable<(string Title, float[] Samples)> Load(string folder, string name)
    {
        using var stream = File.OpenRead(Path.Combine(folder, name + ".wav"));
        var clip = WavFile.Read(stream, name);
        float[] samples = Resampling.Channels(clip)[0];
        yield return ($"{name}  {clip.Length:0.00} s", samples);
        int around = Sound.Frames(4);
        if (samples.Length > 4 * around) yield return ($"{name}, 4 s to each side of the seam", [.. samples[^around..], .. samples[..around]]);
    }

    static void DrawOne(SKCanvas canvas, float[] samples)
    {
        using var wave = new SKPaint { Color = new SKColor(240, 170, 90) };
        using var line = new SKPaint { Color = new SKColor(255, 255, 255, 50) };
        // Each wave fills its strip: the shape matters here, the levels stand in the check's table.
        const float middle = WaveHeight / 2;
        float scale = middle / samples.Max(MathF.Abs);

        using var spectrum = new SKBitmap(Width, SpectrumHeight);
        for (int x = 0; x < Width; x++)
        {
            int from = (int)((long)samples.Length * x / Width), to = Math.Max(from + 1, (int)((long)samples.Length * (x + 1) / Width));
            float low = 0, high = 0;
            for (int i = from; i < to && i < samples.Length; i++) (low, high) = (MathF.Min(low, samples[i]), MathF.Max(high, samples[i]));
            canvas.DrawRect(x, middle - high * scale, 1, MathF.Max(1, (high - low) * scale), wave);

            const int size = 2048;
            var power = Spectrum.At(samples, (from + to) / 2, size);
            for (int y = 0; y < SpectrumHeight; y++)
            {
                float hertz = Lowest * MathF.Pow(Highest / Lowest, 1 - (y + 0.5f) / SpectrumHeight);
                float level = 10 * MathF.Log10(power[(int)(hertz * size / Sound.Rate)] / (size * size / 16f) + 1e-12f);
                spectrum.SetPixel(x, y, Heat(Math.Clamp(1 + level / Depth, 0, 1)));
            }
        }
        canvas.DrawBitmap(spectrum, 0, WaveHeight, SKSamplingOptions.Default);
        foreach (float hertz in (float[])[150, 1000, 5000])
            canvas.DrawRect(0, WaveHeight + SpectrumHeight * (1 - MathF.Log(hertz / Lowest) / MathF.Log(Highest / Lowest)), Width, 1, line);
    }

    static SKColor Heat(float level) => new(
        (byte)(255 * MathF.Min(1, 1.6f * level)), (byte)(255 * level * level), (byte)(255 * MathF.Pow(level, 6) + 50 * level * (1 - level)));
}
