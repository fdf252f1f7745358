using System.IO.Pipes;
using Engine;
using Engine.Desktop;
using MatchGame;

/// <summary>
/// One window for each player's data: two would save over each other. Whoever starts the game once more gets the window that is open. The
/// lock ends with the process, however that ends.
/// </summary>
internal sealed class OnlyGame : IDisposable
{
    private const int Patience = 1000;

    /// <summary>What Windows, Linux and macOS say of a file that another process holds.</summary>
    private static readonly int[] inUse = [32, 11, 35];

    private static readonly string door = "MatchGame-" + Utility.GetCRC32Hash(UserFolders.Data);

    private readonly FileStream? held = Hold();
    private readonly CancellationTokenSource closed = new();

    /// <param name="show">Somebody started the game again. Called on any thread.</param>
    public void ListenForOthers(Action show) => _ = Task.Run(async () =>
    {
        try
        {
            while (held is not null)
            {
                await using var visitor = new NamedPipeServerStream(door, PipeDirection.In, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await visitor.WaitForConnectionAsync(closed.Token);
                show();
            }
        }
        catch (Exception end) when (end is OperationCanceledException or IOException or UnauthorizedAccessException)
        {
            if (!closed.IsCancellationRequested) Log.Warning($"A second start of the game will not find this one: {end.Message}");
        }
    });

    public void Dispose()
    {
        closed.Cancel();
        held?.Dispose();
    }

    /// <summary>Null where nothing can be written: then nothing is saved over either.</summary>
    private static FileStream? Hold()
    {
        try
        {
            Directory.CreateDirectory(UserFolders.Data);
            return new FileStream(Path.Combine(UserFolders.Data, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException fault) when (inUse.Contains(fault.HResult & 0xFFFF))
        {
            throw Knock() ? new HostException("The game is open already: here is its window.") { IsSeen = true } : new HostException("The game is open already, but doesn't answer.");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private static bool Knock()
    {
        try
        {
            using var visit = new NamedPipeClientStream(".", door, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            GameWindow.LetOthersComeToFront();
            visit.Connect(Patience);
            return true;
        }
        catch (Exception fault) when (fault is TimeoutException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
