using MessagePack;

namespace Nimbrel.entry;

/// <summary>A team in a list of teams.</summary>
public sealed class TeamBaseInfo
{
    public string? id;
    public string? logo;
    public string? name;
    public int maxMemberCount;
    public int curMemberCount;

    internal static TeamBaseInfo Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new()
        {
            id = reader.ReadString(),
            logo = reader.ReadString(),
            name = reader.ReadString(),
            maxMemberCount = reader.ReadInt32(),
            curMemberCount = reader.ReadInt32(),
        };
    }
}
