using MessagePack;

namespace Nimbrel.entry;

public sealed class TeamTreasureMemberInfo
{
    public string? md5UserId;
    public string? userData;
    public bool isBan;

    internal static TeamTreasureMemberInfo Read(ref MessagePackReader reader) =>
        new() { md5UserId = reader.ReadString(), isBan = reader.ReadBoolean(), userData = reader.ReadString() };
}
