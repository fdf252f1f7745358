using System.Globalization;

namespace Sounds;

/// <summary>
/// The table that gives every sound of the board its file. Here it is only checked; the game reads it itself.
/// </summary>
static class SoundTable
{
    /// <returns>The files that it names.</returns>
    public static HashSet<string> Read(string path, Action<string> fault)
    {
        var files = new HashSet<string>();
        var types = new HashSet<string>();
        string[] lines = File.ReadAllLines(path);
        if (lines[0] != "type,file,volume") fault("sounds.csv: the first line must be type,file,volume");
        for (int i = 1; i < lines.Length; i++)
        {
            string[] cells = lines[i].Split(',');
            if (cells.Length != 3 || !float.TryParse(cells[2], CultureInfo.InvariantCulture, out float volume) || volume is <= 0 or > 1)
            {
                fault($"sounds.csv:{i + 1}: not a type, a file and a volume up to 1: {lines[i]}");
                continue;
            }
            if (!types.Add(cells[0])) fault($"sounds.csv:{i + 1}: {cells[0]} stands here twice");
            files.Add(cells[1]);
        }
        return files;
    }
}
