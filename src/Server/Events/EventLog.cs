/*
 * Stores a batch of events, one row for each, all with the same server time. The whole request is
 * read before the first insert, so a malformed entry or one for another project stops the batch
 * with nothing stored.
 */
using MessagePack;
using Microsoft.AspNetCore.Http;

namespace MatchGame.Server;

/// <summary>Keeps what the game reports of its players.</summary>
internal sealed class EventLog(Database database, Project project, TimeProvider time)
{
    public void Add(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        List<(string User, string Base, string Event)> events = [];
        for (int left = request.ReadArrayHeader(); left > 0; left--)
        {
            request.ReadArrayHeader();
            project.Read(ref request);
            events.Add((request.ReadText(), request.ReadText(), request.ReadText()));
        }
        request.ReadEnd();
        long now = time.GetUtcNow().ToUnixTimeMilliseconds();
        // Sum is what runs the inserts; an empty batch gives 0.
        database.Change(connection => events.Sum(sent => connection.Execute("INSERT INTO events VALUES ($1, $2, $3, $4)", now, sent.User, sent.Base, sent.Event)));
        reply.Code(ReplyCode.Done);
    }
}
