using System.Collections.Concurrent;
using System.Globalization;
using MessagePack;

namespace MatchGame.Server;

/// <summary>
/// The hundred best players of the world, of a country and among friends, made anew every ten minutes. A hundred invented ones
/// stand between the users, from beginners up, so that there is always somebody to overtake.
/// </summary>
internal sealed class Leaderboards(Database database, TimeProvider time, int highestLevel)
{
    private const int places = 100;
    private static readonly TimeSpan refresh = TimeSpan.FromMinutes(10);

    private volatile Edition edition = new(0);

    private enum Category { World = 1, Country = 2, Friends = 3, Teams = 4, CountryTeams = 5 }

    /// <summary>Writes two values: the seconds until there are new boards, and the boards.</summary>
    /// <param name="asking">Stands where they are now, not where they were when the board was made.</param>
    public void Write(ref MessagePackWriter reply, User asking, List<int> wanted)
    {
        var now = time.GetUtcNow();
        long number = now.Ticks / refresh.Ticks;
        var current = edition;
        if (current.Number != number) edition = current = new(number);
        reply.Write((int)Math.Ceiling(TimeSpan.FromTicks((number + 1) * refresh.Ticks - now.Ticks).TotalSeconds));

        var categories = wanted.Distinct().Where(category => Enum.IsDefined((Category)category)).ToArray();
        reply.WriteMapHeader(categories.Length);
        foreach (int category in categories)
        {
            reply.Write(category);
            if ((Category)category is Category.Teams or Category.CountryTeams)
            {
                reply.WriteArrayHeader(InventedTeam.All.Length);
                foreach (var team in InventedTeam.All) team.Write(ref reply);
            }
            else
            {
                string country = (Category)category == Category.Country ? asking.Country : "";
                Write(ref reply, current.Boards.GetOrAdd(((Category)category, country), board => Make(board.Category, board.Country, now)), asking);
            }
        }
    }

    private static void Write(ref MessagePackWriter reply, Place[] board, User asking)
    {
        var own = Place.Of(asking.Digest, Math.Max(1, asking.Level), asking.Card);
        int rank = board.Count(place => place.Level > own.Level && place.Digest != own.Digest);
        var others = board.Where(place => place.Digest != own.Digest);
        var shown = others.Take(rank).Append(own).Concat(others.Skip(rank)).Take(places).ToArray();
        reply.WriteArrayHeader(shown.Length);
        foreach (var place in shown) reply.WriteRaw(place.Row);
    }

    private Place[] Make(Category category, string country, DateTimeOffset now)
    {
        // Among friends there are no strangers.
        List<Place> users = category == Category.Friends ? [] : database.Read(connection => connection.Query(
            "SELECT id, level, card FROM users WHERE level > 0 AND ($1 IS NULL OR country = $1) ORDER BY level DESC LIMIT $2",
            row => Place.Of(User.DigestOf(row.GetString(0)), row.GetInt32(1), row.GetString(2)),
            category == Category.Country ? country : null, places));
        var invented = Enumerable.Range(0, places).Select(i => Invent(string.Create(CultureInfo.InvariantCulture, $"{category} {country} {i}"), now));
        return [.. users.Concat(invented).OrderByDescending(place => place.Level).Take(places)];
    }

    /// <summary>
    /// Each advances for a year or so, slowly at first; then somebody new begins in their place. So there are always many beginners
    /// and a few masters.
    /// </summary>
    private Place Invent(string seed, DateTimeOffset now)
    {
        var fate = new InventedPlayer(seed).Fate();
        double career = fate.NextDouble() + (now - DateTimeOffset.UnixEpoch).TotalDays / (200 + 300 * fate.NextDouble());
        double done = career - Math.Floor(career);
        var player = new InventedPlayer(string.Create(CultureInfo.InvariantCulture, $"{seed} {Math.Floor(career)}"));
        return Place.Of(player, 1 + (int)((highestLevel - 1) * Math.Pow(done, 2.5)), now);
    }

    /// <summary>The boards of the same ten minutes.</summary>
    private sealed record Edition(long Number)
    {
        public ConcurrentDictionary<(Category Category, string Country), Place[]> Boards { get; } = [];
    }
}
