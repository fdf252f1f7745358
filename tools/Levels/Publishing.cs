using Engine;
using MatchGame;

namespace Levels;

/// <summary>Brings levels to players between two versions of the game: src/Game/README.md tells how.</summary>
internal static class Publishing
{
    /// <summary>Makes a bundle of these levels and adds it to what the server's folder offers to games of this version.</summary>
    public static int Publish(string folder, int[] numbers)
    {
        int[] unfit = [.. numbers.Where(static number => number > LevelBook.Levels.Count || LevelCheck.FaultsOf(LevelBook.Levels[number - 1].Text).Any())];
        if (unfit.Length > 0)
        {
            Console.Error.WriteLine($"Missing in the book, or faulty as tools/Levels tells: {string.Join(", ", unfit)}");
            return 1;
        }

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
