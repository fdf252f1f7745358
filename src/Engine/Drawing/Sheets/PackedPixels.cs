using System.IO.Compression;
using SkiaSharp;

namespace Engine;

/// <summary>Pixels that nobody sees at the moment. They wait in a file, packed: getting them back takes a twentieth of the time that drawing them took.</summary>
internal sealed class PackedPixels
{
    private readonly SKImageInfo info;
    private readonly Task<FileStream> packed;

    /// <summary>Copies the pixels at once and packs them in the background.</summary>
    /// <param name="image">On the thread of its card, if it is on one.</param>
    /// <param name="scale">That of the screen for which they were made.</param>
    public PackedPixels(SKImage image, float scale)
    {
        Scale = scale;
        info = new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var copy = new SKBitmap(info);
        bool read = image.ReadPixels(info, copy.GetPixels(), info.RowBytes, 0, 0);
        packed = Task.Run(() =>
        {
            using (copy) return read ? Pack(copy.GetPixelSpan()) : throw new IOException("The card doesn't give the pixels back.");
        });
    }

    public float Scale { get; }

    /// <summary>Null when they are lost, as on a full disk: then they must be drawn again.</summary>
    public SKImage? Unpack()
    {
        using var pixels = new SKBitmap(info);
        try
        {
            var file = packed.GetAwaiter().GetResult();
            file.Position = 0;
            using var unpacker = new DeflateStream(file, CompressionMode.Decompress, leaveOpen: true);
            unpacker.ReadExactly(pixels.GetPixelSpan());
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Pictures have to be drawn once more: {fault.Message}");
            return null;
        }
        pixels.SetImmutable(); // the image then needs no copy
        return SKImage.FromBitmap(pixels);
    }

    private static FileStream Pack(ReadOnlySpan<byte> pixels)
    {
        string path = Path.GetTempFileName();
        var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.Delete);
        File.Delete(path); // it lives as long as it is open
        using var packer = new DeflateStream(file, CompressionLevel.Fastest, leaveOpen: true);
        packer.Write(pixels);
        return file;
    }
}
