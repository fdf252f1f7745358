/*
 * Puts users into groups, stores what each shows the others, and tells how a group stands. Join
 * finds or makes a group in one change, Query and QueryByWindow only look one up, and Save
 * replaces a member's data and answers with a code alone. The others answer through Write, which
 * gives free seats to invented players. These are worked out anew from the group for each reply
 * and never stored. GroupKind decides by category about seats, joining and what is shown.
 */
using System.Globalization;
using MessagePack;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;

namespace MatchGame.Server;

/// <summary>Players who see each other's progress for a while. Free seats go to invented ones.</summary>
internal sealed class Groups(Database database, Project project, BackendServerOptions options)
{
    private const int longestData = 4096;
    /// <summary>
    /// Read takes them by position, so both change together. None may also be a column of members,
    /// which FindOwn joins without prefixes.
    /// </summary>
    private const string columns = "id, category, level, starts, ends, made";

    public void Join(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        ReadProject(ref request);
        string user = request.ReadText();
        var (starts, ends) = (ReadTime(ref request), ReadTime(ref request));
        string data = CheckData(request.ReadText());
        var (category, level) = (request.ReadInt32(), request.ReadInt32());
        request.ReadEnd();
        Write(ref reply, database.Change(connection =>
        {
            connection.GetUser(user);
            var group = FindOpen(connection, new("", category, level, starts, ends, options.Time.GetUtcNow()), user);
            connection.Execute(
                "INSERT INTO members (team, user, data) VALUES ($1, $2, $3) ON CONFLICT (team, user) DO UPDATE SET data = excluded.data", group.Id, user, data);
            return group;
        }));
    }

    /// <summary>Whoever knows a group's id may see it.</summary>
    public void Query(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        ReadProject(ref request);
        var (id, category) = (request.ReadText(), request.ReadInt32());
        request.ReadEnd();
        Write(ref reply, database.Read(connection => Find(connection, id, category)));
    }

    /// <summary>
    /// For a member who names the window instead of an id. Nothing is created: without such a group
    /// the request is refused.
    /// </summary>
    public void QueryByWindow(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        ReadProject(ref request);
        string user = request.ReadText();
        var (starts, ends) = (ReadTime(ref request), ReadTime(ref request));
        var (category, level) = (request.ReadInt32(), request.ReadInt32());
        request.ReadEnd();
        var group = database.Read(connection => FindOwn(connection, new("", category, level, starts, ends, default), user));
        Write(ref reply, group ?? throw new RefusalException(ReplyCode.WrongParameters));
    }

    public void Save(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        ReadProject(ref request);
        var (user, id, data, category) = (request.ReadText(), request.ReadText(), CheckData(request.ReadText()), request.ReadInt32());
        request.ReadEnd();
        // A wrong category makes the inner SELECT yield NULL, which equals no team. So an unknown
        // group, a wrong category and a user outside the group all change no row.
        bool member = database.Change(connection => connection.Execute(
            "UPDATE members SET data = $3 WHERE user = $1 AND team = (SELECT id FROM groups WHERE id = $2 AND category = $4)", user, id, data, category) > 0);
        reply.Code(member ? ReplyCode.Done : ReplyCode.WrongParameters);
    }

    private void Write(ref MessagePackWriter reply, Group group)
    {
        var kind = GroupKind.Of(group.Category);
        var members = database.Read(connection => connection.Query(
            "SELECT members.user, data, card FROM members JOIN users ON users.id = members.user WHERE team = $1 ORDER BY place",
            row => (Digest: User.DigestOf(row.GetString(0)), Data: kind.Show(row.GetString(1), row.GetString(2))), group.Id));

        var now = options.Time.GetUtcNow();
        // After the end the invented players stay as they were at that moment, however late
        // somebody looks.
        if (now > group.Ends) now = group.Ends;
        // The array is needed: RivalsOf makes new players each time it is run through, and the
        // pictures chosen next would be lost with the old ones.
        var rivals = RivalsOf(group, kind.Seats - members.Count, kind.Seats).ToArray();
        InventedPlayer.ChoosePictures(rivals);
        // In a race this goes back to when the first rival reached the target, so that the others
        // are shown as they stood then.
        now = kind.End(rivals, group, now);
        foreach (var rival in rivals)
        {
            if (kind.Show(rival, group, now) is { } shown) members.Add((rival.Digest, UserRecord.Write(shown)));
        }

        reply.Begin(4, ReplyCode.Done);
        reply.Write(group.Id);
        reply.WriteMapHeader(members.Count);
        foreach (var (digest, data) in members)
        {
            reply.Write(digest);
            reply.Write(data);
        }
        reply.Write(group.Level);
    }

