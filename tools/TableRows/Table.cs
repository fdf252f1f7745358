using System.Collections.Immutable;

namespace TableRows;

/// <summary>What the first two lines of a table say, and where its row class stands.</summary>
internal sealed class Table(string file, string columnNames, string columnTypes) : IEquatable<Table>
{
    /// <summary>Name of the file without its ending: workbook and sheet.</summary>
    public string File { get; } = file;

    /// <summary>The languages' tables are alike, so they share one row class.</summary>
    public bool IsLanguage => File.StartsWith("Language", StringComparison.Ordinal);

    public string Workbook => IsLanguage ? "Language" : File.Substring(0, File.IndexOf('_'));

    public string Sheet => File.Substring(File.IndexOf('_') + 1);

    public string Header => columnNames + "\\n" + columnTypes;

    public ImmutableArray<TableColumn?> Columns { get; } = [.. columnNames.Split(',').Zip(columnTypes.Split(','), TableColumn.From)];

    /// <summary>Null when a row class can be made of it.</summary>
    public string? Fault =>
        !File.Contains("_") ? "its name is not a workbook and a sheet, joined by an underscore"
        : columnNames.Split(',').Length != columnTypes.Split(',').Length ? "the first line names columns, the second their types: they differ in number"
        : Columns.Contains(null) ? "a column's type is one of int, float, bool, text, int[]"
        : Columns[0]!.Type is not ("int" or "string") ? "the first column is the key: an int or a text"
        : null;

    // Rows don't count, so editing them makes no class anew.
    public bool Equals(Table? other) => other is not null && (File, Header) == (other.File, other.Header);

    public override bool Equals(object? other) => Equals(other as Table);

    public override int GetHashCode() => (File, Header).GetHashCode();
}
