/*
 * Turns readable notation into the bytes that tests send and compare, so a1'U' becomes A1 55.
 */
using System.Globalization;

namespace BackendClientTests;

/// <summary>Bytes as somebody would write them down: digits in pairs, and 'text' between quotes.</summary>
internal static class Literal
{
    private const byte key = 0x5A;

    public static byte[] Bytes(string written)
    {
        List<byte> bytes = [];
        for (int i = 0; i < written.Length; i++)
        {
            if (char.IsWhiteSpace(written[i])) continue;
            // Quoted characters become one byte each, so the text should be ASCII; a missing
            // closing quote runs off the end and throws.
            if (written[i] is '\'')
                while (written[++i] != '\'') bytes.Add((byte)written[i]);
            else bytes.Add(byte.Parse(written.AsSpan(i++, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture));
        }
        return [.. bytes];
    }

    /// <summary>
    /// XOR with the same key undoes itself, so this serves both directions.
    /// </summary>
    public static byte[] Scramble(byte[] bytes) => Array.ConvertAll(bytes, value => (byte)(value ^ key));
}
