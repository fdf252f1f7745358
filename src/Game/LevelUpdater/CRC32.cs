/*
 * Folds bytes into a 32-bit register through a 256-entry table, either at once with the static
 * Compute or piece by piece through HashAlgorithm. Between pieces the register stays
 * uncomplemented in _hash; both ways complement it only at the end, so they agree. An instance
 * holds that running state and so serves one stream at a time.
 */
using System.Security.Cryptography;

namespace MatchGame;

/// <summary>The checksum of zlib and PNG, most significant byte first.</summary>
public sealed class CRC32 : HashAlgorithm
{
    public const uint DefaultPolynomial = 0xEDB88320;
    public const uint DefaultSeed = 0xFFFFFFFF;

    private static readonly uint[] _defaultTable = MakeTable(DefaultPolynomial);
    private readonly uint[] _table;
    private readonly uint _seed;
    private uint _hash;

    public CRC32(uint polynomial = DefaultPolynomial, uint seed = DefaultSeed)
    {
        _table = polynomial == DefaultPolynomial ? _defaultTable : MakeTable(polynomial);
        _hash = _seed = seed;
    }

    public override int HashSize => 32;

    public static uint Compute(byte[] buffer) => Compute(DefaultSeed, buffer);

    public static uint Compute(uint seed, byte[] buffer) => Compute(DefaultPolynomial, seed, buffer);

    public static uint Compute(uint polynomial, uint seed, byte[] buffer)
    {
        using var crc = new CRC32(polynomial, seed);
        crc.HashCore(buffer);
        return ~crc._hash;
    }

    public override void Initialize() => _hash = _seed;

    protected override void HashCore(byte[] array, int start, int count) => HashCore(array.AsSpan(start, count));

    protected override void HashCore(ReadOnlySpan<byte> source)
    {
        uint value = _hash;
        // The register's low byte, mixed with the input, picks the entry; >> binds tighter than ^,
        // so only value is shifted.
        foreach (byte next in source) value = _table[(byte)(value ^ next)] ^ value >> 8;
        _hash = value;
    }

    protected override byte[] HashFinal()
    {
        uint result = ~_hash;
        return [(byte)(result >> 24), (byte)(result >> 16), (byte)(result >> 8), (byte)result];
    }

    private static uint[] MakeTable(uint polynomial)
    {
        var table = new uint[256];
        for (uint i = 0; i < table.Length; i++)
        {
            uint entry = i;
            // The lowest bit goes first, hence the reflected polynomial. For i = 128 seven plain
            // shifts leave 1, and the eighth yields the polynomial itself.
            for (int bit = 0; bit < 8; bit++) entry = (entry & 1) != 0 ? entry >> 1 ^ polynomial : entry >> 1;
            table[i] = entry;
        }
        return table;
    }
}
