/*
 * Answers the requests by which a user is registered, logs in, saves, is bound to a uid and is
 * deleted. Each public method reads its request to the end, in the fixed order of its values,
 * before it turns to the database. Replies that carry a record come from HandOver, which also
 * writes a KnownCopy. If a later save brings such a copy, it is compared with the stored user, and
 * the save is refused when the copy doesn't cover it.
 */
using System.Text.Json.Nodes;
using MessagePack;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;

namespace MatchGame.Server;

/// <summary>Who plays, and what they have saved.</summary>
internal sealed class Accounts(Database database, Project project, TimeProvider time)
{
    public void Register(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        var newcomer = ReadNewcomer(ref request);
        ReadOrigin(newcomer, ref request);
        request.ReadEnd();
        HandOver(http, ref reply, ReplyCode.Done, database.Change(connection => Add(connection, newcomer)));
    }

    /// <summary>Whoever comes with an id that nobody has yet becomes a new user.</summary>
    public void LogInByUid(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        var newcomer = ReadNewcomer(ref request);
        string uid = request.ReadText();
        ReadOrigin(newcomer, ref request);
        string category = request.ReadText();
        request.ReadEnd();
        if (uid is "" || category is "") throw new RefusalException(ReplyCode.WrongParameters);
        // Looks without the lock first, so that a known user's login waits for no writer. A new
        // user and the uid are added in one change: neither can stay without the other.
        HandOver(http, ref reply, ReplyCode.Done, database.Read(connection => connection.FindUserByUid(category, uid)) ?? database.Change(connection =>
        {
            // Another request may have added the uid between the read and this change. Without a
            // second look the insert would break the key of uids.
            if (connection.FindUserByUid(category, uid) is { } sameMoment) return sameMoment;
            var user = Add(connection, newcomer);
            Bind(connection, category, uid, user);
            return user;
        }));
    }

    /// <summary>
    /// A user whom this server doesn't know comes from the time before its file was lost, and is taken in again: the game never registers
    /// twice.
    /// </summary>
    public void LogIn(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        project.Read(ref request);
        string id = request.ReadText();
        JsonObject newcomer = new() { ["country"] = "", ["version"] = request.ReadText(), ["platform"] = request.ReadInt32(), ["userCategory"] = "" };
        request.ReadEnd();
        HandOver(http, ref reply, ReplyCode.Done, database.Read(connection => connection.FindUser(id)) ?? database.Change(connection =>
        {
            if (connection.FindUser(id) is { } sameMoment) return sameMoment;
            // Nobody who was deleted is taken in again: their device may still know the id, and
            // logging in with it would bring them back.
            if (!User.IsId(id) || connection.Query("SELECT 1 FROM deleted WHERE id = $1", static _ => true, id) is not []) throw new RefusalException(ReplyCode.UnknownUser);
            return Add(connection, newcomer, id);
        }));
    }

    public void Query(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        string id = ReadUser(ref request);
        HandOver(http, ref reply, ReplyCode.Done, database.Read(connection => connection.GetUser(id)));
    }

    /// <summary>Takes over what the save names and keeps the rest.</summary>
    public void Save(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply) =>
        Save(http, ref request, ref reply, static user => UserRecord.ParseRecord(user.Record));

    /// <summary>Keeps nothing but the save.</summary>
    public void Override(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply) => Save(http, ref request, ref reply, static _ => []);

    /// <summary>
    /// A free uid gets bound. One that belongs to another user changes nothing, and that user is
    /// handed over as Taken.
    /// </summary>
    public void Bind(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        project.Read(ref request);
        var (id, category, uid) = (request.ReadText(), request.ReadText(), request.ReadText());
        request.ReadText(); // the game's version
        request.ReadInt32(); // the platform
        request.ReadInt32(); // the channel
        request.ReadEnd();
        if (id is "" || category is "" || uid is "") throw new RefusalException(ReplyCode.WrongParameters);
        var owner = database.Change(connection =>
        {
            var user = connection.GetUser(id);
            if (connection.FindUserByUid(category, uid) is { } other && other.Id != id) return other;
            // The table keeps a uid from having two users, but that a user has only one uid per
            // category is kept here. Binding the same uid again is therefore refused too.
            bool bound = connection.Query("SELECT 1 FROM uids WHERE user = $1 AND category = $2", _ => true, id, category) is not [];
            if (bound) throw new RefusalException(ReplyCode.AlreadyBound);
            Bind(connection, category, uid, user);
            return user;
        });
        if (owner.Id == id) reply.Code(ReplyCode.Done);
        else HandOver(http, ref reply, ReplyCode.Taken, owner);
    }

