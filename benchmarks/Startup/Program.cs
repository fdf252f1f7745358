// How long the game takes before its first form shows, with a large save. Ends with code 1 when that is too long.
//   dotnet publish benchmarks/Startup -o artifacts/startup -v q && artifacts/startup/Startup.Benchmarks
using System.Diagnostics;
using System.Globalization;
using MatchGame.Benchmarks;

const double limit = 150;
const int starts = 9;

if (args is ["start"])
{
    GameStart.Run();
    return 0;
}

string home = Directory.CreateTempSubdirectory("startup").FullName;
try
{
    LargeSave.Write(Path.Combine(home, "data", "preferences.json"));
    // The fastest of several: whatever else the computer does only adds to it.
    var fastest = Enumerable.Range(0, starts).Select(_ => Start(home)).MinBy(Whole)!;
    foreach (var (milliseconds, name) in fastest) Console.WriteLine($"{milliseconds,7:0.0} ms  {name}");
    Console.WriteLine($"{Whole(fastest),7:0.0} ms  in all, at most {limit}");
    return Whole(fastest) <= limit ? 0 : 1;
}
finally
{
    Directory.Delete(home, recursive: true);
}

static (double Milliseconds, string Name)[] Start(string home)
{
    var start = new ProcessStartInfo(Environment.ProcessPath!, "start") { RedirectStandardOutput = true };
    start.Environment["MATCHGAME_HOME"] = home;
    using var process = Process.Start(start)!;
    string[] lines = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
    process.WaitForExit();
    if (process.ExitCode != 0) throw new InvalidOperationException("The game did not start.");
    return [.. lines.Select(line => line.Split(' ', 2)).Select(words => (double.Parse(words[0], CultureInfo.InvariantCulture), words[1]))];
}

static double Whole((double Milliseconds, string Name)[] parts) => parts.Sum(part => part.Milliseconds);
