using SkiaSharp;

namespace Engine.Desktop;

/// <summary>The quiet pattern beside or above the game's screen where the window has another shape.</summary>
internal sealed class SideBars
{
    private readonly SKPaint paint = new() { Shader = Pattern() };

    public void Paint(SKCanvas canvas, int width, int height, Viewport view)
    {
        if (view.X > 0 || view.Width < width)
        {
            canvas.DrawRect(0, 0, view.X, height, paint);
            canvas.DrawRect(view.X + view.Width, 0, width - view.X - view.Width, height, paint);
        }
        if (view.Y > 0 || view.Height < height)
        {
            canvas.DrawRect(0, 0, width, view.Y, paint);
            canvas.DrawRect(0, view.Y + view.Height, width, height - view.Y - view.Height, paint);
        }
    }

    private static SKShader Pattern()
    {
        const int size = 48;
        using var bitmap = new SKBitmap(size, size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(0x2E, 0x5A, 0x4B));
        using var dot = new SKPaint { Color = new SKColor(0x35, 0x65, 0x54), IsAntialias = true };
        canvas.DrawCircle(size / 4f, size / 4f, 5, dot);
        canvas.DrawCircle(size * 3 / 4f, size * 3 / 4f, 5, dot);
        using var image = SKImage.FromBitmap(bitmap);
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
    }
}
