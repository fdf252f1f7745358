/*
 * Checks the calls that must never reach the server: arguments the client refuses with a log line,
 * missing texts that make it throw, and calls made before Init. The first two use a Peer whose
 * list of requests must stay empty. The last needs a client without any state, so it loads the
 * library a second time and works on that copy by reflection.
 */
using System.Reflection;
using System.Runtime.Loader;
using Nimbrel;
using static Nimbrel.NimbrelSdk;

namespace BackendClientTests;

public sealed class RefusalTests
{
    /// <summary>
    /// The order of rows matters, since the log is compared as one sequence. Where several
    /// arguments are bad, the line shows which check comes first: SeniorGroupJoin(0, "", "") is
    /// refused for its category, and only with category 1 for its userId.
    /// </summary>
    private static readonly (Func<Task> Call, string Line)[] refused =
    [
        (() => UserLogin(""), "### UserLogin userId could not to be null or empty string"),
        (() => UserUidLogin(null, "facebook"), "### UserUidLogin device could not to be null or empty string"),
        (() => UserSaveData("U", ""), "### UserSaveData userId, userData could not to be null or empty string"),
        (() => UserUidBind("U", "facebook", ""), "### UserBind userId ,uidCategory or uid could not to be null or empty string"),
        (() => Launch("", null), "### launch userId could not to be null or empty string"),
        (() => Launch("U", null), "### launchParams could not to be null"),
        (() => QueryTopInfo(null, []), "### query top info userId could not to be null or empty string"),
        (() => GroupJoin(null), "### JoinGroupParams could not to be null"),
        (() => GroupSaveData("", "", "", 2), "### GroupSaveData userId could not to be null or empty string"),
        (() => SeniorGroupJoin(0, "", ""), "### SeniorGroupJoin category can not be less than 0"),
        (() => SeniorGroupJoin(1, "", ""), "### SeniorGroupJoin userId could not to be null or empty string"),
        (() => EmailMultiComplete("U", [], "d"), "### complete user emailIdList could not to be null or empty"),
        (() => TeamGivingLife("U", ""), "### TeamGivingLife teamMsgId could not to be null or empty string"),
        (() => TeamCreate("", null), "### TeamCreate userId could not to be null or empty string"),
        (() => TeamEdit("U", null), "### TeamEdit editTeamParams could not to be null"),
        (() => TeamAddAdmin("U", ""), "### TeamAddAdmin selectedMd5UserId could not to be null or empty string"),
    ];

    [Fact]
    public void Refused_arguments_are_logged_and_not_sent()
    {
        using var peer = new Peer();
        using var log = new LogLines();
        // The task must be complete on return and without an exception, so a refusal neither waits
        // nor throws.
        foreach (var (call, _) in refused) Assert.True(call().IsCompletedSuccessfully);
        Assert.Equal(refused.Select(row => row.Line), log.All);
        Assert.Empty(peer.Requests);
    }

    [Fact]
    public async Task A_missing_text_fails_the_call_before_anything_is_sent()
    {
        using var peer = new Peer();
        await Assert.ThrowsAnyAsync<Exception>(() => UserUidLogin("x", null));
        await Assert.ThrowsAnyAsync<Exception>(() => EmailMultiComplete("U", ["m", null!], "d"));
        // The client was given this same object by Init, so the change reaches it without another
        // Init.
        peer.Configuration.country = null;
        await Assert.ThrowsAnyAsync<Exception>(UserUidRegister);
        Assert.Empty(peer.Requests);
    }

    /// <summary>In a copy of the library that nobody has started.</summary>
    [Fact]
    public async Task Nothing_is_sent_before_the_client_is_started()
    {
        // A separate load context gives the copy its own static fields, untouched by any Init in
        // other tests. Its types differ from those known here at compile time, hence the
        // reflection.
        var copy = new AssemblyLoadContext(null).LoadFromAssemblyPath(typeof(NimbrelSdk).Assembly.Location).GetType(typeof(NimbrelSdk).FullName!)!;
        List<string> lines = [];
        var receiver = copy.GetEvent("OnLogEvent")!;
        // Binds the event straight to lines.Add, so each logged text lands in the list.
        receiver.AddEventHandler(null, Delegate.CreateDelegate(receiver.EventHandlerType!, lines, typeof(List<string>).GetMethod("Add")!));

        foreach (var (name, arguments) in new (string, object[])[] { ("UserLogin", ["U"]), ("UploadArchive", ["U", "/none", "/none", ""]), ("AddDataEvent", ["U", "e", true]) })
            if (copy.InvokeMember(name, BindingFlags.InvokeMethod, null, null, arguments) is Task call)
            {
                await call;
                // The result type belongs to the copy, so dynamic reads it. A call that returns no
                // task is judged by its log line alone.
                Assert.Null(((dynamic)call).Result);
            }
        // The brackets pass one argument that is null, not a missing argument list.
        copy.InvokeMember("Init", BindingFlags.InvokeMethod, null, null, [null]);

        const string notStarted = "### SDK is not init.Please call NimbrelSdk.init() when launch application";
        Assert.Equal([notStarted, notStarted, notStarted, "### SDK config is null.Please set the config first."], lines);
    }
}
