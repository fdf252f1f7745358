namespace Engine;

/// <summary>The part of a unit square that is filled, as quads of four corners.</summary>
internal static class FillShape
{
    public static IEnumerable<(float U, float V)> Corners(FillDirection direction, float amount) => direction switch
    {
        FillDirection.Right => [(0, 1), (amount, 1), (amount, 0), (0, 0)],
        FillDirection.Left => [(1 - amount, 1), (1, 1), (1, 0), (1 - amount, 0)],
        FillDirection.Up => [(0, amount), (1, amount), (1, 0), (0, 0)],
        FillDirection.Down => [(0, 1), (1, 1), (1, 1 - amount), (0, 1 - amount)],
        _ => Clockwise(amount),
    };

    /// <summary>From the top, in eighths: within one the rim is a straight line.</summary>
    private static IEnumerable<(float U, float V)> Clockwise(float amount)
    {
        for (float from = 0; from < amount; from += 0.125f)
        {
            var (start, end) = (Rim(from), Rim(Math.Min(from + 0.125f, amount)));
            yield return (0.5f, 0.5f);
            yield return start;
            yield return end;
            yield return (0.5f, 0.5f);
        }

        static (float, float) Rim(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            float reach = 0.5f / Math.Max(MathF.Abs(sin), MathF.Abs(cos));
            return (0.5f + sin * reach, 0.5f + cos * reach);
        }
    }
}
