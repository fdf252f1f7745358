using SkiaSharp;

namespace Engine;

/// <summary>One texture of letters, filled in rows. It holds their shapes only; the colour is that of the paint, white.</summary>
internal sealed class GlyphSheet : Texture
{
    private const int Side = 1024;
    private const int Gap = 2;
    private SKSurface? surface = SKSurface.Create(new SKImageInfo(Side, Side, SKColorType.Alpha8, SKAlphaType.Premul));
    private SKImage? image;
    private bool stale = true;
    private int x = Gap;
    private int y = Gap;
    private int rowHeight;

    public override int Width => Side;

    public override int Height => Side;

    /// <summary>Taken anew after letters were added, at the latest possible moment: each costs a copy of all rows.</summary>
    public override SKImage? Image
    {
        get
        {
            if (stale && surface is not null) Take(surface.Snapshot(SKRectI.Create(Side, Math.Min(Side, y + rowHeight + Gap))));
            return image;
        }
    }

    // Letters are drawn near their own size, and the sheet changes too often to keep smaller copies of it.
    private protected override SKSamplingOptions Sampling => new(SKFilterMode.Linear);

    /// <summary>Room for a letter, or null when the sheet is full.</summary>
    public SKPointI? Place(int width, int height)
    {
        if (x + width + Gap > Side) (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
        if (x + width + Gap > Side || y + height + Gap > Side) return null;
        var corner = new SKPointI(x, y);
        x += width + Gap;
        rowHeight = Math.Max(rowHeight, height);
        return corner;
    }

    /// <summary>No more letters will come: only the picture stays.</summary>
    public void Close()
    {
        if (surface is null) return;
        if (stale) Take(surface.Snapshot());
        surface.Dispose();
        surface = null;
    }

    public void Draw(SKPath path, float left, float baseline, float stroke, float corner)
    {
        stale = true;
        using var rounding = corner > 0 ? SKPathEffect.CreateCorner(corner) : null;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, PathEffect = rounding };
        if (stroke > 0) (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, stroke, SKStrokeJoin.Round);
        var canvas = surface!.Canvas;
        canvas.Save();
        canvas.Translate(left, baseline);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    // Rows that are still empty have no pixels.
    private protected override SKMatrix FromPixels(SKImage image) => SKMatrix.Identity;

    private void Take(SKImage next)
    {
        stale = false;
        image?.Dispose(); // the shader in use keeps its pixels
        image = next;
    }
}
