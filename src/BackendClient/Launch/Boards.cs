/*
 * Reads a map of leaderboards and sorts them by category into players' and teams' boards.
 */
using MessagePack;
using Nimbrel.entry;

namespace Nimbrel.response;

/// <summary>The leaderboards in a reply, by category.</summary>
internal sealed class Boards
{
    public Dictionary<int, List<TopInfo>> Players { get; } = [];

    public Dictionary<int, List<TeamTopInfo>> Teams { get; } = [];

    public static Boards Read(ref MessagePackReader reader)
    {
        var boards = new Boards();
        // Each pass must read one key and its whole value, or the next key is misread.
        for (int left = reader.ReadMapHeader(); left > 0; left--)
        {
            int category = reader.ReadInt32();
            // The category alone decides how rows are read; one not named here is read as players.
            if (category is Constants.top_category_team or Constants.top_category_team_local) boards.Teams[category] = reader.ReadRows(TeamTopInfo.Read);
            else boards.Players[category] = reader.ReadRows(TopInfo.Read);
        }
        return boards;
    }
}
