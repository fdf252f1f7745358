// How long the game's server takes to start and to answer. Ends with code 1 when a limit is broken.
//   dotnet run -c Release --project benchmarks/Server
using System.Diagnostics;
using MatchGame.Server;
using MatchGame.Server.Benchmarks;
using Nimbrel;

const int callsPerSecond = 2000;
const double longestWait = 50; // of a hundredth of the calls, in ms

string folder = Directory.CreateTempSubdirectory().FullName;
try
{
    long start = Stopwatch.GetTimestamp();
    var starting = BackendServer.StartAsync(new(Path.Combine(folder, "server.db")));
    var held = Stopwatch.GetElapsedTime(start);
    await using var server = await starting;
    Console.WriteLine($"Start: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms, of which the caller waits {held.TotalMilliseconds:0.0} ms");

    NimbrelSdk.SetLogStatus(false);
    NimbrelSdk.Init(new() { hostName = server.Address.Host, port = server.Address.Port, projectId = "matchgame", userCategory = "" });
    await Load.Measure("Saves, as fast as they go", 16, null, TimeSpan.FromSeconds(3), static async user => (await NimbrelSdk.UserSaveData(user, """{"userData":{"PlayerLevel":7}}"""))?.code);
    await Load.Measure("Launches, as fast as they go", 64, null, TimeSpan.FromSeconds(5), Launch);
    var (rate, wait) = await Load.Measure($"Launches, {callsPerSecond} a second", 64, callsPerSecond, TimeSpan.FromSeconds(10), Launch);
    return rate >= 0.99 * callsPerSecond && wait <= longestWait ? 0 : 1;
}
finally
{
    Directory.Delete(folder, recursive: true);
}

static async Task<int?> Launch(string user) => (await NimbrelSdk.Launch(user, new() { keyList = [1, 2, 3, 4, 6], topCategoryList = [1, 2, 3, 4, 5] }))?.code;
