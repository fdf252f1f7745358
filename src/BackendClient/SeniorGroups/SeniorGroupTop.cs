/*
 * Holds a senior group's leaderboard, with its members, the user's own place and the awards.
 */
using MessagePack;
using Nimbrel.response;

namespace Nimbrel.entry;

public sealed class SeniorGroupTop
{
    /// <summary>In the order of their places.</summary>
    public OrderedDictionary<string, string?> memberInfoDict = [];

    public int userTopIndex;
    public OrderedDictionary<string, string?> topAwardDict = [];

    internal static SeniorGroupTop Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        // The awards come first on the wire, so they must be read before the members.
        var top = new SeniorGroupTop { topAwardDict = reader.ReadTextMap() };
        for (int left = reader.ReadArrayHeader(); left > 0; left--)
        {
            reader.ReadArrayHeader();
            // C# evaluates the index before the right-hand side, so the key is read first.
            // Insertion order keeps the places.
            top.memberInfoDict[reader.ReadString()!] = reader.ReadString();
        }
        top.userTopIndex = reader.ReadInt32();
        return top;
    }
}
