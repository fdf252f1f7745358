// What the game takes of the computer: how long a player waits for the first level, new or come back, and the processor and memory with nobody there.
// Ends with code 1 when a limit is passed.
//   ./play --shot /tmp/game.png && dotnet run -c Release --project benchmarks/Rest
using Engine;
using MatchGame;
using MatchGame.Benchmarks;
using UIFramework;

const double longestStart = 1.5, mostCores = 0.1, mostMemory = 250;
const int starts = 3;

string program = Path.GetFullPath(args.Length > 0 ? args[0] : "artifacts/play/Kilnwood");
if (!File.Exists(program))
{
    Console.Error.WriteLine($"There is no {program}: ./play builds it.");
    return 1;
}
string folder = Directory.CreateTempSubdirectory("rest").FullName;
bool passed = false;
try
{
    using var screen = new OwnScreen(always: true, size: RunningGame.Size);
    // The fastest of several: whatever else the computer does only adds to it.
    var waits = Enumerable.Range(0, starts).Select(number => (First: Start($"new{number}"), Later: Start($"new{number}"))).ToList();
    Tell("level after the first start", waits.Min(static wait => wait.First), "s", longestStart);
    Tell("level after a later start", waits.Min(static wait => wait.Later), "s", longestStart);

    foreach (string level in (string[])["1", "25", "333", "360"])
    {
        using var game = new RunningGame(program, Home(level), "--level", level);
        Look($"level {level}", game);
    }
    Travel();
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

// The places of a player who knows the first levels, one after the other.
void Travel()
{
    using var finger = new Finger();
    using var game = new RunningGame(program, Home("travel"));
    const int shop = 0, ranking = 1, map = 2, team = 3, settings = 4;
    int page = map;
    Wait(10);
    finger.Touch(645, 310); // the collection has introduced itself
    Wait(2);
    Look("map", game);
    TurnTo(shop);
    Look("shop", game);
    TurnTo(map);
    EnterLevel();
    Look("lesson after the map", game);
    PlayLesson();
    Look("level after the map", game);
    LeaveLevel();
    Look("map after a level", game);
    for (int lives = 3; lives > 0; lives--)
    {
        foreach (int next in (int[])[shop, ranking, team, settings, map, shop, settings, map])
        {
            TurnTo(next);
            Wait(2);
        }
        EnterLevel();
        Wait(10);
        PlayLesson();
        LeaveLevel();
        Wait(5);
    }
    Look("map after much to and fro", game);

    // The button of the page that is open takes the room of two.
    void TurnTo(int next)
    {
        const int button = 120;
        finger.Touch(button * next + button / 2 + (next > page ? button : 0), 1210);
        page = next;
    }

    void EnterLevel()
    {
        Wait(2);
        finger.Touch(360, 1070);
        Wait(3);
        finger.Touch(477, 945); // play
    }

    void PlayLesson()
    {
        finger.Drag(360, 984, 360, 912); // as its hand shows
        Wait(5);
        finger.Touch(360, 700); // the bear has said all
        Wait(1);
    }

    void LeaveLevel()
    {
        finger.Touch(650, 1195); // the settings
        Wait(2);
        finger.Touch(650, 870); // the door
        Wait(3);
        finger.Touch(205, 860); // leave
        Wait(3);
        finger.Touch(646, 343); // not again
    }

    static void Wait(double seconds) => Thread.Sleep(TimeSpan.FromSeconds(seconds));
}

string Home(string name)
{
    string home = Path.Combine(folder, name);
    SavePlayer(home);
    return home;
}

void Look(string name, RunningGame game)
{
    var (cores, memory) = game.Rest();
    Tell($"{name}: at rest", cores, "cores", mostCores);
    Tell($"{name}: memory", memory, "MB", mostMemory);
}

void Tell(string name, double value, string unit, double most)
{
    passed |= value > most;
    Console.WriteLine($"{name,-36}{value,8:0.##} {unit}, at most {most}{(value > most ? ": TOO MUCH" : "")}");
}

// Somebody who knows the first levels, has had today's gift and all lessons, so that just the collection opens over the map.
static void SavePlayer(string home)
{
    Log.Sink = static (_, _) => { };
    _ = new Scene();
    Device.Current.Preferences = new PreferencesFile(Path.Combine(home, "data", "preferences.json"));
    DataMgr.Init();
    DataMgr.SaveObjectData("EnterGameNum", 1);
    DataMgr.SaveObjectData(ProConst.DAILY_BOUNS, new DailyBonusData { Wheel = 1, SignInTime = DateOnly.FromDateTime(TimeProvider.System.GetLocalNow().Date) });
    DataMgr.SaveObjectData(ProConst.GUIDE_STEP, (List<int>)[.. Enumerable.Range(1, 20)]);
    new AllLevelData().OpenUpTo(6);
    Device.Current.Preferences.Flush();
}
