using System.Diagnostics;
using Engine;

namespace MatchGame;

public static partial class FileCombine
{
    /// <summary>Unpacks a bundle into a folder, over whatever files of the same names lie there.</summary>
    public static void DeCombineFileAsync(string inFile, string outDirectory, Progress? onDeCombine, Completed? onDeCombineCompleted, int bufferSize = 4096)
    {
        ArgumentException.ThrowIfNullOrEmpty(inFile);
        ArgumentException.ThrowIfNullOrEmpty(outDirectory);
        RunOnThread("解压", () => Split(inFile, outDirectory, onDeCombine, onDeCombineCompleted, bufferSize), onDeCombineCompleted);
    }

    private static void Split(string inFile, string outDirectory, Progress? onDeCombine, Completed? onDeCombineCompleted, int bufferSize)
    {
        InvokeProgressOnMainThread(onDeCombine, 0);
        if (!File.Exists(inFile))
        {
            InvokeCompletedOnMainThread(onDeCombineCompleted, $"文件{inFile}不存在。", null);
            return;
        }
        long start = Stopwatch.GetTimestamp();
        string? error = null;
        FileCombineHeader? header = null;
        try
        {
            using var bundle = File.OpenRead(inFile);
            header = ReadHeader(bundle);
            var places = Check(header, bundle.Length - bundle.Position, outDirectory);
            Directory.CreateDirectory(outDirectory);
            byte[] buffer = new byte[bufferSize];
            for (int i = 0; i < places.Length; i++)
            {
                long length = header.files[i].length;
                WholeFile.Write(places[i], file => CopySteam(bundle, file, buffer, length));
                InvokeProgressOnMainThread(onDeCombine, (i + 1f) / places.Length);
            }
            Log.Info("yes");
        }
        catch (Exception fault)
        {
            // Whatever is wrong with a file from outside, the caller waits for an answer.
            Log.Error(fault.Message);
            error = fault.Message;
        }
        Log.Info($"解压结束，耗时{(int)Stopwatch.GetElapsedTime(start).TotalSeconds}s");
        InvokeCompletedOnMainThread(onDeCombineCompleted, error, header);
    }

    private static FileCombineHeader ReadHeader(FileStream bundle)
    {
        using var reader = new BinaryReader(bundle, System.Text.Encoding.UTF8, leaveOpen: true);
        long room = bundle.Length - SizeBytes;
        long size = room < 0 ? 0 : reader.ReadInt64();
        if (size <= 0 || size > room) throw new InvalidDataException($"The bundle's header cannot be {size} bytes long.");
        return FileCombineHeader.Read(reader.ReadBytes(checked((int)size)));
    }

    /// <summary>Nothing is written before every entry is known to stay in the folder and in the bundle.</summary>
    private static string[] Check(FileCombineHeader header, long room, string outDirectory)
    {
        foreach (var file in header.files)
        {
            if (file.length < 0 || file.length > room) throw new InvalidDataException($"The bundle has no {file.length} bytes left for '{file.name}'.");
            room -= file.length;
        }
        return [.. header.files.Select(file => PlaceOf(file.name, outDirectory))];
    }

    /// <summary>A name may begin with a slash and still lies below the folder.</summary>
    private static string PlaceOf(string name, string outDirectory)
    {
        string[] parts = name.Split('/', '\\');
        if (parts[^1].Length == 0 || parts.Any(part => part == ".." || part.Contains(':')))
            throw new InvalidDataException($"'{name}' is no name for a file in this folder.");
        return Path.Combine([outDirectory, .. parts.Where(part => part.Length > 0)]);
    }
}