    public void Delete(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply)
    {
        string id = ReadUser(ref request);
        database.Change(connection =>
        {
            connection.GetUser(id);
            // LogIn looks here before it takes in an unknown id. The uids become free, so logging
            // in with one later makes a new user with another id. The sum only gives Change
            // something to return.
            return connection.Execute("INSERT INTO deleted VALUES ($1)", id)
                + connection.Execute("DELETE FROM users WHERE id = $1", id)
                + connection.Execute("DELETE FROM uids WHERE user = $1", id)
                + connection.Execute("DELETE FROM beginnings WHERE user = $1", id)
                + connection.Execute("DELETE FROM members WHERE user = $1", id)
                + connection.Execute("DELETE FROM archives WHERE user = $1", id)
                + connection.Execute("DELETE FROM events WHERE user = $1", id);
        });
        reply.Code(ReplyCode.Done);
    }

    /// <summary>
    /// What kept returns is the base, the stored record or an empty one, and the save is merged
    /// over it.
    /// </summary>
    private void Save(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply, Func<User, JsonObject> kept)
    {
        project.Read(ref request);
        var (id, save) = (request.ReadText(), UserRecord.ParseSave(request.ReadText()));
        request.ReadInt32(); // the platform
        request.ReadEnd();
        var copy = KnownCopy.Read(http, id);
        string device = copy?.Device ?? KnownCopy.NewDevice();
        var (user, saved) = database.Change(connection =>
        {
            var user = connection.GetUser(id);
            // Compared within the change, so that no other save can come between this and the
            // writing. On a refusal the stored user stays as it is, and the device gets that
            // record with Taken. Without a copy nothing is compared.
            if (copy is { } known && !known.Covers(user)) return (user, false);
            var record = kept(user);
            UserRecord.Merge(record, save);
            return (connection.SaveRecord(user, record, device), true);
        });
        if (!saved)
        {
            HandOver(http, ref reply, ReplyCode.Taken, user);
            return;
        }
        // Made from the user as just saved, not as found, since the next save is compared with
        // this copy.
        KnownCopy.Write(http, user, device);
        reply.Code(ReplyCode.Done);
    }

    private static void HandOver(HttpContext http, ref MessagePackWriter reply, int code, User user)
    {
        // Looks for the copy of the user handed over, who in Bind is another than the one who
        // asked.
        KnownCopy.Write(http, user, KnownCopy.Read(http, user.Id)?.Device ?? KnownCopy.NewDevice());
        reply.Begin(2, code);
        reply.WriteArrayHeader(2);
        reply.Write(user.Id);
        reply.Write(user.Record);
    }

    /// <summary>
    /// Completes the newcomer in place, who must have a country, if only an empty one. LogIn alone
    /// gives an id, so that the user returns under the old one.
    /// </summary>
    private User Add(SqliteConnection connection, JsonObject newcomer, string? id = null)
    {
        newcomer["registerTime"] = time.GetUtcNow().ToUnixTimeMilliseconds();
        newcomer["userData"] = new JsonObject();
        return connection.AddUser((string)newcomer["country"]!, newcomer, id);
    }

    /// <summary>
    /// Throws if the pair is taken, which undoes the whole change, so callers look for the uid
    /// first.
    /// </summary>
    private static void Bind(SqliteConnection connection, string category, string uid, User user) =>
        connection.Execute("INSERT INTO uids VALUES ($1, $2, $3)", category, uid, user.Id);

    private JsonObject ReadNewcomer(ref MessagePackReader request)
    {
        project.Read(ref request);
        // The initializers run in the order written and each reads the next value: reordering them
        // would mix up the fields.
        return new()
        {
            ["country"] = request.ReadText(), ["platform"] = request.ReadInt32(), ["channel"] = request.ReadInt32(), ["version"] = request.ReadText(),
        };
    }

    /// <summary>
    /// Apart from ReadNewcomer because a login by uid has the uid between the two. The names stand
    /// in the order of the request.
    /// </summary>
    private static void ReadOrigin(JsonObject newcomer, ref MessagePackReader request)
    {
        foreach (string name in new[] { "userCategory", "origin", "campaign" }) newcomer[name] = request.ReadText();
    }

    private string ReadUser(ref MessagePackReader request)
    {
        project.Read(ref request);
        string id = request.ReadText();
        request.ReadInt32(); // the platform
        request.ReadEnd();
        return id;
    }
}
