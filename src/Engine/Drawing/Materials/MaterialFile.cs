using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Materials by key: the plain name of a shader, or a file that ends in .material. Its first line names the shader, each other one
/// a parameter with one to four numbers.
/// </summary>
internal static class MaterialFile
{
    private const string Ending = ".material";

    public static bool Has(AssetFolder folder, string key) => Effect.Exists(key) || folder.Find(key, [Ending]) is not null;

    public static Material? Find(Assets assets, string key)
    {
        if (Effect.Exists(key)) return new Material(key);
        if (assets.Folder.Open(assets, key, Ending) is not { } file) return null;
        string[] lines = file.ReadText().ReplaceLineEndings("\n").Split('\n');
        if (!Effect.Exists(lines[0]))
        {
            file.Report(1, $"There is no shader '{lines[0]}'.");
            return null;
        }
        var material = new Material(lines[0]);
        for (int i = 1; i < lines.Length; i++)
        {
            var words = TemplateText.Words(lines[i]);
            if (words.Length == 0) continue;
            var numbers = new float[4];
            bool read = words.Length is >= 2 and <= 5;
            for (int j = 1; read && j < words.Length; j++) read = float.TryParse(words[j], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[j - 1]);
            if (read) material.SetVector(words[0], new Vector4(numbers));
            else file.Report(i + 1, $"A parameter is a name and one to four numbers, not '{lines[i]}'.");
        }
        return material;
    }
}
