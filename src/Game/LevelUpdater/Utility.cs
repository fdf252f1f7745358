using System.Security.Cryptography;
using System.Text;
using Engine;

namespace MatchGame;

/// <summary>Digests as lower-case hexadecimal text, and time stamps.</summary>
public static class Utility
{
    public static string GetMD5Hash(string input) => ToHash(MD5.HashData(Encoding.UTF8.GetBytes(input)));

    /// <summary>From the stream's place to its end.</summary>
    public static string GetMD5Hash(Stream input) => ToHash(MD5.HashData(input));

    /// <summary>From the stream's place to its end.</summary>
    public static string GetCRC32Hash(Stream input)
    {
        using var crc = new CRC32();
        return ToHash(crc.ComputeHash(input));
    }

    public static string GetCRC32Hash(byte[] bytes) => GetCrc(bytes).ToString("x8");

    public static string GetCRC32Hash(string input) => GetCRC32Hash(Encoding.UTF8.GetBytes(input));

    public static uint GetCrc(byte[] bytes) => CRC32.Compute(bytes);

    public static string ToHash(byte[] data) => Convert.ToHexStringLower(data);

    /// <summary>
    /// Milliseconds since 1970 for a local time. The beginning of 1970 is taken with the offset from universal time that the
    /// device's zone had that day, and saved records hold stamps made so.
    /// </summary>
    public static long GetTimeStamp(DateTime dateTime)
    {
        var passed = dateTime - DateTime.UnixEpoch.ToLocalTime();
        Log.Info($"{passed.Ticks}");
        return (long)passed.TotalMilliseconds;
    }
}
