using EliminateModule;
using Engine;
using Levels.Judging;
using MatchGame;

namespace Levels;

/// <summary>Brings levels to players between two versions of the game: src/Game/README.md tells how.</summary>
internal static class Publishing
{
    /// <summary>Enough to win a very hard level at least once.</summary>
    private const int Games = 20;

    /// <summary>The game that players have, and the last obstacle that it knows. Both change when a new version goes out to them.</summary>
    private static readonly (string Version, EliminateItemType LastObstacle) players = ("1.0.0", EliminateItemType.Chicken);

    /// <summary>Puts these levels into the server's folder, unless something is wrong with them.</summary>
    public static int Publish(string folder, int[] numbers)
    {
        string game = new Scene().Application.Version;
        string[] faults = game != players.Version ? [$"The game is version {game} by now. Once players have it, tools/Levels/Publishing.cs must say so."]
            : numbers.Max() > LevelBook.Levels.Count ? [$"The book ends with level {LevelBook.Levels.Count}."]
            : [.. FaultsOf([.. numbers.Select(static number => LevelBook.Levels[number - 1])])];
        if (faults.Length == 0) return Add(folder, numbers);
        Console.Error.WriteLine(string.Join('\n', faults));
        return 1;
    }

    /// <summary>Makes a bundle of them and adds it to what the folder offers to games of this version.</summary>
    internal static int Add(string folder, int[] numbers)
    {
        var scene = new Scene();
        string game = scene.Application.Version, list = Path.Combine(folder, "levelupdate", game, LevelUpdater.VersionFileName);
        LevelUpdateHeader[] before = File.Exists(list) ? Json.Read<LevelUpdateHeader[]>(File.ReadAllText(list))! : [];
        var version = Version.Parse($"{game}.{before.Select(static header => Version.Parse(header.version).Revision).DefaultIfEmpty().Max() + 1}");
        string bundle = Path.Combine(folder, LevelUpdater.GetLevelFilePath($"{version}"));
        if (Combine(scene, numbers, version, bundle) is not { } made) return 1;
        // Last, since players may ask at any moment.
        WholeFile.Write(list, Json.Write((LevelUpdateHeader[])[.. before, new() { version = $"{version}", hash = made.hash!, length = made.length }]));
        Console.WriteLine($"{bundle}: levels {string.Join(", ", numbers)} for players of version {game}");
        return 0;
    }

    /// <summary>Nobody can take back what players have: each level is played first.</summary>
    internal static IEnumerable<string> FaultsOf(BookLevel[] levels)
    {
        Figures.Play([.. levels.Where(static level => !level.IsGold).Select(static level => level.Design)], Games);
        return levels.SelectMany(static level => FaultsOf(level).Distinct().Select(fault => $"{level.Design.Place}: {fault}"));
    }

    private static IEnumerable<string> FaultsOf(BookLevel level)
    {
        foreach (var type in Curriculum.TypesOf(level.Design).Where(static type => type > players.LastObstacle))
            yield return $"players of version {players.Version} don't have {type}. It needs a new version of the game: src/Game/README.md";
        foreach (string fault in level.Faults) yield return fault;
        if (level.IsGold || Figures.Of(level.Design) is not { } figures) yield break;
        foreach (string fault in Limits.FaultsOf(figures)) yield return fault;
        if (figures.Games > 0 && figures.Needed[0] > level.Moves) yield return $"its {level.Moves} moves have won no game";
    }

    private static FileCombineHeader? Combine(Scene scene, int[] numbers, Version version, string bundle)
    {
        string source = Directory.CreateTempSubdirectory("levels").FullName;
        foreach (int number in numbers) WholeFile.Write(Path.Combine(source, "main", $"{number}.txt"), LevelBook.Levels[number - 1].Text);
        var manifest = new LevelManifest
        {
            major = version.Major, minor = version.Minor, revision = version.Build, build = version.Revision,
            levelInfos = [.. numbers.Select(static number => new LevelInfo { level = number, type = LevelRows.Kind(LevelBook.Levels[number - 1]), branch = "main" })],
        };
        manifest.Save(Path.Combine(source, LevelUpdater.ManifestFileName));

        bool done = false;
        FileCombineHeader? made = null;
        FileCombine.CombineFilesAsync(source, bundle, null, (_, header) => (done, made) = (true, header));
        SpinWait.SpinUntil(() =>
        {
            scene.Step();
            return done;
        });
        Directory.Delete(source, recursive: true);
        return made;
    }
}
