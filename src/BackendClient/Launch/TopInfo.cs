using MessagePack;

namespace Nimbrel.entry;

/// <summary>A player on a leaderboard.</summary>
public sealed class TopInfo
{
    /// <summary>The MD5 digest of the player's user id, in lower-case digits.</summary>
    public string? encryptUserId;

    /// <summary>A JSON object.</summary>
    public string? topData;

    public string? teamId;
    public string? teamName;

    internal static TopInfo Read(ref MessagePackReader reader) =>
        new() { encryptUserId = reader.ReadString(), teamName = reader.ReadString(), teamId = reader.ReadString(), topData = reader.ReadString() };
}
