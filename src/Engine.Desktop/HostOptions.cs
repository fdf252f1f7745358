using System.Globalization;

namespace Engine.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed class HostOptions
{
    public const string Usage = "Options: --size WxH, --level N, --seed N, --testers, --date \"2026-12-24 18:00\", --mute, --shot FILE.png [--after SECONDS]";

    public (int Width, int Height)? Size { get; private set; }

    public int? Seed { get; private set; }

    /// <summary>The level to begin in; 0 for none.</summary>
    public int Level { get; private set; }

    /// <summary>Testers play.</summary>
    public bool Testers { get; private set; }

    /// <summary>What the clocks show at the start, in this computer's zone; null for the present.</summary>
    public DateTimeOffset? Date { get; private set; }

    public bool Mute { get; private set; }

    /// <summary>Save the window's picture here and quit.</summary>
    public string? Shot { get; private set; }

    /// <summary>The moment of the shot, in seconds of game time.</summary>
    public double ShotAfter { get; private set; } = 1;

    public static HostOptions Parse(IReadOnlyList<string> words)
    {
        var options = new HostOptions();
        for (int i = 0; i < words.Count; i++)
        {
            string name = words[i];
            string Value() => ++i < words.Count ? words[i] : throw Wrong(name);
            switch (name)
            {
                case "--size": options.Size = ParseSize(Value()) ?? throw Wrong(name); break;
                case "--seed": options.Seed = int.TryParse(Value(), CultureInfo.InvariantCulture, out int seed) ? seed : throw Wrong(name); break;
                case "--level": options.Level = int.TryParse(Value(), CultureInfo.InvariantCulture, out int level) && level > 0 ? level : throw Wrong(name); break;
                case "--testers": options.Testers = true; break;
                case "--date": options.Date = DateTimeOffset.TryParse(Value(), CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var date) ? date : throw Wrong(name); break;
                case "--mute": options.Mute = true; break;
                case "--shot": options.Shot = Value(); break;
                case "--after": options.ShotAfter = double.TryParse(Value(), CultureInfo.InvariantCulture, out double after) ? after : throw Wrong(name); break;
                default: throw Wrong(name);
            }
        }
        return options;
    }

    private static (int, int)? ParseSize(string text)
    {
        const int most = 8192; // more than any screen has; its pictures take 3 GB
        if (text.Split('x') is not [var width, var height] || !int.TryParse(width, out int w) || !int.TryParse(height, out int h) || w <= 0 || h <= 0) return null;
        return w <= most && h <= most ? (w, h) : throw new HostException($"A window of {text} is too large: {most}x{most} is the most.");
    }

    private static HostException Wrong(string name) => new($"Cannot understand {name}. {Usage}");
}
