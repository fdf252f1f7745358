using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells file contents apart. The system's own digests load a library that takes longer than all the hashing.</summary>
internal static class Hash
{
    public static ulong Of(ReadOnlySpan<byte> content)
    {
        ulong hash = (ulong)content.Length;
        var words = MemoryMarshal.Cast<byte, ulong>(content);
        foreach (ulong word in words) Mix(word);
        foreach (byte rest in content[(words.Length * sizeof(ulong))..]) Mix(rest);
        return hash;

        void Mix(ulong value)
        {
            hash = (hash ^ value) * 0x9E3779B97F4A7C15;
            hash ^= hash >> 29;
        }
    }
}
