using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Finished sheets as plain pixels in the user's cache folder, so that the next start only maps them into memory.</summary>
internal sealed class SheetCache(string? folder)
{
    private const int Format = 2; // count it up when the same files would make other pixels
    private const int Kept = 60;

    public const string NumbersEnding = ".box";

    public static string Standard => Path.Combine(UserFolders.Cache, "sheets");

    public static string Name(SheetTexture sheet, SKImageInfo info)
    {
        ulong hash = 0;
        foreach (var (source, place) in sheet.Pictures)
            hash = Hash.Of(System.Text.Encoding.UTF8.GetBytes($"{hash} {source.Fingerprint} {source.Key} {place}"));
        return $"{hash:x16}-{info.Width}x{info.Height}-{Format}";
    }

    public SKImage? Read(string name, SKImageInfo info)
    {
        if (folder is null) return null;
        string path = Path.Combine(folder, name);
        try
        {
            if (new FileInfo(path) is not { Exists: true } file || file.Length != info.BytesSize) return null;
            file.LastWriteTimeUtc = DateTime.UtcNow; // the oldest are thrown away first
            using var data = SKData.Create(path);
            return data is null ? null : SKImage.FromPixels(info, data, info.RowBytes);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null; // then it is made again
        }
    }

    public void Write(string name, SKPixmap pixels)
    {
        Write(name, pixels.GetPixelSpan());
        if (!Directory.Exists(folder)) return;
        // The few numbers kept beside them take no room.
        var old = new DirectoryInfo(folder).GetFiles().Where(file => file.Extension != NumbersEnding).OrderByDescending(file => file.LastWriteTimeUtc).Skip(Kept);
        try
        {
            foreach (var file in old) file.Delete();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Another game still shows it.
        }
    }

    public float[]? ReadNumbers(string name, int count)
    {
        if (folder is null || !File.Exists(Path.Combine(folder, name))) return null;
        var bytes = File.ReadAllBytes(Path.Combine(folder, name));
        return bytes.Length == count * sizeof(float) ? MemoryMarshal.Cast<byte, float>(bytes).ToArray() : null;
    }

    public void WriteNumbers(string name, float[] numbers) => Write(name, MemoryMarshal.AsBytes(numbers.AsSpan()));

    private void Write(string name, ReadOnlySpan<byte> content)
    {
        if (folder is null) return;
        try
        {
            WholeFile.Write(Path.Combine(folder, name), content);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Finished pictures can't be kept in {folder}: {fault.Message}");
        }
    }
}
