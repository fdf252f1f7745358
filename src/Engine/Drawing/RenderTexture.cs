using SkiaSharp;

namespace Engine;

/// <summary>
/// An off-screen picture that a camera draws into. Its size is the screen's, as the game knows it; its pixels are made at the
/// window's resolution of the moment, and always line up.
/// </summary>
public sealed class RenderTexture(int width, int height) : Texture
{
    private SKSurface? surface;
    private SKImage? image;

    public override int Width { get; } = width;

    public override int Height { get; } = height;

    /// <summary>Set it where the picture fills everything: it is then painted without blending, which takes less than half the time.</summary>
    public bool Opaque { get; set; }

    public override SKImage? Image => image;

    /// <summary>The part that was drawn on, in texture positions; the rest is clear.</summary>
    public Rect Covered { get; private set; }

    /// <summary>Gives the memory back; the texture then draws nothing.</summary>
    public void Release()
    {
        DropImage();
        surface?.Dispose();
        surface = null;
    }

    private protected override SKSamplingOptions Sampling => new(SKFilterMode.Linear);

    /// <summary>A clear canvas of that size. The last picture is gone.</summary>
    internal SKCanvas Begin(GRRecordingContext? context, int pixelWidth, int pixelHeight)
    {
        DropImage(); // a picture still in use would be copied before the first stroke
        if (surface is not null && (surface.Context != context || surface.Canvas.DeviceClipBounds.Size != new SKSizeI(pixelWidth, pixelHeight)))
        {
            surface.Dispose();
            surface = null;
        }
        var info = new SKImageInfo(pixelWidth, pixelHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
        surface ??= (context is null ? SKSurface.Create(info) : SKSurface.Create(context, true, info))
            ?? throw new InvalidOperationException($"No memory for an off-screen picture of {pixelWidth} x {pixelHeight} pixels.");
        surface.Canvas.Clear();
        return surface.Canvas;
    }

    internal void End(Rect covered)
    {
        Covered = covered;
        image = surface!.Snapshot();
    }

    private void DropImage()
    {
        var old = image;
        image = null;
        DropShader();
        old?.Dispose();
    }
}
