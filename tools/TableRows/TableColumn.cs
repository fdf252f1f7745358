namespace TableRows;

/// <summary>One column of a table: the C# type of its property and the member of the reader that fills it.</summary>
internal sealed class TableColumn(string name, string type, string reader)
{
    public string Name { get; } = name;

    public string Type { get; } = type;

    public string Reader { get; } = reader;

    /// <summary>Null for a type that no cell can have.</summary>
    public static TableColumn? From(string name, string type) => type switch
    {
        "int" => new(name, "int", "Int"),
        "float" => new(name, "float", "Float"),
        "bool" => new(name, "bool", "Bool"),
        "text" => new(name, "string", "Text"),
        "int[]" => new(name, "int[]", "Ints"),
        _ => null,
    };
}
