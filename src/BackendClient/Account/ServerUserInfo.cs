using MessagePack;

namespace Nimbrel.entry;

/// <summary>The server's copy of a user.</summary>
public sealed class ServerUserInfo
{
    public string? userId;

    /// <summary>A JSON object.</summary>
    public string? data;

    internal static ServerUserInfo Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new() { userId = reader.ReadString(), data = reader.ReadString() };
    }
}
