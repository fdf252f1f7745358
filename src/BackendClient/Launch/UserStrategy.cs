using MessagePack;
using Nimbrel.response;

namespace Nimbrel.entry;

/// <summary>What the server wants this player to see for a while.</summary>
public sealed class UserStrategy
{
    /// <summary>Milliseconds until it ends.</summary>
    public long remainingTime;

    public long createTime;
    public List<string?>? strategyInfoList;

    internal static UserStrategy Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new() { remainingTime = reader.ReadInt64(), createTime = reader.ReadInt64(), strategyInfoList = reader.ReadTexts() };
    }
}
