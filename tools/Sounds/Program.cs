using Engine;
using Sounds;

// Makes, measures and draws the sounds:
//   dotnet run --project tools/Sounds make [name …]    writes assets/Audios, or only the named sounds
//   dotnet run --project tools/Sounds check            measures them; fails if one is out of line
//   dotnet run --project tools/Sounds mix [name …]     prints the loudness of the music's passages and parts
//   dotnet run --project tools/Sounds sheet [folder]   draws them
string folder = Path.Combine(AssetFolder.Standard.Path!, "Audios");

switch (args.FirstOrDefault())
{
    case "make":
        var wanted = args.Length > 1 ? args[1..] : Bank.Names.ToArray();
        foreach (string unknown in wanted.Except(Bank.Names))
        {
            Console.Error.WriteLine($"No recipe is called '{unknown}'.");
            return 2;
        }
        Directory.CreateDirectory(folder);
        Parallel.ForEach(Bank.Effects.Where(effect => wanted.Contains(effect.Name)), effect => Write(Master.Effect(effect)));
        Parallel.ForEach(Pieces.All.Where(piece => wanted.Contains(piece.Name)), piece => Write(Master.Music(piece)));
        return 0;
    case "check":
        int faults = Check.Run(folder);
        Console.WriteLine(faults == 0 ? "All is well." : $"{faults} faults.");
        return faults == 0 ? 0 : 1;
    case "mix":
        foreach (var piece in Pieces.All.Where(piece => args.Length == 1 || args.Contains(piece.Name)))
        {
            Band.PrintBalance(piece);
            Band.PrintClashes(piece);
        }
        return 0;
    case "sheet":
        SoundSheet.Draw(folder, args.ElementAtOrDefault(1) ?? "artifacts/sounds");
        return 0;
    default:
        Console.Error.WriteLine("make [name …] | check | mix [name …] | sheet [folder]");
        return 2;
}

void Write(AudioClip clip)
{
    using var file = File.Create(Path.Combine(folder, clip.Name + ".wav"));
    WavWriter.Write(file, clip.SampleRate, clip.Channels, clip.Samples);

    file.Position = 0;
    var packed = WavFile.Read(file, clip.Name).Samples;
    double power = clip.Samples.Average(sample => Math.Pow(sample, 2));
    double noise = clip.Samples.Zip(packed, (a, b) => Math.Pow(a - b, 2)).Average();
    Console.WriteLine($"{clip.Name,-26} {file.Length,9:N0} bytes, noise of the packing {10 * Math.Log10(noise / power):0} dB");
}