    /// <summary>Counted from the last seat, so that only one of them leaves when a user joins. No two have the same first name.</summary>
    private static IEnumerable<InventedPlayer> RivalsOf(Group group, int count, int seats)
    {
        var names = new HashSet<string>();
        // With 5 seats and 2 members these are seats 4, 3 and 2; a third member leaves 4 and 3.
        // Going downwards, a seat's draws depend on higher seats alone, so those who stay remain
        // the same.
        for (int seat = seats - 1; seat >= seats - count; seat--)
        {
            InventedPlayer rival;
            int draw = 0;
            // A first name already taken means another draw with a new seed. This is sure to end
            // only while a kind has no more seats than InventedPlayer has names.
            do rival = new(string.Create(CultureInfo.InvariantCulture, $"{group.Id} {seat} {draw++}"));
            while (!names.Add(rival.FirstName));
            yield return rival;
        }
    }

    /// <summary>
    /// Prefers the user's own group unless the kind repeats, then the oldest open one with a free
    /// seat, then a new one. Has to run inside a change: otherwise two users could both take the
    /// last seat.
    /// </summary>
    private Group FindOpen(SqliteConnection connection, Group wanted, string user)
    {
        var kind = GroupKind.Of(wanted.Category);
        if (!kind.Repeats && FindOwn(connection, wanted, user) is { } own) return own;
        // A plain group is open for TimeSpan.MaxValue, and subtracting that would leave the range
        // of DateTimeOffset. Who joins a race at 12:00 may enter one made since 11:55.
        var earliest = kind.Open < wanted.Made - DateTimeOffset.UnixEpoch ? wanted.Made - kind.Open : DateTimeOffset.UnixEpoch;
        // Groups the user is in are left out for kinds that repeat: a second race begun within
        // five minutes must not be the first again.
        var open = connection.Query(
            $"""
            SELECT {columns} FROM groups
            WHERE category = $1 AND level = $2 AND starts = $3 AND ends = $4 AND made >= $5
                AND (SELECT count(*) FROM members WHERE team = id) < $6 AND NOT EXISTS (SELECT 1 FROM members WHERE team = id AND user = $7)
            ORDER BY made LIMIT 1
            """,
            Read, wanted.Category, wanted.Level, Number(wanted.Starts), Number(wanted.Ends), Number(earliest), kind.Seats, user);
        if (open is [var group]) return group;
        var made = wanted with { Id = options.NewGroup() };
        connection.Execute(
            "INSERT INTO groups VALUES ($1, $2, $3, $4, $5, $6)",
            made.Id, made.Category, made.Level, Number(made.Starts), Number(made.Ends), Number(made.Made));
        return made;
    }

    /// <summary>
    /// The newest counts, as a user can be in several groups of one window if the kind repeats.
    /// Null if there is none.
    /// </summary>
    private static Group? FindOwn(SqliteConnection connection, Group wanted, string user) => connection.Query(
        $"""
        SELECT {columns} FROM groups JOIN members ON team = id
        WHERE user = $1 AND category = $2 AND level = $3 AND starts = $4 AND ends = $5 ORDER BY made DESC LIMIT 1
        """,
        Read, user, wanted.Category, wanted.Level, Number(wanted.Starts), Number(wanted.Ends)).SingleOrDefault();

    private static Group Find(SqliteConnection connection, string id, int category) =>
        connection.Query($"SELECT {columns} FROM groups WHERE id = $1 AND category = $2", Read, id, category) is [var group]
            ? group
            : throw new RefusalException(ReplyCode.WrongParameters);

    private static Group Read(SqliteDataReader row) =>
        new(row.GetString(0), row.GetInt32(1), row.GetInt32(2), Time(row.GetInt64(3)), Time(row.GetInt64(4)), Time(row.GetInt64(5)));

    private void ReadProject(ref MessagePackReader request)
    {
        project.Read(ref request);
        request.ReadInt32(); // the platform
    }

    /// <summary>The other members read it, so it has to be what they expect: an object, and a small one.</summary>
    private static string CheckData(string data)
    {
        if (data.Length > longestData) throw new InvalidDataException("A member's data is too long.");
        return data is "" ? "{}" : UserRecord.Write(PublicCard.OfMember(UserRecord.ParseSave(data)));
    }

    private static DateTimeOffset ReadTime(ref MessagePackReader request)
    {
        // Checked first, since FromUnixTimeMilliseconds would throw another exception than the one
        // used here for bad data.
        long number = request.ReadInt64();
        return number >= DateTimeOffset.MinValue.ToUnixTimeMilliseconds() && number <= DateTimeOffset.MaxValue.ToUnixTimeMilliseconds()
            ? Time(number)
            : throw new InvalidDataException("There is no such time.");
    }

    private static DateTimeOffset Time(long number) => DateTimeOffset.FromUnixTimeMilliseconds(number);

    private static long Number(DateTimeOffset time) => time.ToUnixTimeMilliseconds();
}
