using MessagePack;

namespace Nimbrel.entry;

/// <summary>A message in the player's mailbox.</summary>
public sealed class UserEmail
{
    public string? id;
    public int category;
    public string? content;
    public int status;
    public long createTime;

    /// <summary>Returns null for an empty mailbox. Nil stands for a message that is gone.</summary>
    internal static List<UserEmail>? ReadAll(ref MessagePackReader reader)
    {
        int left = reader.ReadArrayHeader();
        if (left == 0) return null;
        List<UserEmail> list = [];
        for (; left > 0; left--)
            if (!reader.TryReadNil()) list.Add(Read(ref reader));
        return list;
    }

    private static UserEmail Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new()
        {
            id = reader.ReadString(),
            category = reader.ReadInt32(),
            content = reader.ReadString(),
            status = reader.ReadInt32(),
            createTime = reader.ReadInt64(),
        };
    }
}
