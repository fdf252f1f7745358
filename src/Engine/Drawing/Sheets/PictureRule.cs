using System.Globalization;
using System.IO.Enumeration;
using System.Numerics;

namespace Engine;

/// <summary>
/// A row of assets/art/pictures.csv: how the pictures of a name are used. The first row that fits a picture holds.
/// </summary>
/// <param name="Name">A key, with * for any letters.</param>
/// <param name="Units">Interface units for one unit of the drawing; a hundred make one world unit.</param>
/// <param name="Border">Left, bottom, right and top border that keeps its size when the picture is stretched, in units of the drawing.</param>
/// <param name="Largest">How many times its own size the picture is shown at most.</param>
/// <param name="Repeats">Tiles or scrolls, so it needs a texture of its own.</param>
/// <param name="Soft">Has no edges, only light that fades: each of its pixels may stand for the place around it.</param>
internal sealed record PictureRule(string Name, float Units, Vector4 Border, float Largest, bool Repeats, bool Soft = false)
{
    /// <summary>A board cell is 0.76 world units wide and drawn 128 wide.</summary>
    public static readonly PictureRule Default = new("*", 76f / 128, default, 1, false);

    public bool Fits(string key) => Fits(Name, key);

    /// <param name="name">A key, with * for any letters.</param>
    public static bool Fits(string name, string key) => FileSystemName.MatchesSimpleExpression(name, key, ignoreCase: false);

    public static List<PictureRule> Read(string? path)
    {
        var rules = new List<PictureRule>();
        foreach (var (line, text) in Rows(path))
            try
            {
                rules.Add(Parse(text.Split(',')));
            }
            catch (Exception fault) when (fault is FormatException or IndexOutOfRangeException)
            {
                Log.Error($"{path}:{line}: a row is 'picture,units,border,largest,repeats,soft', not '{text}'.");
            }
        return rules;
    }

    /// <summary>The rows of a table about pictures, without its head, empty lines and remarks. A missing file has none.</summary>
    public static IEnumerable<(int Line, string Text)> Rows(string? path) => !File.Exists(path) ? []
        : File.ReadLines(path).Select(static (text, index) => (Line: index + 1, Text: text)).Skip(1).Where(static row => row.Text.Length > 0 && row.Text[0] != '#');

    private static PictureRule Parse(string[] cells)
    {
        var border = cells[2].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Number).ToArray();
        return new PictureRule(cells[0],
            cells[1].Length == 0 ? Default.Units : Number(cells[1]),
            border.Length switch
            {
                0 => default,
                1 => new Vector4(border[0]),
                2 => new Vector4(border[0], border[1], border[0], border[1]),
                4 => new Vector4(border[0], border[1], border[2], border[3]),
                _ => throw new FormatException(),
            },
            cells[3].Length == 0 ? 1 : Number(cells[3]),
            IsYes(cells[4]),
            cells.Length > 5 && IsYes(cells[5]));
    }

    private static bool IsYes(string text) => text switch { "" => false, "yes" => true, _ => throw new FormatException() };

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
