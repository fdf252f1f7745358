/*
 * Builds the objects that do the work, all on one database and one Project, and maps each path to
 * the method that answers it. CallHandler looks in Packed first, then in Plain, and asks Changing
 * whether a packed call has to wait for its turn. A new packed operation that always writes
 * therefore needs an entry in both Packed and Changing.
 */
using Microsoft.AspNetCore.Http;

namespace MatchGame.Server;

/// <summary>
/// Everything that can be asked. The client could ask for more (mail, teams, senior groups, payments), but the game does not.
/// </summary>
internal sealed class Operations
{
    private const string root = "/nimbrelServer/";

    public Operations(Database database, BackendServerOptions options)
    {
        var project = new Project(options.ProjectId);
        var accounts = new Accounts(database, project, options.Time);
        // One Leaderboards serves both the launch and queryTopInfo, so they share the boards it
        // keeps.
        var launch = new Launch(database, project, new Leaderboards(database, options.Time), options);
        var groups = new Groups(database, project, options);
        var archives = new Archives(database, project);

        // PathString compares without regard to case, so a path is found in any spelling of its
        // letters.
        Packed = new()
        {
            [root + "v1/userRegister"] = accounts.Register,
            [root + "v1/userUidLogin"] = accounts.LogInByUid,
            [root + "v2/userLogin"] = accounts.LogIn,
            [root + "v2/userSaveData"] = accounts.Save,
            [root + "v1/userOverrideData"] = accounts.Override,
            [root + "v1/userBind"] = accounts.Bind,
            [root + "v2/deleteUser"] = accounts.Delete,
            [root + "v2/queryUserData"] = accounts.Query,
            [root + "v5/launch"] = launch.Start,
            [root + "v4/queryTopInfo"] = launch.QueryBoards,
            [root + "v1/queryServerTime"] = launch.QueryTime,
            [root + "v3/joinGroup"] = groups.Join,
            [root + "v3/queryGroup"] = groups.Query,
            [root + "v3/queryGroupByCode"] = groups.QueryByWindow,
            [root + "v2/saveDataToGroup"] = groups.Save,
            [root + "v1/dataEvent"] = new EventLog(database, project, options.Time).Add,
        };
        // CallHandler doesn't look these up in Changing, so uploadArchive has no entry there.
        Plain = new()
        {
            [root + "v1/uploadArchive"] = archives.Upload,
            [root + "v1/downloadArchive"] = archives.Download,
        };
    }

    /// <summary>Those that always write.</summary>
    public HashSet<PathString> Changing { get; } =
    [
        root + "v1/userRegister", root + "v2/userSaveData", root + "v1/userOverrideData", root + "v1/userBind", root + "v2/deleteUser", root + "v3/joinGroup",
        root + "v2/saveDataToGroup", root + "v1/dataEvent",
    ];

    /// <summary>Calls whose bodies are packed and scrambled, by path.</summary>
    public Dictionary<PathString, Operation> Packed { get; }

    /// <summary>
    /// Calls that read and write their bodies themselves, as a form, JSON or raw bytes, with no
    /// packing or scrambling.
    /// </summary>
    public Dictionary<PathString, RequestDelegate> Plain { get; }
}
