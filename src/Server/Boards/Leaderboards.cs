using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using MessagePack;
using Microsoft.Data.Sqlite;

namespace MatchGame.Server;

/// <summary>
/// The hundred best players of the world, of a country and among friends, made anew every ten minutes. Invented ones
/// stand between the users. They began on the same day as who asks or the day before, so that there is always somebody to overtake.
/// A country's and the friends are some of the world's, on the same levels.
/// </summary>
internal sealed class Leaderboards(Database database, TimeProvider time)
{
    private const int places = 100;
    private static readonly TimeSpan refresh = TimeSpan.FromMinutes(10);

    /// <summary>New levels that somebody wins in the first day.</summary>
    private const double slowest = 1.5, keenest = 16;

    /// <summary>Of the invented players every third lives in the country of who asks, and every tenth is a friend.</summary>
    private const int compatriot = 3, friend = 10;

    /// <summary>For who was there before beginnings were kept: their level tells how long.</summary>
    private const int usual = 6;

    /// <summary>How far the best of the invented players have come: the build counts the game's levels.</summary>
    private static readonly int highestLevel =
        int.Parse(typeof(Leaderboards).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(static entry => entry.Key == "Levels").Value!, CultureInfo.InvariantCulture);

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

        int day = BeginningOf(asking, now);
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
                Write(ref reply, current.Boards.GetOrAdd(((Category)category, country, day), board => Make(board.Category, board.Country, board.Day, now)), asking);
            }
        }
    }

    private static void Write(ref MessagePackWriter reply, Place[] board, User asking)
    {
        var own = Place.Of(asking.Digest, Math.Max(1, asking.Level), asking.Card);
        int rank = Math.Min(places - 1, board.Count(place => place.Level > own.Level && place.Digest != own.Digest)); // beginners see themselves too
        var others = board.Where(place => place.Digest != own.Digest);
        var shown = others.Take(rank).Append(own).Concat(others.Skip(rank)).Take(places).ToArray();
        reply.WriteArrayHeader(shown.Length);
        foreach (var place in shown) reply.WriteRaw(place.Row);
    }

    /// <summary>The day on which a user first asked.</summary>
    private int BeginningOf(User user, DateTimeOffset now)
    {
        if (database.Read(Find) is [var known]) return known;
        int day = (int)(now - DateTimeOffset.UnixEpoch).TotalDays - user.Level / usual;
        return database.Change(connection =>
        {
            connection.Execute("INSERT OR IGNORE INTO beginnings VALUES ($1, $2)", user.Id, day);
            return Find(connection)[0];
        });

        List<int> Find(SqliteConnection connection) => connection.Query("SELECT day FROM beginnings WHERE user = $1", static row => row.GetInt32(0), user.Id);
    }

    private Place[] Make(Category category, string country, int day, DateTimeOffset now)
    {
        // Among friends there are no strangers.
        List<Place> users = category == Category.Friends ? [] : database.Read(connection => connection.Query(
            "SELECT id, level, card FROM users WHERE level > 0 AND ($1 IS NULL OR country = $1) ORDER BY level DESC LIMIT $2",
            row => Place.Of(User.DigestOf(row.GetString(0)), row.GetInt32(1), row.GetString(2)),
            category == Category.Country ? country : null, places));
        // One place is left for who asks.
        int every = category switch { Category.Country => compatriot, Category.Friends => friend, _ => 1 };
        var invented = Enumerable.Range(1, places - 1).Where(i => i % every == 0).Select(i => Invent(string.Create(CultureInfo.InvariantCulture, $"{day} {i}"), day, now));
        return [.. users.Concat(invented).OrderByDescending(place => place.Level).Take(places)];
    }

    /// <summary>Some play all day and some now and then, each a little less as time goes by; and some have given up.</summary>
    private Place Invent(string seed, int day, DateTimeOffset now)
    {
        var player = new InventedPlayer(seed);
        var fate = player.Fate();
        double days = (now - DateTimeOffset.UnixEpoch).TotalDays - day + fate.NextDouble();
        double pace = slowest * Math.Pow(keenest / slowest, fate.NextDouble());
        if (fate.Next(3) == 0) days = Math.Min(days, 2 + 60 * fate.NextDouble());
        return Place.Of(player, Math.Min(highestLevel, 1 + (int)(pace * Math.Pow(days, 0.8))), now);
    }

    /// <summary>The boards of the same ten minutes.</summary>
    private sealed record Edition(long Number)
    {
        public ConcurrentDictionary<(Category Category, string Country, int Day), Place[]> Boards { get; } = [];
    }
}
