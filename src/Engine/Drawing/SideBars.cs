using SkiaSharp;

namespace Engine;

/// <summary>What a window shows beside the phone's screen: the wood at dusk goes on there, out of focus, so that all eyes stay on the game.</summary>
internal sealed class SideBars : IDisposable
{
    /// <summary>The wood is painted this high and stretched: that alone makes it soft.</summary>
    private const int Height = 160;

    /// <summary>Rows of trees from the far ones to the near: where their tops are, how wide they grow, their colours.</summary>
    private static readonly (float Top, float Width, uint Color, uint Light)[] rows =
    [
        (0.30f, 15, 0xff70508a, 0xff8a6090), (0.42f, 19, 0xff5a4a8a, 0xff705a98), (0.55f, 23, 0xff3c4a7c, 0xff50688c),
        (0.68f, 27, 0xff2b4a6a, 0xff3c6a78), (0.82f, 30, 0xff1f3f58, 0xff2f5f62),
    ];

    private SKImage? wood;
    private SKSizeI madeFor;

    public void Draw(SKCanvas canvas, SKRectI picture, int width, int height)
    {
        if (picture.Left <= 0 && picture.Top <= 0) return;
        if (wood is null || madeFor != new SKSizeI(width, height)) Paint(width, height);
        canvas.Save();
        canvas.ClipRect(picture, SKClipOperation.Difference);
        canvas.DrawImage(wood, SKRect.Create(width, height), new SKSamplingOptions(SKCubicResampler.Mitchell));
        canvas.Restore();
    }

    public void Dispose() => wood?.Dispose();

    private void Paint(int width, int height)
    {
        wood?.Dispose();
        madeFor = new SKSizeI(width, height);
        var info = new SKImageInfo(Math.Max(1, Height * width / height), Height);
        using var surface = SKSurface.Create(info);
        using var soft = SKImageFilter.CreateBlur(2.2f, 2.2f, SKShaderTileMode.Clamp);
        using var layer = new SKPaint { ImageFilter = soft };
        var canvas = surface.Canvas;
        canvas.SaveLayer(layer);
        using (var sky = SKShader.CreateLinearGradient(default, new SKPoint(0, Height), [new(0xffb07468), new(0xff8a5a80), new(0xff3a3f70)], [0, 0.3f, 0.8f], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = sky })
            canvas.DrawPaint(paint);
        for (int row = 0; row < rows.Length; row++) PaintRow(canvas, info.Width, row);
        canvas.Restore();
        wood = surface.Snapshot();
    }

    /// <summary>Firs and round crowns in turn, each a little higher or lower than its neighbours, lit from the upper left.</summary>
    private static void PaintRow(SKCanvas canvas, int width, int row)
    {
        var (top, wide, color, light) = rows[row];
        using var body = new SKPaint { IsAntialias = true, Color = new SKColor(color) };
        using var lit = new SKPaint { IsAntialias = true, Color = new SKColor(light) };
        using var lantern = new SKPaint { IsAntialias = true, Color = new SKColor(0xffffc870) };
        int tree = row;
        for (float x = -wide * (row % 2) / 2; x < width + wide; x += wide * 0.8f, tree++)
        {
            float high = top * Height + tree * 7 % 5 * 2.5f;
            if (tree % 3 == 1)
            {
                canvas.DrawCircle(x, high + wide / 2, wide / 2, body);
                canvas.DrawCircle(x - wide * 0.12f, high + wide * 0.4f, wide * 0.3f, lit);
            }
            else
            {
                Fir(x, high, wide / 2, body);
                Fir(x - wide * 0.1f, high + wide * 0.1f, wide * 0.25f, lit);
            }
            canvas.DrawRect(x - wide / 2, high + wide * 0.7f, wide, Height, body);
            if (tree % 7 == 3) canvas.DrawCircle(x + wide * 0.4f, high + wide, 1.8f, lantern);
        }

        void Fir(float x, float y, float half, SKPaint paint)
        {
            using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x} {y - half}l{half} {half * 3}h{-half * 2}z"));
            canvas.DrawPath(path, paint);
        }
    }
}
