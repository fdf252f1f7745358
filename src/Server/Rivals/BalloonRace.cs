using System.Globalization;
using System.Text.Json.Nodes;

namespace MatchGame.Server;

/// <summary>
/// Who first wins a number of levels in a row. Whoever plays them at once has rivals at their heels to the end, and is nearly always the first there. Then
/// a new race begins.
/// </summary>
internal sealed class BalloonRace : GroupKind
{
    /// <summary>Rivals rise fast, but hang below the finish: there they need more luck.</summary>
    private const int LastSteps = 2;
    private const double LuckThere = 0.25;

    /// <summary>For each level of the race. Nobody who wins them all at once comes too late.</summary>
    private static readonly TimeSpan shortestFlight = TimeSpan.FromMinutes(5);

    /// <summary>So many wins in a row end a race, by its level.</summary>
    private static readonly int[] targets = [.. Targets()];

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

    /// <summary>Nobody flies on when one of them has won.</summary>
    public override DateTimeOffset End(IReadOnlyList<InventedPlayer> rivals, Group group, DateTimeOffset now)
    {
        int target = Target(group);
        return rivals.SelectMany(rival => Records(rival, group, now)).Where(record => record.Wins == target).Select(record => record.Reached).Append(now).Min();
    }

    public override JsonObject Show(InventedPlayer rival, Group group, DateTimeOffset now)
    {
        // Without a win they are behind everybody, also behind a player who has just begun or lost.
        var (best, reached) = Records(rival, group, now).LastOrDefault((0, group.Ends));
        var shown = rival.Card(now);
        (shown["HotAirBalloonLevel"], shown["HotAirBalloonDateTime"]) = (best, Format(reached));
        return shown;
    }

    /// <summary>The best row counts, not the last: nobody who was ahead falls back between two looks at them.</summary>
    private static IEnumerable<(int Wins, DateTimeOffset Reached)> Records(InventedPlayer rival, Group group, DateTimeOffset now)
    {
        int target = Target(group), row = 0, best = 0, hard = target - LastSteps;
        // Who joins a race is about to play.
        foreach (var game in InventedGame.Of(rival, group.Made, now, TimeSpan.FromMinutes(2.5), TimeSpan.FromMinutes(10), leastSkill: 0.6, first: TimeSpan.FromMinutes(4)))
        {
            bool tooEarly = row == target - 1 && game.End < group.Made + shortestFlight * target;
            row = !tooEarly && game.Luck < (row < hard ? 1 : LuckThere) ? row + 1 : 0;
            if (row > best) yield return (best = row, game.End);
        }
    }

    private static int Target(Group group) => targets[Math.Clamp(group.Level, 0, targets.Length - 1)];

    /// <summary>They stand in the game's own table of the race, in the rows stage1, stage2 and so on.</summary>
    private static IEnumerable<int> Targets()
    {
        using var table = new StreamReader(typeof(BalloonRace).Assembly.GetManifestResourceStream("HotAirBalloonActivity_common")!);
        while (table.ReadLine()?.Split(',') is { } row)
            if (row[0].StartsWith("stage", StringComparison.Ordinal)) yield return int.Parse(row[1], CultureInfo.InvariantCulture);
    }

    private static string Format(DateTimeOffset moment) => moment.UtcDateTime.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture);
}
