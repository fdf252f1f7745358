using System.Globalization;
using System.Runtime.InteropServices;
using MatchGame.Server;
using Microsoft.Data.Sqlite;

// Serves until it is interrupted.
//   dotnet run --project src/Server [PORT [FILE]]
string folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "MatchGame");
string file = args.ElementAtOrDefault(1) ?? Path.Combine(folder, "server.db");
if (!ushort.TryParse(args.ElementAtOrDefault(0) ?? "8080", CultureInfo.InvariantCulture, out ushort port) || string.IsNullOrWhiteSpace(file))
{
    Console.Error.WriteLine("Usage: Server [PORT [FILE]]");
    return 1;
}

var interrupted = new TaskCompletionSource();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
try
{
    await using var server = await BackendServer.StartAsync(new(file) { Port = port });
    Console.WriteLine($"Serving {file} at {server.Address}");
    await interrupted.Task;
    return 0;
}
catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or SqliteException)
{
    Console.Error.WriteLine($"Cannot serve {file} at port {port}: {problem.Message}");
    return 1;
}

void Stop(PosixSignalContext signal)
{
    signal.Cancel = true;
    interrupted.TrySetResult();
}
