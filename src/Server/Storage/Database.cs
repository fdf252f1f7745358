using Microsoft.Data.Sqlite;

namespace MatchGame.Server;

/// <summary>
/// One file. What a change has written when it returns is on the disk, and stays there whatever happens to the program. Any
/// thread may call.
/// </summary>
internal sealed class Database : IDisposable
{
    private const string schema = """
        CREATE TABLE IF NOT EXISTS users (
            id TEXT PRIMARY KEY, country TEXT NOT NULL, record TEXT NOT NULL, card TEXT NOT NULL, level INTEGER NOT NULL,
            revision INTEGER NOT NULL, device TEXT) WITHOUT ROWID;
        CREATE INDEX IF NOT EXISTS users_by_level ON users (level);
        CREATE TABLE IF NOT EXISTS beginnings (user TEXT PRIMARY KEY, day INTEGER NOT NULL) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS deleted (id TEXT PRIMARY KEY) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS uids (category TEXT, uid TEXT, user TEXT NOT NULL, PRIMARY KEY (category, uid)) WITHOUT ROWID;
        CREATE INDEX IF NOT EXISTS uids_by_user ON uids (user);
        CREATE TABLE IF NOT EXISTS groups (
            id TEXT PRIMARY KEY, category INTEGER NOT NULL, level INTEGER NOT NULL, starts INTEGER NOT NULL, ends INTEGER NOT NULL,
            made INTEGER NOT NULL) WITHOUT ROWID;
        CREATE INDEX IF NOT EXISTS groups_by_window ON groups (category, level, starts, ends, made);
        CREATE TABLE IF NOT EXISTS members (place INTEGER PRIMARY KEY, team TEXT NOT NULL, user TEXT NOT NULL, data TEXT NOT NULL, UNIQUE (team, user));
        CREATE INDEX IF NOT EXISTS members_by_user ON members (user);
        CREATE TABLE IF NOT EXISTS archives (user TEXT PRIMARY KEY, code TEXT NOT NULL, archive BLOB NOT NULL);
        CREATE TABLE IF NOT EXISTS events (received INTEGER NOT NULL, user TEXT NOT NULL, base TEXT NOT NULL, event TEXT NOT NULL);
        """;

    /// <summary>So many are kept of each user. Nobody joins more than a few groups a day, and all of them end within a week.</summary>
    private const int memberships = 100;

    // SQLite's own numbers
    private const int corrupt = 11, noDatabase = 26;

    private readonly string source;
    private readonly SqliteConnection writer;
    private readonly Lock writing = new();

    /// <param name="log">Hears of a damaged file. It is set aside, and a new one begins: the game's devices bring back their users.</param>
    public Database(string file, TimeProvider time, Action<string>? log = null)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        source = new SqliteConnectionStringBuilder { DataSource = file }.ToString();
        if (File.Exists(file) && FindDamage() is { } damage)
        {
            log?.Invoke($"{file} is damaged and was set aside: {damage}");
            SetAside(file);
        }
        writer = Open();
        writer.Execute("PRAGMA journal_mode = WAL");
        writer.Execute("PRAGMA synchronous = FULL");
        writer.Execute(schema);
        DropOld(time.GetUtcNow().AddDays(-60).ToUnixTimeMilliseconds());
    }

    /// <summary>Sees the state after the last whole change.</summary>
    public T Read<T>(Func<SqliteConnection, T> read)
    {
        using var connection = Open();
        return read(connection);
    }

    /// <summary>Changes all or, if it throws, nothing.</summary>
    public T Change<T>(Func<SqliteConnection, T> change)
    {
        lock (writing)
        {
            using var transaction = writer.BeginTransaction();
            var result = change(writer);
            transaction.Commit();
            return result;
        }
    }

    public void Dispose()
    {
        writer.Dispose();
        SqliteConnection.ClearPool(writer);
    }

    /// <summary>Looks at every page: one that is broken may lie in the way of every call.</summary>
    private string? FindDamage()
    {
        var connection = new SqliteConnection(source);
        try
        {
            connection.Open();
            string found = connection.Query("PRAGMA quick_check(1)", static row => row.GetString(0))[0];
            return found == "ok" ? null : found;
        }
        catch (SqliteException fault) when (fault.SqliteErrorCode is corrupt or noDatabase)
        {
            return fault.Message;
        }
        finally
        {
            connection.Dispose();
            SqliteConnection.ClearPool(connection);
        }
    }

    private static void SetAside(string file)
    {
        foreach (string part in new[] { "", "-wal", "-shm" })
            if (File.Exists(file + part)) File.Move(file + part, file + ".damaged" + part, overwrite: true);
    }

    private SqliteConnection Open()
    {
        var connection = new SqliteConnection(source);
        connection.Open();
        return connection;
    }

    private void DropOld(long before) => Change(connection =>
        connection.Execute("DELETE FROM events WHERE received < $1", before)
        // By their number, not by their age: after one start with the clock ahead all races that still run would be gone.
        + connection.Execute("""
            DELETE FROM members WHERE place IN
                (SELECT place FROM (SELECT place, row_number() OVER (PARTITION BY user ORDER BY place DESC) AS newer FROM members) WHERE newer > $1)
            """, memberships)
        + connection.Execute("DELETE FROM groups WHERE id NOT IN (SELECT team FROM members)"));
}
