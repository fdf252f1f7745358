using Engine;

namespace Sounds;

/// <summary>Measures every file and compares it with what its kind allows.</summary>
static class Check
{
    const float HighestPeak = -1, LoudnessSpread = 1.5f, LargestOffset = 0.002f, LargestEdge = 0.004f, BrightestEffect = 3200, DullestMusic = -24, NarrowestMusic = -11, WidestMusic = -6, MostLean = 1, LeastHeard = 0.33f;

    /// <summary>F major, the key of all music: half tones above C.</summary>
    static readonly int[] Key = [0, 2, 4, 5, 7, 9, 10];

    const long LargestFolder = 15_500_000;

    /// <returns>The number of faults.</returns>
    public static int Run(string folder)
    {
        int faults = 0;
        var table = Table(File.ReadLines(Path.Combine(folder, "sounds.csv")).Skip(1)).ToLookup(row => row.File);
        var files = Directory.GetFiles(folder, "*.wav").Select(path => Path.GetFileNameWithoutExtension(path)).ToHashSet();

        Console.WriteLine($"{"",-26}     s   peak  LUFS  edge   centre  <150 Hz");
        var levels = new List<float[]>(); // their music
        foreach (var piece in Pieces.All)
        {
            if (Measure(piece.Name, isMusic: true) is not { } found) continue;
            levels.AddRange(table[piece.Name].Select(row => (new Sound(found.Middle) * row.Volume).Samples));
            if (found.Seam > 1) Fault($"{piece.Name} clicks where it begins again: {found.Seam:0.0} times the steps nearby");
            if (found.Clearness < DullestMusic) Fault($"{piece.Name} is muffled: 2 to 4 kHz lie at {found.Clearness:0} dB");
            if (found.Width is < NarrowestMusic or > WidestMusic) Fault($"{piece.Name}: its sides stand at {found.Width:0.0} dB to the middle, not {NarrowestMusic} to {WidestMusic}");
            if (MathF.Abs(found.Lean) > MostLean) Fault($"{piece.Name} leans: the right side is {found.Lean:0.0} dB louder");
        }
        foreach (var effect in Bank.Effects.OrderBy(effect => effect.Level))
        {
            if (Measure(effect.Name, isMusic: false) is not { } found) continue;
            if (MathF.Abs(found.Loudness - effect.Level.Target()) > LoudnessSpread)
                Fault($"{effect.Name} stands at {found.Loudness:0.0} LUFS, its group at {effect.Level.Target()}");
            if (found.Edge > LargestEdge) Fault($"{effect.Name} clicks: it begins or ends at {found.Edge:0.000}");
            if (found.Centre > BrightestEffect) Fault($"{effect.Name} is shrill: its centre is at {found.Centre:0} Hz");
            if (Bank.BoardNames.Contains(effect.Name) && levels.Average(music => Masking.HeardOver(music, found.Middle)) is var heard and < LeastHeard)
                Fault($"{effect.Name} drowns in the music: {heard:0%} of it is heard");
            // A special must be felt, and still be there on speakers that render nothing below 150 Hz.
            if (effect.Level == Level.Strong && found.Weight is < 0.2f or > 0.75f)
                Fault($"{effect.Name} has {found.Weight:0%} of its power below 150 Hz, not 20 to 75 %");
            foreach (var row in table[effect.Name])
                if (row.Semitones.Any(step => found.Note + step is { } note && !Key.Contains(note % 12)))
                    Fault($"sounds.csv: {row.Name} leaves the music's key when it comes again");
        }

        foreach (string name in files) Fault($"{name}.wav has no recipe");
        foreach (string name in table.Select(rows => rows.Key).Except(Bank.Names)) Fault($"sounds.csv names '{name}', which does not exist");
        foreach (string name in Bank.BoardNames.Where(name => !table.Contains(name))) Fault($"{name} is never played");
        long size = new DirectoryInfo(folder).EnumerateFiles().Sum(file => file.Length);
        Console.WriteLine($"{size / 1e6:0.00} MB");
        if (size > LargestFolder) Fault("the folder is too big");
        return faults;

        IEnumerable<SoundTable.Row> Table(IEnumerable<string> lines)
        {
            var names = new HashSet<string>();
            foreach (string line in lines)
            {
                if (SoundTable.Parse(line) is not { Volume: > 0 and <= 1 } row)
                {
                    Fault($"sounds.csv: not a name, a file, a volume up to 1 and pitches: {line}");
                    continue;
                }
                if (!names.Add(row.Name)) Fault($"sounds.csv: {row.Name} stands there twice");
                yield return row;
            }
        }

        Measures? Measure(string name, bool isMusic)
        {
            if (!files.Remove(name))
            {
                Fault($"{name}.wav is missing");
                return null;
            }
            using var stream = File.OpenRead(Path.Combine(folder, name + ".wav"));
            var clip = WavFile.Read(stream, name);
            var found = new Measures(clip, isMusic);
            Console.WriteLine($"{name,-26} {clip.Length,5:0.00} {found.Peak,6:0.0} {found.Loudness,5:0.0} {found.Edge:0.000} {found.Centre,6:0} Hz {found.Weight,5:0%}"
                + (isMusic ? $"  seam {found.Seam:0.00}, 2 to 4 kHz {found.Clearness:0} dB, sides {found.Width:0.0} dB, right {found.Lean:+0.0;-0.0} dB" : ""));
            if (found.Peak > HighestPeak) Fault($"{name} peaks at {found.Peak:0.0} dB");
            if (found.Offset > LargestOffset) Fault($"{name} has an offset of {found.Offset:0.0000}");
            return found;
        }

        void Fault(string text)
        {
            faults++;
            Console.WriteLine($"  FAULT  {text}");
        }
    }
}
