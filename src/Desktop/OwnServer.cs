using Engine;
using MatchGame.Server;

/// <summary>The game's server in this very process. It starts beside the window; without it the game goes on, as without a network.</summary>
internal sealed class OwnServer(TimeProvider time) : IDisposable
{
    private readonly Task<BackendServer?> server = Start(time);

    /// <summary>Null when it could not start.</summary>
    public async Task<Uri?> Address() => (await server)?.Address;

    /// <summary>On another thread: this one's posted calls wait for a scene that steps no more.</summary>
    public void Dispose() => Task.Run(async () =>
    {
        if (await server is { } running) await running.DisposeAsync();
    }).Wait();

    private static async Task<BackendServer?> Start(TimeProvider time)
    {
        string file = Path.Combine(UserFolders.Data, "server.db");
        try
        {
            return await BackendServer.StartAsync(new(file) { Time = time, HighestLevel = AssetFolder.Standard.Keys("eliminate/level/main").Count(), Log = Log.Warning });
        }
        catch (Exception fault)
        {
            Log.Error($"Cannot serve {file}: {fault.Message}");
            return null;
        }
    }
}
