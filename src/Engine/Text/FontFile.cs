namespace Engine;

/// <summary>Fonts by key: the name of a typeface, or a file that ends in .font and names two, for labels and for headlines.</summary>
internal static class FontFile
{
    private const string Ending = ".font";

    public static bool Has(AssetFolder folder, string key) => Font.Find(key) is not null || folder.Find(key, [Ending]) is not null;

    public static Font? Find(AssetFolder folder, string key)
    {
        if (Font.Find(key) is { } typeface) return typeface;
        if (folder.Find(key, [Ending]) is not { } file) return null;
        string[] names = File.ReadAllText(Path.Combine(folder.Path!, file)).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        if (names is [var labels, var headlines] && Font.Find(labels) is { } plain && Font.Find(headlines) is { } fat) return Font.Pair(key, plain, fat);
        Log.Error($"assets/{file}:1: '{string.Join(' ', names)}' are not the names of two typefaces.");
        return null;
    }
}
