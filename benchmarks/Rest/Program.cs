// What the game takes of the computer: how long a player waits for the first level, new or come back, and the processor and memory with nobody there.
// Ends with code 1 when a limit is passed.
//   ./play --shot /tmp/game.png && dotnet run -c Release --project benchmarks/Rest
using Engine;
using MatchGame;
using MatchGame.Benchmarks;
using UIFramework;

const double longestStart = 1.5, mostCores = 0.1, mostMemory = 250;
const int starts = 3;

string program = Path.GetFullPath(args.Length > 0 ? args[0] : "artifacts/play/Desktop");
if (!File.Exists(program))
{
    Console.Error.WriteLine($"There is no {program}: ./play builds it.");
    return 1;
}
string folder = Directory.CreateTempSubdirectory("rest").FullName;
bool passed = false;
try
{
    using var screen = new OwnScreen();
    // The fastest of several: whatever else the computer does only adds to it.
    var waits = Enumerable.Range(0, starts).Select(number => (First: Start($"new{number}"), Later: Start($"new{number}"))).ToList();
    Tell("level after the first start", waits.Min(static wait => wait.First), "s", longestStart);
    Tell("level after a later start", waits.Min(static wait => wait.Later), "s", longestStart);

    string home = Path.Combine(folder, "known");
    SavePlayer(home);
    Look("map", home, TimeSpan.FromSeconds(30));
    Look("level 25", home, TimeSpan.FromSeconds(15), "--level", "25");
    return passed ? 1 : 0;
}
finally
{
    Directory.Delete(folder, recursive: true);
}

double Start(string name)
{
    using var game = new RunningGame(program, Path.Combine(folder, name));
    return game.WaitForLevel();
}

void Look(string name, string home, TimeSpan settling, params string[] options)
{
    using var game = new RunningGame(program, home, options);
    var (cores, memory) = game.Rest(settling);
    Tell($"{name} at rest", cores, "cores", mostCores);
    Tell($"{name}, memory", memory, "MB", mostMemory);
}

void Tell(string name, double value, string unit, double most)
{
    passed |= value > most;
    Console.WriteLine($"{name,-28}{value,8:0.##} {unit}, at most {most}{(value > most ? ": TOO MUCH" : "")}");
}

// Somebody who knows the first levels, has had today's gift and all lessons, so that nothing opens over the map.
static void SavePlayer(string home)
{
    Log.Sink = static (_, _) => { };
    _ = new Scene();
    Device.Current.Preferences = new PreferencesFile(Path.Combine(home, "data", "preferences.json"));
    DataMgr.Init();
    DataMgr.SaveObjectData("EnterGameNum", 1);
    DataMgr.SaveObjectData(ProConst.DAILY_BOUNS, new DailyBonusData { Wheel = 1, SignInTime = TimeProvider.System.GetLocalNow().DateTime });
    DataMgr.SaveObjectData(ProConst.GUIDE_STEP, (List<int>)[.. Enumerable.Range(1, 20)]);
    new AllLevelData().OpenUpTo(6);
    Device.Current.Preferences.Flush();
}
