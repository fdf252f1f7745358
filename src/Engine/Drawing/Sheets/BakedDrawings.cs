using System.IO.Compression;
using System.Numerics;
using Microsoft.Win32.SafeHandles;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Drawings as the graphics library keeps them, read from their files when the program was built. They lie in one file beside the program
/// and are found by the content of the drawing's own file: one that has changed since is simply not among them.
/// </summary>
public sealed class BakedDrawings : IDisposable
{
    private const int Format = 2; // count it up when the same drawings make another file

    private static readonly Lazy<BakedDrawings> standard = new(static () => new BakedDrawings(Path.Combine(AppContext.BaseDirectory, "drawings")));
    private readonly Dictionary<ulong, Entry[]> drawings = [];
    private readonly SafeFileHandle? file;
    private readonly string madeBy = "";

    internal BakedDrawings(string path)
    {
        if (!File.Exists(path)) return;
        file = File.OpenHandle(path, options: FileOptions.RandomAccess);
        using var reader = new BinaryReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read));
        try
        {
            madeBy = ReadIndex(reader);
        }
        catch (EndOfStreamException)
        {
            drawings.Clear();
        }
    }

    /// <summary>Those of this program.</summary>
    internal static BakedDrawings Standard => standard.Value;

    /// <summary>Reads all drawings below a folder and writes them into one file. What an older such file has of them is taken over.</summary>
    /// <param name="tell">Hears of files that can't be baked. The game reads them itself, which delays its start.</param>
    public static void Bake(string folder, string path, Action<string>? tell = null)
    {
        var old = new BakedDrawings(path);
        string baker = $"{typeof(SKPicture).Module.ModuleVersionId} {typeof(Svg.Skia.SKSvg).Module.ModuleVersionId}";
        if (old.madeBy != baker) old.drawings.Clear();
        var drawings = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).AsParallel().Select(file => Read(file, old, tell))
            .Where(static drawing => drawing.Parts.Count > 0).DistinctBy(static drawing => drawing.Key).OrderBy(static drawing => drawing.Key).ToList();
        old.Dispose(); // not every system replaces an open file
        if (drawings.Count == 0) throw new InvalidDataException($"no drawing below {folder} can be baked");

        using var index = new MemoryStream();
        var writer = new BinaryWriter(index);
        writer.Write(Format);
        writer.Write(baker);
        writer.Write(0); // the length of all this, which is known at the end
        writer.Write(drawings.Count);
        foreach (var (key, parts) in drawings)
        {
            writer.Write(key);
            writer.Write(parts.Count);
            foreach (var ((id, size, pivot, box), content) in parts)
            {
                writer.Write(id);
                foreach (float number in (ReadOnlySpan<float>)[size.X, size.Y, pivot.X, pivot.Y, box.Left, box.Top, box.Right, box.Bottom]) writer.Write(number);
                writer.Write(content.Length);
            }
        }
        writer.Seek(sizeof(int) + 1 + baker.Length, SeekOrigin.Begin);
        writer.Write((int)index.Length);
        WholeFile.Write(path, [.. index.ToArray(), .. drawings.SelectMany(static drawing => drawing.Parts).SelectMany(static part => part.Content)]);
    }

    public void Dispose() => file?.Dispose();

    /// <summary>The drawing of that content and its parts; null when it isn't here.</summary>
    internal IEnumerable<DrawnPart>? Find(ulong content) => drawings.GetValueOrDefault(content)?.Select(static entry => entry.Part);

    internal SKPicture Read(ulong content, string part) => Unpack(Packed(drawings[content].First(entry => entry.Part.Id == part)));

    /// <returns>Which program has written the file.</returns>
    /// <exception cref="EndOfStreamException">The file was cut off.</exception>
    private string ReadIndex(BinaryReader reader)
    {
        if (reader.ReadInt32() != Format) return "";
        string madeBy = reader.ReadString();
        long start = reader.ReadInt32();
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            ulong content = reader.ReadUInt64();
            var entries = drawings[content] = new Entry[reader.ReadInt32()];
            for (int i = 0; i < entries.Length; i++)
            {
                var part = new DrawnPart(reader.ReadString(), Point(), Point(), new SKRect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()));
                int length = reader.ReadInt32();
                entries[i] = new Entry(part, start, length);
                start += length;
            }
        }
        return start == reader.BaseStream.Length ? madeBy : throw new EndOfStreamException();

        Vector2 Point() => new(reader.ReadSingle(), reader.ReadSingle());
    }

    private List<(DrawnPart Part, byte[] Content)>? Packed(ulong content) => drawings.GetValueOrDefault(content)?.Select(entry => (entry.Part, Packed(entry))).ToList();

    private byte[] Packed(Entry entry)
    {
        var packed = new byte[entry.Length];
        RandomAccess.Read(file!, packed, entry.Start);
        return packed;
    }

    private static (ulong Key, List<(DrawnPart Part, byte[] Content)> Parts) Read(string file, BakedDrawings old, Action<string>? tell)
    {
        byte[] content = File.ReadAllBytes(file);
        ulong key = Hash.Of(content);
        if (old.Packed(key) is { } known) return (key, known);
        var parts = new List<(DrawnPart, byte[])>();
        try
        {
            foreach (var part in SvgFile.Parts(content))
            {
                using var picture = SvgFile.Read(content, part.Id);
                byte[] packed = Pack(picture);
                using var unpacked = Unpack(packed);
                if (!Pixels(picture, part).SequenceEqual(Pixels(unpacked, part)))
                    throw new InvalidDataException("it looks different when it is kept; gradients must begin with a stop at 0 and end with one at 1");
                parts.Add((part, packed));
            }
            return (key, parts);
        }
        catch (Exception fault) // whatever a damaged drawing makes the reader throw
        {
            tell?.Invoke($"{file}: {fault.Message}");
            return (key, []);
        }
    }

    private static ReadOnlySpan<byte> Pixels(SKPicture picture, DrawnPart part)
    {
        const float coarse = 3;
        using var bitmap = new SKBitmap((int)MathF.Ceiling(part.Size.X / coarse), (int)MathF.Ceiling(part.Size.Y / coarse));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(1 / coarse);
        canvas.DrawPicture(picture);
        return bitmap.Bytes;
    }

    /// <summary>Four bytes tell the length, so that nothing is copied when it is unpacked.</summary>
    private static byte[] Pack(SKPicture picture)
    {
        using var content = picture.Serialize();
        using var packed = new MemoryStream();
        packed.Write(BitConverter.GetBytes((int)content.Size));
        using (var packer = new DeflateStream(packed, CompressionLevel.SmallestSize)) packer.Write(content.Span);
        return packed.ToArray();
    }

    private static SKPicture Unpack(byte[] packed)
    {
        using var content = SKData.Create(BitConverter.ToInt32(packed));
        using (var unpacker = new DeflateStream(new MemoryStream(packed, sizeof(int), packed.Length - sizeof(int)), CompressionMode.Decompress)) unpacker.ReadExactly(content.Span);
        return SKPicture.Deserialize(content) ?? throw new InvalidDataException("what the build made of it can't be read");
    }

    private sealed record Entry(DrawnPart Part, long Start, int Length);
}
