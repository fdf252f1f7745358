using MessagePack;

namespace Nimbrel.entry;

public sealed class TeamMsg
{
    public string? id;
    public int category;
    public string? md5SenderId;
    public string? senderNickname;

    /// <summary>What stands in it depends on the category.</summary>
    public string? content;

    public long createTime;

    internal static TeamMsg Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new()
        {
            id = reader.ReadString(),
            category = reader.ReadInt32(),
            md5SenderId = reader.ReadString(),
            senderNickname = reader.ReadString(),
            content = reader.ReadString(),
            createTime = reader.ReadInt64(),
        };
    }
}
