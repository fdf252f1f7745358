namespace Engine;

/// <summary>An asset file that says something wrong; the message begins with the file and the line.</summary>
public sealed class AssetException(string file, int line, string problem) : Exception($"{file}:{line}: {problem}")
{
    public int Line { get; } = line;
}
