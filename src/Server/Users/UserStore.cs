/*
 * Maps rows of the users table to immutable User values and back, through extension methods on an
 * open SqliteConnection. The lookups share one column list and one row reader. SaveRecord derives
 * card and level from the record, so these columns follow it with each save.
 */
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;

namespace MatchGame.Server;

/// <summary>The users in the database.</summary>
internal static class UserStore
{
    /// <summary>
    /// Read takes these by position, so a change of order here must be made there too. Only id
    /// carries its table's name, for the join with uids.
    /// </summary>
    private const string columns = "users.id, country, record, card, level, revision, device";

    public static User? FindUser(this SqliteConnection connection, string id) =>
        connection.Query($"SELECT {columns} FROM users WHERE id = $1", Read, id).SingleOrDefault();

    /// <summary>Refuses the call when there is no such user.</summary>
    public static User GetUser(this SqliteConnection connection, string id) => connection.FindUser(id) ?? throw new RefusalException(ReplyCode.UnknownUser);

    public static User? FindUserByUid(this SqliteConnection connection, string category, string uid) =>
        connection.Query($"SELECT {columns} FROM uids JOIN users ON users.id = uids.user WHERE category = $1 AND uid = $2", Read, category, uid).SingleOrDefault();

    public static User AddUser(this SqliteConnection connection, string country, JsonObject record, string? id = null)
    {
        // Card and level start out blank whatever the record holds. The null device lets
        // KnownCopy.Covers accept the first save from anywhere.
        var user = new User(id ?? User.NewId(), country, UserRecord.Write(record), "{}", 0, 0, null);
        connection.Execute(
            "INSERT INTO users VALUES ($1, $2, $3, $4, $5, $6, $7)", user.Id, user.Country, user.Record, user.Card, user.Level, user.Revision, user.Device);
        return user;
    }

    public static User SaveRecord(this SqliteConnection connection, User user, JsonObject record, string device)
    {
        string text = UserRecord.Write(record);
        // Counts characters, not bytes, and throws before anything is written.
        if (text.Length > UserRecord.Longest) throw new BadHttpRequestException("The record is too long.", StatusCodes.Status413PayloadTooLarge);
        // The user passed in keeps its old revision, so callers must go on with the returned one.
        var saved = user with
        {
            Record = text,
            Card = UserRecord.Write(UserRecord.CardOf(record)),
            Level = UserRecord.LevelOf(record),
            Revision = user.Revision + 1,
            Device = device,
        };
        connection.Execute(
            "UPDATE users SET record = $2, card = $3, level = $4, revision = $5, device = $6 WHERE id = $1",
            saved.Id, saved.Record, saved.Card, saved.Level, saved.Revision, saved.Device);
        return saved;
    }

    private static User Read(SqliteDataReader row) => new(
        row.GetString(0), row.GetString(1), row.GetString(2), row.GetString(3), row.GetInt32(4), row.GetInt64(5), row.IsDBNull(6) ? null : row.GetString(6));
}
