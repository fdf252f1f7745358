using System.Globalization;
using Engine;

namespace UIFramework;

/// <summary>
/// Goes through a table's rows and cells as a spreadsheet saves them: commas between the cells, quotes around those that hold commas or quotes.
/// An empty cell is 0, false, no text or no numbers. What is wrong goes to the log with its line and column.
/// </summary>
public sealed class SheetReader
{
    private readonly string file;
    private readonly string[] lines, columns;
    private string[] cells = [];
    private int line = 1, column;

    /// <param name="file">Its name for the log.</param>
    /// <param name="header">The two lines that the row class was made for.</param>
    public SheetReader(string file, string text, string header)
    {
        this.file = file;
        lines = text.TrimEnd().Split('\n');
        columns = header.Split('\n')[0].Split(',');
        Sound = string.Join('\n', lines.Take(2)).Replace("\r", "").Replace("\"", "") == header;
        if (Sound) return;
        lines = [];
        Log.Error($"{file}:1: The columns are not those that the game was built with. Build it again.");
    }

    /// <summary>Nothing so far was wrong.</summary>
    public bool Sound { get; private set; }

    public bool NextRow()
    {
        if (++line >= lines.Length) return false;
        string row = lines[line].TrimEnd('\r');
        cells = row.Contains('"') ? [.. QuotedCells(row)] : row.Split(',');
        column = 0;
        if (cells.Length != columns.Length) Report($"There are {cells.Length} cells for {columns.Length} columns.");
        else if (cells[0].Length == 0) Report($"The row has no {columns[0]}.");
        return true;
    }

    public string Text() => column < cells.Length ? cells[column++] : "";

    public int Int() => Number<int>("a whole number");

    public float Float() => Number<float>("a number");

    public bool Bool()
    {
        string cell = Text();
        if (bool.TryParse(cell, out bool value) || cell.Length == 0) return value;
        return Wrong<bool>(cell, "TRUE or FALSE");
    }

    public int[] Ints()
    {
        string cell = Text();
        if (cell.Length == 0) return [];
        string[] parts = cell.Split(';');
        int[] values = new int[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!int.TryParse(parts[i], CultureInfo.InvariantCulture, out values[i])) return Wrong<int[]>(cell, "whole numbers with semicolons between them") ?? [];
        return values;
    }

    /// <summary>For the row that was just read.</summary>
    public void Report(string fault)
    {
        Sound = false;
        Log.Error($"{file}:{line + 1}: {fault}");
    }

    private T Number<T>(string kind) where T : struct, ISpanParsable<T>
    {
        string cell = Text();
        return T.TryParse(cell, CultureInfo.InvariantCulture, out var value) || cell.Length == 0 ? value : Wrong<T>(cell, kind);
    }

    private T? Wrong<T>(string cell, string kind)
    {
        Report($"{columns[column - 1]} is '{cell}', not {kind}.");
        return default;
    }

    private static IEnumerable<string> QuotedCells(string row)
    {
        var cell = new System.Text.StringBuilder();
        bool quoted = false;
        for (int i = 0; i < row.Length; i++)
        {
            if (row[i] == '"' && quoted && i + 1 < row.Length && row[i + 1] == '"') cell.Append(row[++i]);
            else if (row[i] == '"') quoted = !quoted;
            else if (row[i] == ',' && !quoted)
            {
                yield return cell.ToString();
                cell.Clear();
            }
            else cell.Append(row[i]);
        }
        yield return cell.ToString();
    }
}
