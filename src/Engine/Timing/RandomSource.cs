namespace Engine;

/// <summary>A small seeded generator (PCG-XSH-RR): the same seed gives the same game on every machine and runtime.</summary>
public sealed class RandomSource(ulong seed)
{
    private ulong state = seed * 0x9E3779B97F4A7C15 + 0x853C49E6748FEA9B;

    /// <summary>A whole number from 0 to below <paramref name="end"/>; 0 when there is no room.</summary>
    public int Below(int end) => end <= 1 ? 0 : (int)((Next() * (ulong)end) >> 32);

    /// <summary>A whole number from <paramref name="start"/> to below <paramref name="end"/>.</summary>
    public int Between(int start, int end) => start + Below(end - start);

    /// <summary>A number from 0 to 1, both included.</summary>
    public float Unit() => Next() / (float)uint.MaxValue;

    /// <summary>A number from <paramref name="low"/> to <paramref name="high"/>, both included.</summary>
    public float Between(float low, float high) => low + (high - low) * Unit();

    public T Pick<T>(IReadOnlyList<T> items) => items[Below(items.Count)];

    /// <summary>Another generator that goes on from here, while this one stays as if nothing had happened.</summary>
    public RandomSource Branch() => new(state);

    private uint Next()
    {
        ulong old = state;
        state = old * 6364136223846793005 + 1442695040888963407;
        uint mixed = (uint)(((old >> 18) ^ old) >> 27);
        int turn = (int)(old >> 59);
        return uint.RotateRight(mixed, turn);
    }
}
