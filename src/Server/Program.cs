/*
 * Serves one database file at one port until SIGINT or SIGTERM arrives. Stop only completes a
 * task; the main flow waits for that task and then disposes the server on its way out. Bad
 * arguments or a failed start end the program with 1, an interruption with 0.
 */
using System.Globalization;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using MatchGame.Server;
using Microsoft.Data.Sqlite;

// Serves until it is interrupted.
//   dotnet run --project src/Server [PORT [FILE]]
string folder = Environment.GetEnvironmentVariable("MATCHGAME_HOME") is { Length: > 0 } home
    ? Path.Combine(Path.GetFullPath(home), "data")
    : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "MatchGame");
string file = args.ElementAtOrDefault(1) ?? Path.Combine(folder, "server.db");
// Only null falls back to a default, so an empty FILE is refused. A port like 70000 fails as text
// does, being beyond ushort.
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
catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or SqliteException or SocketException)
{
    Console.Error.WriteLine($"Cannot serve {file} at port {port}: {problem.Message}");
    return 1;
}

void Stop(PosixSignalContext signal)
{
    // Without this the runtime would end the process before the server is disposed.
    signal.Cancel = true;
    interrupted.TrySetResult();
}
