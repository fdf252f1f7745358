using System.Collections.Frozen;

namespace Engine;

/// <summary>The names of all files below assets/, read once. Upper and lower case differ on every system.</summary>
public sealed class AssetFolder
{
    private static readonly string? place = Search(AppContext.BaseDirectory);
    private static readonly Lazy<AssetFolder> standard = new(static () => new AssetFolder(place));
    private readonly FrozenDictionary<string, string[]> files;
    private readonly Lazy<SpriteSheets> sprites;

    /// <param name="path">Null for a program without assets.</param>
    public AssetFolder(string? path)
    {
        Path = path;
        sprites = new Lazy<SpriteSheets>(() => new SpriteSheets(this));
        files = (path is null ? [] : Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories))
            .Select(file => file[(path!.Length + 1)..].Replace('\\', '/'))
            .GroupBy(WithoutEnding).ToFrozenDictionary(group => group.Key, group => group.Order(StringComparer.Ordinal).ToArray());
    }

    /// <summary>The source tree's, for a program somewhere in it; else the one beside the program.</summary>
    public static AssetFolder Standard => standard.Value;

    /// <summary>Whether there is one for this program. Known at once, before its names are read.</summary>
    public static bool Exists => place is not null;

    public string? Path { get; }

    /// <summary>All files, as paths from this folder.</summary>
    public IEnumerable<string> Files => files.Values.SelectMany(same => same).Order(StringComparer.Ordinal);

    /// <summary>All pictures; looked through when first asked for.</summary>
    public SpriteSheets Sprites => sprites.Value;

    /// <summary>Null while nobody has asked for a picture.</summary>
    internal SpriteSheets? SpritesInUse => sprites.IsValueCreated ? sprites.Value : null;

    /// <summary>All keys below a folder, in order; those of everything for "".</summary>
    public IEnumerable<string> Keys(string folder = "")
    {
        string start = folder.Length == 0 ? "" : folder + "/";
        return files.Keys.Where(key => key.StartsWith(start, StringComparison.Ordinal)).Order(StringComparer.Ordinal);
    }

    /// <summary>The file of that key with one of the endings, from this folder.</summary>
    public string? Find(string key, ReadOnlySpan<string> endings)
    {
        foreach (string file in files.GetValueOrDefault(key, []))
            foreach (string ending in endings)
                if (file.Length == key.Length + ending.Length && file.EndsWith(ending, StringComparison.Ordinal)) return file;
        return null;
    }

    internal AssetFile? Open(Assets assets, string key, params ReadOnlySpan<string> endings) =>
        Find(key, endings) is { } file ? new AssetFile(assets, key, System.IO.Path.Combine(Path!, file), $"assets/{file}") : null;

    public bool Has(string key) => files.ContainsKey(key);

    private static string WithoutEnding(string file)
    {
        int dot = file.LastIndexOf('.');
        return dot > file.LastIndexOf('/') ? file[..dot] : file;
    }

    private static string? Search(string start)
    {
        string? nearest = null;
        for (var folder = new DirectoryInfo(start); folder is not null; folder = folder.Parent)
        {
            string found = System.IO.Path.Combine(folder.FullName, "assets");
            if (!Directory.Exists(found)) continue;
            // In the source tree its own files count, not the copy that a built program carries.
            if (Directory.Exists(System.IO.Path.Combine(folder.FullName, "src"))) return found;
            nearest ??= found;
        }
        return nearest;
    }
}
