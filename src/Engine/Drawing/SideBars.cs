using SkiaSharp;

namespace Engine;

/// <summary>What a window shows beside the phone's screen: its landscape goes on there, out of focus, so that all eyes stay on the game.</summary>
internal sealed class SideBars : IDisposable
{
    private const float FadeTime = 0.3f;

    /// <summary>The landscape is painted this high and stretched.</summary>
    private const int Height = 320;

    /// <summary>Stands there before there is a landscape.</summary>
    private static readonly SKColor dusk = new(0xff8a5a8c);

    /// <summary>It grows quieter to the outside.</summary>
    private static readonly SKColor near = new(0x30181440), far = new(0x90181440);

    private SKImage? landscape, last;
    private SKImage? madeOf;
    private Color shade, lastShade;
    private double landscapeSince = double.MinValue, shadeSince = double.MinValue;

    /// <summary>Looks what should be there now.</summary>
    /// <returns>Whether that differs from the last picture.</returns>
    public bool Follow(Scene scene, GRRecordingContext? context)
    {
        double now = scene.Clock.Elapsed;
        bool faded = Part(now, landscapeSince) < 1 || Part(now, shadeSince) < 1;
        if (Beside.Top(scene, static beside => beside.Sprite?.Texture.Image is not null) is { Sprite: { } sprite } && sprite.Texture.Image != madeOf)
        {
            last?.Dispose();
            (last, landscape, madeOf, landscapeSince) = (landscape, Soften(sprite, context), sprite.Texture.Image, now);
            faded = true;
        }
        var wanted = Beside.Top(scene, static beside => beside.Shade.A > 0)?.Shade ?? default;
        if (wanted != shade)
        {
            (lastShade, shade, shadeSince) = (Shade(now), wanted, now);
            faded = true;
        }
        if (faded) scene.Post(scene.Changed);
        return faded;
    }

    public void Draw(SKCanvas canvas, SKRectI picture, int width, int height, double now)
    {
        if (picture.Left <= 0 && picture.Top <= 0) return;
        canvas.Save();
        canvas.ClipRect(picture, SKClipOperation.Difference);
        canvas.Clear(dusk);
        if (Part(now, landscapeSince) < 1) Paint(last, 1);
        Paint(landscape, Part(now, landscapeSince));

        using var paint = new SKPaint();
        float middle = picture.MidX;
        using (var quiet = SKShader.CreateLinearGradient(default, new SKPoint(width, 0), [far, near, near, far], [0, (float)picture.Left / width, (float)picture.Right / width, 1], SKShaderTileMode.Clamp))
        {
            paint.Shader = quiet;
            canvas.DrawPaint(paint);
        }
        paint.Shader = null;
        paint.Color = QuadBatch.Pack(Shade(now));
        canvas.DrawPaint(paint);
        canvas.Restore();

        void Paint(SKImage? image, float alpha)
        {
            if (image is null) return;
            var place = SKMatrix.CreateScaleTranslation((float)picture.Width / image.Width, (float)picture.Height / image.Height, picture.Left, picture.Top);
            using var mirrored = image.ToShader(SKShaderTileMode.Mirror, SKShaderTileMode.Mirror, new SKSamplingOptions(SKFilterMode.Linear), place);
            using var over = new SKPaint { Shader = mirrored, Color = SKColors.White.WithAlpha((byte)(alpha * 255)) };
            canvas.DrawPaint(over);
        }
    }

    public void Dispose()
    {
        landscape?.Dispose();
        last?.Dispose();
    }

    private static float Part(double now, double since) => (float)Math.Clamp((now - since) / FadeTime, 0, 1);

    private Color Shade(double now)
    {
        float part = Part(now, shadeSince);
        if (shade.A == 0) return lastShade.WithAlpha(lastShade.A * (1 - part));
        if (lastShade.A == 0) return shade.WithAlpha(shade.A * part);
        return Color.Lerp(lastShade, shade, part);
    }

    private static SKImage Soften(Sprite sprite, GRRecordingContext? context)
    {
        var image = sprite.Texture.Image!;
        var info = new SKImageInfo((int)(Height * sprite.Size.X / sprite.Size.Y), Height);
        using var surface = context is null ? SKSurface.Create(info) : SKSurface.Create(context, true, info);
        using var blur = SKImageFilter.CreateBlur(2, 2, SKShaderTileMode.Mirror);
        using var soft = new SKPaint { ImageFilter = blur };
        float x = (float)image.Width / sprite.Texture.Width, y = (float)image.Height / sprite.Texture.Height;
        var area = SKRect.Create(sprite.Area.X * x, sprite.Area.Y * y, sprite.Area.Width * x, sprite.Area.Height * y);
        area.Inflate(-area.Width / 90, -area.Height / 90); // its edge is half clear, which would show as a line where it meets its mirror image
        surface.Canvas.SaveLayer(soft);
        surface.Canvas.DrawImage(image, area, SKRect.Create(info.Width, info.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        surface.Canvas.Restore();
        return surface.Snapshot();
    }
}
