using MessagePack;
using Nimbrel.response;

namespace Nimbrel.entry;

public sealed class Team
{
    public string? id;
    public string? logo;
    public string? name;
    public string? description;
    public int maxMemberCount;
    public int minJoinLevel;
    public int score;
    public int weekHelps;
    public string? leaderId;
    public int status;

    /// <summary>Null for a team without members.</summary>
    public OrderedDictionary<string, string?>? memberDictionary;

    // Its values stand directly in the reply.
    internal static Team Read(ref MessagePackReader reader)
    {
        var team = new Team
        {
            id = reader.ReadString(),
            logo = reader.ReadString(),
            name = reader.ReadString(),
            description = reader.ReadString(),
            maxMemberCount = reader.ReadInt32(),
            minJoinLevel = reader.ReadInt32(),
            score = reader.ReadInt32(),
            weekHelps = reader.ReadInt32(),
            leaderId = reader.ReadString(),
            status = reader.ReadInt32(),
        };
        if (reader.ReadTextMap() is { Count: > 0 } members) team.memberDictionary = members;
        return team;
    }
}
