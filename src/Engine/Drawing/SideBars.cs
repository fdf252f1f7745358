using SkiaSharp;

namespace Engine;

/// <summary>What a window shows beside the phone's screen: rows of dim scales, like a roof at dusk.</summary>
internal sealed class SideBars : IDisposable
{
    private const int Tile = 48;
    private readonly SKPaint paint = new();

    public void Draw(SKCanvas canvas, SKRectI picture, int width, int height)
    {
        if (picture.Left <= 0 && picture.Top <= 0) return;
        paint.Shader ??= Scales();
        Fill(0, 0, picture.Left, height);
        Fill(picture.Right, 0, width, height);
        Fill(picture.Left, 0, picture.Right, picture.Top);
        Fill(picture.Left, picture.Bottom, picture.Right, height);

        void Fill(int left, int top, int right, int bottom)
        {
            if (right > left && bottom > top) canvas.DrawRect(SKRect.Create(left, top, right - left, bottom - top), paint);
        }
    }

    public void Dispose() => paint.Dispose();

    private static SKShader Scales()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Tile, Tile));
        var canvas = surface.Canvas;
        canvas.Clear(new SKColor(0xff241a2c));
        using var fill = new SKPaint { IsAntialias = true, Color = new SKColor(0xff2b2034) };
        using var edge = new SKPaint { IsAntialias = true, Color = new SKColor(0xff1d1525), Style = SKPaintStyle.Stroke, StrokeWidth = 2 };
        const float half = Tile / 2f;
        // From the lowest row up, each hanging over the one below it.
        for (int row = 3; row >= -1; row--)
            for (float x = row % 2 == 0 ? 0 : half; x <= Tile + half; x += Tile)
                foreach (var brush in (SKPaint[])[fill, edge])
                {
                    canvas.DrawCircle(x, row * half, half, brush);
                    canvas.DrawCircle(x - Tile, row * half, half, brush);
                }
        using var image = surface.Snapshot();
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
    }
}
