using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells file contents and other data apart. The system's own digests load a library that takes longer than all the hashing.</summary>
internal static class Hash
{
    /// <summary>One number for both; their order counts.</summary>
    public static ulong Join(ulong one, ulong other)
    {
        ulong hash = (one ^ other) * 0x9E3779B97F4A7C15;
        return hash ^ hash >> 29;
    }

    public static ulong Of(ReadOnlySpan<byte> content)
    {
        ulong hash = (ulong)content.Length;
        var words = MemoryMarshal.Cast<byte, ulong>(content);
        foreach (ulong word in words) hash = Join(hash, word);
        foreach (byte rest in content[(words.Length * sizeof(ulong))..]) hash = Join(hash, rest);
        return hash;
    }
}
