// How long the game's server takes to start and to answer. Ends with code 1 when a limit is broken.
//   dotnet run -c Release --project benchmarks/Server
using System.Diagnostics;
using MatchGame.Server;
using MatchGame.Server.Benchmarks;

const int callsPerSecond = 2000;

string folder = Directory.CreateTempSubdirectory().FullName;
try
{
    long start = Stopwatch.GetTimestamp();
    var starting = BackendServer.StartAsync(new(Path.Combine(folder, "server.db")));
    var held = Stopwatch.GetElapsedTime(start);
    await using var server = await starting;
    Console.WriteLine($"Start: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms, of which the caller waits {held.TotalMilliseconds:0.0} ms");

    var load = await Load.Create(server.Address, players: 64);
    await load.Measure("Warm-up", load.Launch, null, TimeSpan.FromSeconds(4));
    await load.Measure("Saves, as fast as they go", load.Save, null, TimeSpan.FromSeconds(3));
    await load.Measure("Launches, as fast as they go", load.Launch, null, TimeSpan.FromSeconds(5));
    double rate = await load.Measure($"Launches, {callsPerSecond} a second", load.Launch, callsPerSecond, TimeSpan.FromSeconds(10));
    return rate >= 0.99 * callsPerSecond ? 0 : 1;
}
finally
{
    Directory.Delete(folder, recursive: true);
}
