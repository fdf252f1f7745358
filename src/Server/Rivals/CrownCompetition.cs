using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>
/// Who wins the most levels until the end. The keenest rival wins about two a day, since only new levels count and there are few:
/// somebody who plays every day can be first. Most have begun before the player, so that there is somebody to overtake from the first win on.
/// </summary>
internal sealed class CrownCompetition : GroupKind
{
    private static readonly TimeSpan shortestLead = TimeSpan.FromDays(1), longestLead = TimeSpan.FromDays(2);

    public override int Seats => 20;

    public override TimeSpan Open => TimeSpan.FromHours(6);

    public override JsonObject Show(InventedPlayer rival, Group group, DateTimeOffset now) => new()
    {
        ["id"] = null,
        ["name"] = rival.Name,
        ["crown"] = InventedGame.Of(rival, Beginning(group), now, TimeSpan.FromHours(9), TimeSpan.FromHours(36)).Count(game => game.Won),
        ["PassCheckVip"] = rival.PassEnd(now),
        ["HeadName"] = rival.Head,
    };

    private static DateTimeOffset Beginning(Group group)
    {
        var runs = group.Made - group.Starts;
        return group.Made - (runs < shortestLead ? shortestLead : runs > longestLead ? longestLead : runs);
    }
}
