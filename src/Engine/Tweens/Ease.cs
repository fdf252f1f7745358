namespace Engine;

/// <summary>
/// How a motion spreads over its time: from 0 to 1, to 0 to 1 and perhaps beyond on the way. Any such function will do,
/// also <see cref="Curve.Evaluate"/>.
/// </summary>
public static class Ease
{
    private const float Overshoot = 1.70158f;

    private static readonly Dictionary<string, Func<float, float>> named = new()
    {
        ["linear"] = Linear, ["step"] = Step,
        ["in"] = InQuad, ["out"] = OutQuad, ["inOut"] = InOutQuad,
        ["inCubic"] = InCubic, ["outCubic"] = OutCubic, ["inOutCubic"] = InOutCubic,
        ["inOutSine"] = InOutSine,
        ["inBack"] = InBack, ["outBack"] = OutBack, ["outElastic"] = OutElastic, ["outBounce"] = OutBounce,
    };

    /// <summary>The names that files may use.</summary>
    public static IReadOnlyCollection<string> Names => named.Keys;

    /// <summary>The ease of that name, null when there is none.</summary>
    public static Func<float, float>? Find(string name) => named.GetValueOrDefault(name);

    public static float Linear(float t) => t;

    /// <summary>Stays, and jumps at the end.</summary>
    public static float Step(float t) => t < 1 ? 0 : 1;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => t * (2 - t);

    public static float InOutQuad(float t) => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t);

    public static float InCubic(float t) => t * t * t;

    public static float OutCubic(float t) => 1 - InCubic(1 - t);

    public static float InOutCubic(float t) => t < 0.5f ? 4 * t * t * t : 1 - 4 * InCubic(1 - t);

    public static float InOutSine(float t) => (1 - MathF.Cos(t * MathF.PI)) / 2;

    /// <summary>Draws back before it goes.</summary>
    public static float InBack(float t) => t * t * ((Overshoot + 1) * t - Overshoot);

    /// <summary>Shoots past the end and comes back.</summary>
    public static float OutBack(float t) => 1 - InBack(1 - t);

    public static float OutElastic(float t) =>
        t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3) + 1;

    public static float OutBounce(float t)
    {
        const float n = 7.5625f, d = 2.75f;
        if (t < 1 / d) return n * t * t;
        if (t < 2 / d) return n * (t -= 1.5f / d) * t + 0.75f;
        if (t < 2.5f / d) return n * (t -= 2.25f / d) * t + 0.9375f;
        return n * (t -= 2.625f / d) * t + 0.984375f;
    }
}
