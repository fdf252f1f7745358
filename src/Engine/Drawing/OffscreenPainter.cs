using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws the pictures that cameras keep for themselves, at the resolution that the window has. After a change of its size they are drawn again
/// where that is possible.
/// </summary>
internal sealed class OffscreenPainter(CameraPainter cameras) : IDisposable
{
    private static readonly float[] backdropColors = BackdropColors(1.45f, 0.5f, 0.5f, 0.66f);
    private readonly List<(WeakReference<RenderTexture> Texture, OffscreenPixels Pixels)> known = [];
    private GRRecordingContext? context;
    private SKSizeI screen;
    private SKSizeI sharpFor;

    private QuadBatch Batch => cameras.Batch;

    /// <param name="context">The window's, null for pictures in memory.</param>
    /// <param name="screen">How many pixels of the window show the game's screen.</param>
    public void Attach(GRRecordingContext? context, SKSizeI screen) => (this.context, this.screen) = (context, screen);

    /// <param name="sharp">The sheets are as sharp as they can be.</param>
    public void Render(Scene scene, Camera camera, RenderTexture target, bool sharp)
    {
        var recording = new Recording(camera.View);
        Remember(target);
        target.Drawing++;
        Batch.Recording = recording;
        Draw(target, sharp, place => cameras.Draw(scene, camera, target.Canvas, place));
        Batch.Recording = null;
        target.Recording = recording;
    }

    /// <summary>Draws the whole screen.</summary>
    /// <param name="soft">Blurred and darkened, as what a window opens over.</param>
    public void DrawScreen(Scene scene, RenderTexture target, bool soft)
    {
        var size = PixelsOf(target);
        Remember(target);
        target.Drawing++;
        target.Recording = null;
        target.Opaque = true;
        var canvas = target.Begin(context, size.Width, size.Height);
        canvas.Clear(SKColors.Black);
        Batch.Shrunk = (float)screen.Width / size.Width;
        foreach (var camera in scene.DrawList.Cameras) cameras.Draw(scene, camera, canvas, SKRectI.Create(size));
        Batch.Shrunk = 1;
        if (soft) Soften(target.Pixels.Surface!, size);
        target.End(new Rect(0, 0, target.Width, target.Height));
    }

    /// <summary>Draws those again that were made for another size of the window. To be called when the sheets are sharp.</summary>
    public void Sharpen()
    {
        if (sharpFor == screen) return;
        sharpFor = screen;
        foreach (var (texture, _) in known)
        {
            if (!texture.TryGetTarget(out var target) || target.SharpFor == screen || target.Recording is not { Holds: true } recording) continue;
            Draw(target, sharp: true, place =>
            {
                Batch.Begin(target.Canvas, recording.View * CameraPainter.ToCanvas(place), place);
                recording.Play(Batch);
                Batch.End();
            });
            foreach (var (offset, blur, color) in recording.Shadows) target.DrawShadow(offset, blur, color);
        }
    }

    public void Dispose()
    {
        foreach (var (_, pixels) in known) pixels.DropAll();
        known.Clear();
    }

    private void Draw(RenderTexture target, bool sharp, Action<SKRectI> draw)
    {
        var size = PixelsOf(target);
        target.Begin(context, size.Width, size.Height);
        Batch.Measures = true;
        draw(SKRectI.Create(size));
        Batch.Measures = false;

        // One more pixel all round, for the soft edges.
        var covered = SKRect.Intersect(SKRect.Inflate(Batch.Bounds, 1, 1), SKRect.Create(size.Width, size.Height));
        float x = target.Width / (float)size.Width, y = target.Height / (float)size.Height;
        target.End(new Rect(covered.Left * x, covered.Top * y, covered.Width * x, covered.Height * y));
        target.SharpFor = sharp ? screen : default;
        if (!sharp) sharpFor = default;
    }

    private static void Soften(SKSurface surface, SKSizeI size)
    {
        float blur = size.Width / 100f;
        using var colors = SKColorFilter.CreateColorMatrix(backdropColors);
        using var blurred = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blurred, ColorFilter = colors };
        surface.Filter(SKRectI.Create(size), paint);
    }

    /// <summary>For <see cref="Sharpen"/>. What belonged to textures that nobody has any more is let go.</summary>
    private void Remember(RenderTexture target)
    {
        known.RemoveAll(static one =>
        {
            if (one.Texture.TryGetTarget(out _)) return false;
            one.Pixels.DropAll();
            return true;
        });
        if (!known.Exists(one => one.Pixels == target.Pixels)) known.Add((new WeakReference<RenderTexture>(target), target.Pixels));
    }

    private SKSizeI PixelsOf(RenderTexture target) => new(
        Math.Max(1, (int)MathF.Round(target.Width * (screen.Width / (float)Screen.Width))),
        Math.Max(1, (int)MathF.Round(target.Height * (screen.Height / (float)Screen.Height))));

    /// <summary>Richer in colour by this much, and darker, least so in blue.</summary>
    private static float[] BackdropColors(float richness, float red, float green, float blue)
    {
        float less = 1 - richness, r = 0.2126f * less, g = 0.7152f * less, b = 0.0722f * less;
        return
        [
            (r + richness) * red, g * red, b * red, 0, 0,
            r * green, (g + richness) * green, b * green, 0, 0,
            r * blue, g * blue, (b + richness) * blue, 0, 0.03f,
            0, 0, 0, 0, 1, // the blur takes some from the edges
        ];
    }
}
