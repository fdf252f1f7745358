using System.Diagnostics;
using Engine;

namespace MatchGame;

public static partial class FileCombine
{
    /// <summary>Packs the files of a folder and of all below it under their paths in it.</summary>
    public static void CombineFilesAsync(string inDirectory, string outFile, Progress? onCombine, Completed? onCombineCompleted, Func<string, bool>? filter = null)
    {
        ArgumentException.ThrowIfNullOrEmpty(inDirectory);
        ArgumentException.ThrowIfNullOrEmpty(outFile);
        string[] files = [.. Directory.GetFiles(inDirectory, "*", SearchOption.AllDirectories).Where(filter ?? (static _ => true)).Order(StringComparer.Ordinal)];
        RunOnThread("压缩", () => Combine(files, inDirectory, outFile, onCombine, onCombineCompleted), onCombineCompleted);
    }

    /// <summary>Packs files under their bare names.</summary>
    public static void CombineFilesAsync(IReadOnlyCollection<string> inFiles, string outFile, Progress? onCombine, Completed? onCombineCompleted)
    {
        if (inFiles.Count == 0) throw new ArgumentException("No files to combine.", nameof(inFiles));
        ArgumentException.ThrowIfNullOrEmpty(outFile);
        string[] files = [.. inFiles];
        RunOnThread("压缩", () => Combine(files, null, outFile, onCombine, onCombineCompleted), onCombineCompleted);
    }

    private static void Combine(string[] inFiles, string? topDirectory, string outFile, Progress? onCombine, Completed? onCombineCompleted)
    {
        InvokeProgressOnMainThread(onCombine, 0);
        long start = Stopwatch.GetTimestamp();
        string? error = null;
        FileCombineHeader? header = null;
        try
        {
            var made = new FileCombineHeader { files = [.. inFiles.Select(Describe)] };
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(outFile))!);
            Write(made, inFiles, outFile, onCombine);
            using var bundle = File.OpenRead(outFile);
            (made.length, made.hash) = (bundle.Length, Utility.GetCRC32Hash(bundle));
            header = made;
        }
        catch (Exception fault)
        {
            Log.Error(fault.Message);
            error = fault.Message;
        }
        Log.Info($"合并文件完成，耗时{(int)Stopwatch.GetElapsedTime(start).TotalSeconds}s");
        InvokeCompletedOnMainThread(onCombineCompleted, error, header);

        FileInfo Describe(string path, int i)
        {
            using var file = File.OpenRead(path);
            string name = topDirectory is null ? Path.GetFileName(path) : path[topDirectory.Length..];
            var described = new FileInfo(name.Replace('\\', '/'), Utility.GetCRC32Hash(file), file.Length);
            InvokeProgressOnMainThread(onCombine, (i + 1f) / inFiles.Length);
            return described;
        }
    }

    private static void Write(FileCombineHeader header, string[] inFiles, string outFile, Progress? onCombine)
    {
        using var output = File.Create(outFile);
        byte[] head = header.Write();
        output.Write(BitConverter.GetBytes((long)head.Length));
        output.Write(head);
        for (int i = 0; i < inFiles.Length; i++)
        {
            using (var file = File.OpenRead(inFiles[i])) file.CopyTo(output);
            InvokeProgressOnMainThread(onCombine, (i + 1f) / inFiles.Length);
        }
    }
}
