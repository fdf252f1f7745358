using System.Text;

namespace Engine;

/// <summary>Writes files that appear under their names only once they are complete: a program that is ended halfway leaves the old one.</summary>
public static class WholeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string unfinished = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        using (var file = File.Create(unfinished)) file.Write(content);
        File.Move(unfinished, path, overwrite: true);
    }

    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));
}
