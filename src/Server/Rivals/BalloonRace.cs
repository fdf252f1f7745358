using System.Globalization;
using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>Who first wins a number of levels in a row: whoever plays them at once is ahead of all rivals. Then a new race begins.</summary>
internal sealed class BalloonRace : GroupKind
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
        (shown["HotAirBalloonLevel"], shown["HotAirBalloonDateTime"]) = (best, Format(reached));
        return shown;
    }

    private static string Format(DateTimeOffset moment) => moment.UtcDateTime.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture);
}
