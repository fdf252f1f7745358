namespace MatchGame.Server;

/// <summary>One pass is sold for a season. The next season begins when one ends.</summary>
internal readonly record struct Season(DateTimeOffset Start, DateTimeOffset End)
{
    private static readonly TimeSpan length = TimeSpan.FromDays(28);
    private static readonly DateTimeOffset first = new(2026, 1, 5, 0, 0, 0, TimeSpan.Zero);

    public static Season At(DateTimeOffset moment)
    {
        var start = first + Math.Floor((moment - first) / length) * length;
        return new(start, start + length);
    }
}
