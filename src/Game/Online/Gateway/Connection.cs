using Engine;
using Nimbrel;
using UIFramework;

namespace MatchGame;

/// <summary>
/// Asks the server and brings its answers into a step of the game. The game's own server may still be starting, or be missing: then
/// there is no answer, and the next question looks for it again.
/// </summary>
internal sealed class Connection(SdkConfig config)
{
    private readonly Scene scene = Scene.Current;
    private readonly Func<Task<Uri?>> ownServer = Device.Current.Server;
    private readonly Lock connecting = new();
    private Task<bool>? connected;

    /// <param name="then">Gets null when no usable answer came.</param>
    public void Ask<T>(Func<Task<T?>> question, Action<T?> then) where T : class
    {
        _ = Run();

        async Task Run()
        {
            T? answer = null;
            try
            {
                if (await Connect().ConfigureAwait(false)) answer = await question().ConfigureAwait(false);
            }
            catch (Exception fault)
            {
                Log.Warning($"The server's answer got lost: {fault.Message}");
            }
            scene.Post(() => then(answer));
        }
    }

    private Task<bool> Connect()
    {
        lock (connecting) return connected is null or { IsCompletedSuccessfully: true, Result: false } or { IsFaulted: true } ? connected = Find() : connected;
    }

    private async Task<bool> Find()
    {
        if (string.IsNullOrEmpty(config.hostName))
        {
            if (await ownServer().ConfigureAwait(false) is not { } own) return false;
            (config.hostName, config.port) = (own.Host, own.Port);
            config.InitHttpsProtocol(own.Scheme == Uri.UriSchemeHttps);
        }
        NimbrelSdk.Init(config);
        return true;
    }
}
