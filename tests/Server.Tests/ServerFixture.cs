/*
 * Gives each test a server over a database in its own temporary folder and connects the static
 * client library to it. xUnit calls InitializeAsync before the test and DisposeAsync after it.
 * Tests steer the server's time through Clock and can stop and start it over the same file with
 * Restart.
 */
using System.Text.Json.Nodes;
using MatchGame.Server;
using Nimbrel;

namespace ServerTests;

/// <summary>A server with a new file, and the client connected to it.</summary>
public abstract class ServerFixture : IAsyncLifetime
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Keeps counting across restarts, so a new group never gets a name that is already in the
    /// file.
    /// </summary>
    private int groups;

    private protected Clock Clock { get; } = new();

    private protected BackendServer Server { get; private set; } = null!;

    /// <summary>What the server reported as its own failures.</summary>
    private protected List<string> Failures { get; } = [];

    private protected string DataFile => Path.Combine(folder, "data", "server.db");

    public async Task InitializeAsync()
    {
        Server = await BackendServer.StartAsync(new(DataFile) { Time = Clock, Log = Failures.Add, NewGroup = () => $"group{++groups}" }); // the same rivals in each run
        NimbrelSdk.Init(Configuration(Server.Address));
    }

    public async Task DisposeAsync()
    {
        // The server must release the file before the folder goes. The failures are checked last,
        // so the folder is deleted even if that check fails.
        await Server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
        Assert.Empty(Failures);
    }

    private protected async Task Restart()
    {
        await Server.DisposeAsync();
        // Starts over the same file, clock and list of failures, and connects the client to the
        // new address.
        await InitializeAsync();
    }

    private protected static SdkConfig Configuration(Uri server) => new()
    {
        hostName = server.Host, port = server.Port, projectId = "matchgame", version = "1.0", platformId = 2, channelId = 1, userCategory = "A", country = "de",
    };

    private protected static async Task<string> Register() => (await NimbrelSdk.UserUidRegister())!.serverUserInfo!.userId!;

    private protected static async Task<JsonNode> Record(string user) => JsonNode.Parse((await NimbrelSdk.QueryUserData(user))!.serverUserInfo!.data!)!;
}
