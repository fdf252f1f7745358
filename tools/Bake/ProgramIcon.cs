/*
 * Draws one sprite at several sizes and packs the pictures as PNGs into a Windows icon file. Write
 * has Draw encode them all first, because the directory that precedes them must give the length
 * and the place of each. The directory and the pictures go through the same order of sizes, so
 * every entry points at its own picture.
 */
using Engine;
using SkiaSharp;

// What Windows shows for the program's file: the same picture in all sizes that it asks for.
static class ProgramIcon
{
    static readonly int[] _sizes = [16, 24, 32, 48, 64, 256];

    public static void Write(SpriteSheets sprites, string key, string file)
    {
        const int header = 6, entry = 16;
        const short icons = 1, bitsPerPixel = 32;
        byte[][] pictures = [.. _sizes.Select(size => Draw(sprites, key, size))];
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write((short)0);
        writer.Write(icons);
        writer.Write((short)_sizes.Length);
        // Six entries make the first picture start at 6 + 16 * 6 = 102; the next starts where that
        // one ends.
        int place = header + entry * _sizes.Length;
        foreach (var (size, picture) in _sizes.Zip(pictures))
        {
            writer.Write((byte)size); // 0 stands for 256
            writer.Write((byte)size);
            writer.Write((short)0);
            writer.Write((short)1);
            writer.Write(bitsPerPixel);
            writer.Write(picture.Length);
            writer.Write(place);
            place += picture.Length;
        }
        foreach (byte[] picture in pictures) writer.Write(picture);
    }

    static byte[] Draw(SpriteSheets sprites, string key, int size)
    {
        using var bitmap = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        sprites.Draw(key, canvas, SKRect.Create(size, size));
        canvas.Flush();
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
