/*
 * Holds the state of one senior group, read from an array of seven plain values and three text
 * maps. Res_SeniorGroup reads it just before the leaderboard, so Read must consume all ten values.
 */
using MessagePack;
using Nimbrel.response;

namespace Nimbrel.entry;

public sealed class SeniorGroup
{
    public string? id;
    public string? code;
    public int category;
    public int level;
    public int maxMemberCount;
    public int validTimeInSecond;
    public int calculateTimeInSecond;
    /// <summary>
    /// ReadTextMap keeps the order of arrival; a repeated key keeps its first place but takes the
    /// last value.
    /// </summary>
    public OrderedDictionary<string, string?> memberInfoDict = [];
    public OrderedDictionary<string, string?> completedMemberInfoDict = [];
    public OrderedDictionary<string, string?> groupAwardDict = [];

    internal static SeniorGroup Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        // The initializers run from top to bottom and so must stay in wire order.
        return new()
        {
            id = reader.ReadString(),
            code = reader.ReadString(),
            category = reader.ReadInt32(),
            level = reader.ReadInt32(),
            maxMemberCount = reader.ReadInt32(),
            validTimeInSecond = reader.ReadInt32(),
            calculateTimeInSecond = reader.ReadInt32(),
            memberInfoDict = reader.ReadTextMap(),
            completedMemberInfoDict = reader.ReadTextMap(),
            groupAwardDict = reader.ReadTextMap(),
        };
    }
}
