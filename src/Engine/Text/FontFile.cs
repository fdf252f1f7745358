namespace Engine;

/// <summary>Fonts by key: the name of a typeface, or a file that ends in .font and names two, for labels and for headlines.</summary>
internal static class FontFile
{
    private const string Ending = ".font";

    public static bool Has(AssetFolder folder, string key) => Font.Find(key) is not null || folder.Find(key, [Ending]) is not null;

    public static Font? Find(Assets assets, string key)
    {
        if (Font.Find(key) is { } typeface) return typeface;
        if (assets.Folder.Open(assets, key, Ending) is not { } file) return null;
        string[] names = TemplateText.Words(file.ReadText());
        if (names is [var labels, var headlines] && Font.Find(labels) is { } plain && Font.Find(headlines) is { } fat) return Font.Pair(key, plain, fat);
        file.Report(1, $"'{string.Join(' ', names)}' are not the names of two typefaces.");
        return null;
    }
}
