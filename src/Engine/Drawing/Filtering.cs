using SkiaSharp;

namespace Engine;

internal static class Filtering
{
    /// <summary>
    /// Draws what a filter makes of a part of the surface back onto it. It is worked out in memory: on the card each filter takes programs of
    /// its own, and a software driver needs tens of milliseconds to make one and a megabyte to keep it.
    /// </summary>
    public static void Filter(this SKSurface surface, SKRectI part, SKPaint filter, SKBlendMode blend = SKBlendMode.Src)
    {
        var info = new SKImageInfo(part.Width, part.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using SKBitmap drawn = new(info), filtered = new(info);
        if (!surface.ReadPixels(info, drawn.GetPixels(), info.RowBytes, part.Left, part.Top)) return;
        using (var canvas = new SKCanvas(filtered))
        {
            canvas.Clear();
            canvas.DrawBitmap(drawn, 0, 0, SKSamplingOptions.Default, filter);
        }
        filtered.SetImmutable(); // it is drawn without a copy then
        using var paint = new SKPaint { BlendMode = blend };
        surface.Canvas.DrawBitmap(filtered, part.Left, part.Top, SKSamplingOptions.Default, paint);
    }
}
