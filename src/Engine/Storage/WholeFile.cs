using System.Text;

namespace Engine;

/// <summary>Writes files that appear under their names only once they are complete: a program that is ended halfway leaves the old one.</summary>
public static class WholeFile
{
    public static void Write(string path, Action<Stream> write)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string unfinished = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        try
        {
            using (var file = File.Create(unfinished)) write(file);
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished); // a full disk needs the room
            throw;
        }
    }

    public static void Write(string path, byte[] content) => Write(path, file => file.Write(content));

    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));
}
