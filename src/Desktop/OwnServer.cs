using Engine;
using MatchGame.Server;
using Nimbrel;

/// <summary>The game's server in this very process. It starts beside the window; without it the game goes on, as without a network.</summary>
internal sealed class OwnServer : IDisposable
{
    /// <summary>Any would do: nothing leaves the process.</summary>
    private static readonly Uri address = new("http://localhost");

    private readonly Task<bool> started;

    public OwnServer(TimeProvider time) => started = Task.Run(() => Start(time));

    /// <summary>Null when it could not start.</summary>
    public async Task<Uri?> Address() => await started ? address : null;

    /// <summary>On another thread: this one's posted calls wait for a scene that steps no more.</summary>
    public void Dispose() => Task.Run(async () =>
    {
        if (await started) NimbrelSdk.Session.Handler!.Dispose();
    }).Wait();

    private static bool Start(TimeProvider time)
    {
        string file = Path.Combine(UserFolders.Data, "server.db");
        try
        {
            NimbrelSdk.Session.Handler = new DirectCalls(new(file) { Time = time, HighestLevel = AssetFolder.Standard.Keys("eliminate/level/main").Count(), Log = Log.Warning });
            return true;
        }
        catch (Exception fault)
        {
            Log.Error($"Cannot serve {file}: {fault.Message}");
            return false;
        }
    }
}
