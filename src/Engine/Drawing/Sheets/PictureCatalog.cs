namespace Engine;

/// <summary>All pictures below assets/ and what the tables in assets/art say of them: how large they are shown, where in the game, and by which other names.</summary>
internal sealed class PictureCatalog
{
    private readonly Dictionary<string, PictureSource> sources = new(StringComparer.Ordinal);
    private readonly Dictionary<string, string> names = new(StringComparer.Ordinal);
    private readonly List<PictureRule> rules = [];
    private readonly List<(string Picture, string Part)> parts = [];

    public PictureCatalog(AssetFolder folder)
    {
        if (folder.Path is null) return;
        rules = PictureRule.Read(Path.Combine(folder.Path, "art", "pictures.csv"));
        var files = folder.Keys().Select(key => (Key: key, File: folder.Find(key, [".svg"]))).Where(static picture => picture.File is not null).ToArray();
        var found = new IEnumerable<PictureSource>[files.Length];
        Parallel.For(0, files.Length, i => found[i] = PictureSource.Open(files[i].Key, Path.Combine(folder.Path, files[i].File!), $"assets/{files[i].File}"));
        foreach (var source in found.SelectMany(static file => file)) sources.Add(source.Key, source);
        ReadNames(Path.Combine(folder.Path, "art", "names.csv"));
        ReadParts(Path.Combine(folder.Path, "art", "places.csv"));
    }

    public bool Has(string key) => sources.ContainsKey(key) || names.ContainsKey(key);

    /// <summary>Null for a key that is only another name of a picture, or none.</summary>
    public PictureSource? Find(string key) => sources.GetValueOrDefault(key);

    /// <summary>The picture that goes by this name too; null when there is none.</summary>
    public string? PictureNamed(string name) => names.GetValueOrDefault(name);

    /// <summary>How the pictures of that name are used; null where nothing is said.</summary>
    public PictureRule? Rule(string key) => rules.Find(rule => rule.Fits(key));

    /// <summary>The part of the game in which a picture is seen.</summary>
    public string PartOf(string key) => parts.Find(row => PictureRule.Fits(row.Picture, key)).Part ?? "";

    /// <summary>Further names of pictures. A rule for such a name gives it a size of its own.</summary>
    private void ReadNames(string path)
    {
        foreach (var (line, row) in PictureRule.Rows(path))
            if (row.Split(',') is not [var name, var picture]) Log.Error($"{path}:{line}: a row is 'name,picture', not '{row}'.");
            else if (!sources.ContainsKey(picture)) Log.Error($"{path}:{line}: there is no picture '{picture}'.");
            else if (sources.ContainsKey(name) || !names.TryAdd(name, picture)) Log.Error($"{path}:{line}: there is a picture of the name '{name}' already.");
    }

    private void ReadParts(string path)
    {
        foreach (var (line, row) in PictureRule.Rows(path))
            if (row.Split(',') is [var picture, var part]) parts.Add((picture, part));
            else Log.Error($"{path}:{line}: a row is 'picture,place', not '{row}'.");
    }
}
