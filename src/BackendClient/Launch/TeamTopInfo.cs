/*
 * Describes one team's row, read as six values in the order of the initializers. Read consumes no
 * array head, so a caller must already have read any that stands before the row.
 */
using MessagePack;

namespace Nimbrel.entry;

/// <summary>A team on a leaderboard.</summary>
public sealed class TeamTopInfo
{
    public string? id;
    public string? name;
    public string? logo;
    public int curMemberCount;
    public int maxMemberCount;
    public int score;

    internal static TeamTopInfo Read(ref MessagePackReader reader) => new()
    {
        id = reader.ReadString(),
        name = reader.ReadString(),
        logo = reader.ReadString(),
        curMemberCount = reader.ReadInt32(),
        maxMemberCount = reader.ReadInt32(),
        score = reader.ReadInt32(),
    };
}
