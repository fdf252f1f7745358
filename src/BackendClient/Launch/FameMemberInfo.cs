using MessagePack;

namespace Nimbrel.entry;

public sealed class FameMemberInfo
{
    public string? md5UserId;
    public string? data;

    // Comes as a map. Only one of its pairs can be kept: the last.
    internal static FameMemberInfo Read(ref MessagePackReader reader)
    {
        var member = new FameMemberInfo();
        for (int left = reader.ReadMapHeader(); left > 0; left--) (member.md5UserId, member.data) = (reader.ReadString(), reader.ReadString());
        return member;
    }
}
