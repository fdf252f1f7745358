/*
 * Evaluates colour and alpha separately through the shared Read, then joins them, so the two lists
 * may differ in times and count. Read relies on keys in ascending order of time.
 */
namespace Engine;

/// <summary>Colours over 0 to 1; colour and alpha have keys of their own.</summary>
public sealed class Gradient(IReadOnlyList<(float Time, Color Color)> colors, IReadOnlyList<(float Time, float Alpha)> alphas) : ISharedData
{
    public IReadOnlyList<(float Time, Color Color)> Colors { get; } = colors;

    public IReadOnlyList<(float Time, float Alpha)> Alphas { get; } = alphas;

    public Color Evaluate(float time)
    {
        var color = Read(Colors, time, Color.White, Color.Lerp);
        return color.WithAlpha(Read(Alphas, time, 1, float.Lerp));
    }

    private static T Read<T>(IReadOnlyList<(float Time, T Value)> keys, float time, T none, Func<T, T, float, T> blend)
    {
        // No keys give white or alpha 1; outside the keys the nearest end holds. Between keys at
        // 0.2 and 0.6, time 0.3 blends by 0.1 / 0.4 = 0.25.
        if (keys.Count == 0) return none;
        if (time <= keys[0].Time) return keys[0].Value;
        for (int i = 1; i < keys.Count; i++)
            if (time < keys[i].Time)
                return blend(keys[i - 1].Value, keys[i].Value, (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time));
        return keys[^1].Value;
    }
}
