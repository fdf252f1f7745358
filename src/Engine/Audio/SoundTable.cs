using System.Globalization;

namespace Engine;

/// <summary>Audios/sounds.csv: which file each sound plays, how loud, and at which pitches when it comes again soon.</summary>
public static class SoundTable
{
    /// <summary>Before a slash and the name of the file: sounds of the forms around the board. Those that aren't in the table play as they are.</summary>
    public const string Forms = "Forms";

    private const string Key = "Audios/sounds";

    public static IEnumerable<Row> Read(Assets assets)
    {
        foreach (string line in (assets.Load<string>(Key) ?? "").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Skip(1))
        {
            if (Parse(line) is { } row) yield return row;
            else Log.Error($"{Key}: '{line}' is not a name, a file, a volume and pitches.");
        }
    }

    /// <summary>Null for a line that makes no sense.</summary>
    public static Row? Parse(string line)
    {
        string[] cells = line.Split(',');
        if (cells.Length != 4 || !float.TryParse(cells[2], NumberStyles.Float, CultureInfo.InvariantCulture, out float volume)) return null;
        string[] steps = cells[3].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int[] semitones = [.. steps.Select(step => int.TryParse(step, out int semitone) ? semitone : int.MaxValue)];
        return semitones.Contains(int.MaxValue) ? null : new Row(cells[0], cells[1], volume, semitones);
    }

    /// <param name="Name">What plays it; a variant's number after a slash.</param>
    public sealed record Row(string Name, string File, float Volume, int[] Semitones)
    {
        public string Clip => $"Audios/{File}";
    }
}
