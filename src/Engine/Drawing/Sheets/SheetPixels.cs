using SkiaSharp;

namespace Engine;

/// <summary>
/// The pixels of a sheet while they are made for one size of the window. Any thread may draw on them, each on its own part of the memory.
/// </summary>
internal sealed class SheetPixels
{
    private const int MostRows = 256; // of a large picture, which several threads then draw together

    private readonly SheetTexture sheet;
    private readonly Action? finished;
    private readonly SKImageInfo info;
    private readonly Lazy<SKBitmap> bitmap; // clearing so much memory takes a while, so the first who draws does it
    private readonly List<(SheetPicture Picture, SKRectI Part)> work = [];
    private int begun, done;

    /// <param name="finished">Called on any thread.</param>
    public SheetPixels(SheetTexture sheet, float scale, Action? finished = null)
    {
        (this.sheet, Scale, this.finished) = (sheet, scale, finished);
        info = new SKImageInfo(Scaled(sheet.Width), Scaled(sheet.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap = new Lazy<SKBitmap>(Clear);

        int Scaled(int length) => Math.Max(1, (int)MathF.Round(length * scale));
    }

    public float Scale { get; }

    public bool Ready
    {
        get
        {
            lock (work) return done == work.Count;
        }
    }

    public void Add(SheetPicture picture)
    {
        var part = sheet.IsShared ? WithBorder(picture.Place) : info.Rect;
        int rows = sheet.IsShared ? part.Height : MostRows;
        for (int top = part.Top; top < part.Bottom; top += rows)
        {
            lock (work) work.Add((picture, new SKRectI(part.Left, top, part.Right, Math.Min(top + rows, part.Bottom))));
            ThreadPool.UnsafeQueueUserWorkItem(static pixels => pixels.DrawNext(), this, preferLocal: false);
        }
    }

    /// <summary>All that was added is drawn when this returns. The caller helps: other threads may be busy.</summary>
    public void Finish()
    {
        while (DrawNext()) { }
        lock (work)
            while (done < work.Count) Monitor.Wait(work);
    }

    /// <summary>The finished picture. Nothing may be added any more.</summary>
    public SKImage Take()
    {
        Finish();
        using var whole = bitmap.Value;
        whole.SetImmutable(); // the image then needs no copy
        using var used = new SKBitmap();
        whole.ExtractSubset(used, SKRectI.Create(info.Width, Math.Min(info.Height, (int)MathF.Ceiling(sheet.Filled * Scale))));
        return SKImage.FromBitmap(used);
    }

    private SKBitmap Clear()
    {
        var clear = new SKBitmap();
        return clear.TryAllocPixels(info, SKBitmapAllocFlags.ZeroPixels) ? clear : throw new InsufficientMemoryException($"No memory for a sheet of {info.Width} x {info.Height} pixels.");
    }

    /// <summary>False when everything has been begun.</summary>
    private bool DrawNext()
    {
        SheetPicture picture;
        SKRectI part;
        lock (work)
        {
            if (begun == work.Count) return false;
            (picture, part) = work[begun++];
        }
        Guard.Run(() => Draw(picture, part));
        lock (work)
        {
            if (++done < work.Count) return true;
            Monitor.PulseAll(work);
        }
        finished?.Invoke();
        return true;
    }

    private void Draw(SheetPicture picture, SKRectI part)
    {
        using var surface = SKSurface.Create(info.WithSize(part.Width, part.Height), bitmap.Value.GetAddress(part.Left, part.Top), info.RowBytes);
        var target = Scaled(picture.Place);
        target.Offset(-part.Left, -part.Top);
        picture.Source.Draw(surface.Canvas, target);
        if (!sheet.IsShared) return;
        using var drawn = surface.PeekPixels();
        RepeatEdges(drawn, target);
        picture.Filled = FilledPart.Find(drawn, target);
    }

    /// <summary>A picture's own part of the memory: its pixels and half the border.</summary>
    private SKRectI WithBorder(SKRectI place)
    {
        float more = Math.Max(0, SheetTexture.Border / 2f * info.Width / sheet.Width - 0.5f);
        return SKRectI.Intersect(SKRectI.Ceiling(SKRect.Inflate(Scaled(place), more, more), outwards: true), info.Rect);
    }

    private SKRect Scaled(SKRectI place)
    {
        float x = info.Width / (float)sheet.Width, y = info.Height / (float)sheet.Height;
        return new SKRect(place.Left * x, place.Top * y, place.Right * x, place.Bottom * y);
    }

    /// <summary>
    /// Carries the outermost pixels that a picture fills wholly on into its border. Pictures that join, like cells and frames,
    /// would else show a thin gap where each fades into its clear border.
    /// </summary>
    private static unsafe void RepeatEdges(SKPixmap pixels, SKRect filled)
    {
        int left = (int)MathF.Ceiling(filled.Left - 0.01f), top = (int)MathF.Ceiling(filled.Top - 0.01f);
        int right = (int)MathF.Floor(filled.Right + 0.01f), bottom = (int)MathF.Floor(filled.Bottom + 0.01f);
        if (right <= left || bottom <= top) return;
        for (int y = top; y < bottom; y++)
        {
            var row = Row(y);
            row[..left].Fill(row[left]);
            row[right..].Fill(row[right - 1]);
        }
        for (int y = 0; y < top; y++) Row(top).CopyTo(Row(y));
        for (int y = bottom; y < pixels.Height; y++) Row(bottom - 1).CopyTo(Row(y));

        Span<uint> Row(int y) => new((byte*)pixels.GetPixels() + y * pixels.RowBytes, pixels.Width);
    }
}
