using System.Diagnostics;
using Engine;
using UIFramework;

namespace MatchGame.Benchmarks;

/// <summary>What the game does before its first form shows, in a program that has run nothing yet.</summary>
static class GameStart
{
    private static readonly (string Name, Action Run)[] parts =
    [
        ("scene and files", static () => _ = new Scene().Assets.Folder),
        ("saved record", DataMgr.Init),
        ("tables", static () => ExcelMgr.GetInstance()),
        ("sounds", static () => SoundMgr.GetInstance()),
        ("clock", static () => TimeMgr.GetInstance().Init()),
        ("pools and tweens", static () =>
        {
            ObjectPoolMgr.GetInstance();
            AnimationMrg.GetInstance();
            ResourcesMgr.GetInstance();
        }),
        ("texts", static () => LanguageMgr.GetInstance().InitDicLauguageCache()),
        ("levels", static () => new AllLevelData().Init()),
        ("gifts", static () => new GiftConfigureData().Init()),
    ];

    /// <summary>Prints a line for each part: its milliseconds and its name.</summary>
    public static void Run()
    {
        Log.Sink = static (_, _) => { };
        foreach (var (name, run) in parts)
        {
            long start = Stopwatch.GetTimestamp();
            run();
            Console.WriteLine($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:0.0} {name}");
        }
    }
}
