using SkiaSharp;

namespace Engine;

/// <summary>White with clear borders above and below: gives bands smooth edges, which quads have not.</summary>
internal static class SoftEdges
{
    private const int Height = 16;

    public static Texture Texture { get; } = Make();

    private static ImageTexture Make()
    {
        using var bitmap = new SKBitmap(1, Height);
        bitmap.Erase(SKColors.White);
        bitmap.SetPixel(0, 0, SKColors.Transparent);
        bitmap.SetPixel(0, Height - 1, SKColors.Transparent);
        return new ImageTexture(SKImage.FromBitmap(bitmap)) { Name = "soft edges" };
    }
}
