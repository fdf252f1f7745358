using System.Globalization;
using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>What the groups of a category have in common.</summary>
internal abstract class GroupKind
{
    private static readonly GroupKind plain = new Plain();
    private static readonly GroupKind competition = new Competition();
    private static readonly GroupKind race = new Race();

    public abstract int Seats { get; }

    /// <summary>How long after its first member others may still join.</summary>
    public abstract TimeSpan Open { get; }

    /// <summary>Whether a member who joins again gets into another group.</summary>
    public virtual bool Repeats => false;

    public static GroupKind Of(int category) => category switch { 2 => competition, 3 => race, _ => plain };

    /// <summary>What the group sees of a user.</summary>
    public virtual string Show(string data, string card) => data;

    /// <summary>What the group sees of an invented player at a moment; null if it has none.</summary>
    public virtual JsonObject? Show(InventedPlayer rival, Group group, DateTimeOffset now) => null;

    private static string Moment(DateTimeOffset moment) => moment.UtcDateTime.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture);

    private sealed class Plain : GroupKind
    {
        public override int Seats => 30;

        public override TimeSpan Open => TimeSpan.MaxValue;
    }

    /// <summary>
    /// Who wins the most levels until the end. The keenest rival wins about two a day, since only new levels count and there are few:
    /// somebody who plays every day can be first. Most have begun before the player, so that there is somebody to overtake from the first win on.
    /// </summary>
    private sealed class Competition : GroupKind
    {
        private static readonly TimeSpan shortestLead = TimeSpan.FromDays(1), longestLead = TimeSpan.FromDays(2);

        public override int Seats => 20;

        public override TimeSpan Open => TimeSpan.FromHours(6);

        public override JsonObject Show(InventedPlayer rival, Group group, DateTimeOffset now) => new()
        {
            ["id"] = null,
            ["name"] = rival.Name,
            ["crown"] = PlayedLevel.Of(rival, Beginning(group), now, TimeSpan.FromHours(9), TimeSpan.FromHours(36)).Count(game => game.Won),
            ["PassCheckVip"] = rival.PassEnd(now),
            ["HeadName"] = rival.Head,
        };

        private static DateTimeOffset Beginning(Group group)
        {
            var runs = group.Made - group.Starts;
            return group.Made - (runs < shortestLead ? shortestLead : runs > longestLead ? longestLead : runs);
        }
    }

    /// <summary>Who first wins a number of levels in a row: whoever plays them at once is ahead of all rivals. Then a new race begins.</summary>
    private sealed class Race : GroupKind
    {
        public override int Seats => 5;

        public override TimeSpan Open => TimeSpan.FromMinutes(5);

        public override bool Repeats => true;

        // The members send their progress alone; names and pictures are those of their records.
        public override string Show(string data, string card)
        {
            var shown = UserRecord.ParseRecord(data);
            foreach (var (name, value) in UserRecord.ParseRecord(card))
                if (name is "UserNickName" or "HeadName" or "PassCheckVip") shown[name] = value?.DeepClone();
            return UserRecord.Write(shown);
        }

        // The best row counts, not the last: nobody who was ahead falls back between two looks at them.
        public override JsonObject Show(InventedPlayer rival, Group group, DateTimeOffset now)
        {
            var (row, best, reached) = (0, 0, group.Made);
            foreach (var game in PlayedLevel.Of(rival, group.Made, now, TimeSpan.FromMinutes(30), TimeSpan.FromHours(3)))
            {
                row = game.Won ? row + 1 : 0;
                if (row > best) (best, reached) = (row, game.End);
            }
            var shown = rival.Card(now);
            (shown["HotAirBalloonLevel"], shown["HotAirBalloonDateTime"]) = (best, Moment(reached));
            return shown;
        }
    }
}
