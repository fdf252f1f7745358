/*
 * Answers the game's first call with the sections that it asks for, and later calls for the boards
 * or the time alone. Each operation reads its request in a fixed order up to ReadEnd and only then
 * writes, since the values have no names and are known by their places. Leaderboards writes the
 * boards into the same reply; the other sections are written here.
 */
using System.Text.Json.Nodes;
using MessagePack;
using Microsoft.AspNetCore.Http;

namespace MatchGame.Server;

/// <summary>What the game asks for at its start, and what it can ask for again later.</summary>
internal sealed class Launch(Database database, Project project, Leaderboards boards, BackendServerOptions options)
{
    /// <summary>
    /// The client sends these numbers and gets them back as the keys of the reply, so they have to
    /// stay as they are.
    /// </summary>
    private enum Section { Time = 1, Boards = 2, Mail = 3, Strategies = 4, Record = 5, Team = 6, Configuration = 7, SeniorGroups = 8 }

    /// <summary>
    /// Milliseconds since 1970, in UTC.
    /// </summary>
    private long Now => options.Time.GetUtcNow().ToUnixTimeMilliseconds();

    public void Start(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        project.Read(ref request);
        string id = request.ReadText();
        request.ReadText(); // the language
        request.ReadInt32(); // the platform
        request.ReadInt32(); // the channel
        var wanted = request.ReadInts();
        List<int> categories = [];
        // The categories and digests are in the request only when some section is wanted. Reading
        // them after an empty list would run past its end.
        if (wanted is not [])
        {
            categories = request.ReadInts();
            SkipDigests(ref request);
        }
        request.ReadEnd();
        var user = database.Read(connection => connection.GetUser(id));

        // The time always comes: the game sets its clock by it.
        var sections = wanted.Select(key => (Section)key).Where(Enum.IsDefined).Append(Section.Time).Distinct().ToArray();
        reply.Begin(2, ReplyCode.Done);
        // The count has to match the entries written below, so unknown and repeated keys are
        // dropped before. A request for 2, 2 and 99 gives a map of two: the boards and the time.
        reply.WriteMapHeader(sections.Length);
        foreach (var section in sections)
        {
            reply.Write((int)section);
            switch (section)
            {
                case Section.Time:
                    reply.Write(Now);
                    break;
                case Section.Boards: // two values behind one key
                    boards.Write(ref reply, user, categories);
                    break;
                case Section.Strategies:
                    WriteStrategies(ref reply);
                    break;
                case Section.Record:
                    reply.WriteArrayHeader(2);
                    reply.Write(user.Id);
                    reply.Write(user.Record);
                    break;
                case Section.Team:
                    reply.WriteArrayHeader(1);
                    reply.WriteNil();
                    break;
                // Mail, configuration and senior groups end here with an empty array, so that each
                // key still has a value.
                default: // nothing there
                    reply.WriteArrayHeader(0);
                    break;
            }
        }
    }

    public void QueryBoards(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        project.Read(ref request);
        string id = request.ReadText();
        request.ReadInt32(); // the platform
        var categories = request.ReadInts();
        request.ReadEnd();
        var user = database.Read(connection => connection.GetUser(id));
        // Four values: the code, the two that boards.Write adds (the seconds until new boards, and
        // the boards), and the time.
        reply.Begin(4, ReplyCode.Done);
        boards.Write(ref reply, user, categories);
        reply.Write(Now);
    }

    public void QueryTime(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        project.Read(ref request);
        request.ReadEnd();
        reply.Begin(2, ReplyCode.Done);
        reply.Write(Now);
    }

    /// <summary>One strategy: it offers the season pass, as long as the season lasts.</summary>
    private void WriteStrategies(ref MessagePackWriter reply)
    {
        // Read once, so that the season and the time left in it are reckoned from the same moment.
        var now = options.Time.GetUtcNow();
        var season = Season.At(now);
        reply.WriteArrayHeader(1);
        // The milliseconds left, the season's start, and a list with one JSON text that carries
        // the level from the options.
        reply.WriteArrayHeader(3);
        reply.Write((long)(season.End - now).TotalMilliseconds);
        reply.Write(season.Start.ToUnixTimeMilliseconds());
        reply.WriteArrayHeader(1);
        reply.Write(UserRecord.Write(new JsonObject { ["_id"] = "PassCheck", ["content"] = new JsonObject { ["level"] = options.SeasonPassLevel } }));
    }

    // Of texts that the server doesn't have.
    private static void SkipDigests(ref MessagePackReader request)
    {
        // Skip passes over a whole value of any type. The digests are not used, but they have to
        // be read past, or ReadEnd would reject the request.
        for (int left = request.ReadArrayHeader(); left > 0; left--) request.Skip();
    }
}
