using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An off-screen picture that a camera draws into. Its size is the screen's, as the game knows it; its pixels are made at the
/// window's resolution of the moment, and always line up. After a change of the window they are stretched, and drawn again once
/// it stands still.
/// </summary>
public sealed class RenderTexture(int width, int height) : Texture
{
    public override int Width { get; } = width;

    public override int Height { get; } = height;

    /// <summary>Set it where the picture fills everything: it is then painted without blending, which takes less than half the time.</summary>
    public bool Opaque { get; set; }

    /// <summary>Only where it is filled counts, as for masks: without colours it takes a quarter of the memory. It can have no shadow.</summary>
    public bool Colorless { get; init; }

    public override SKImage? Image => Pixels.Image;

    internal OffscreenPixels Pixels { get; } = new();

    /// <summary>The part that was drawn on, in texture positions; the rest is clear.</summary>
    public Rect Covered { get; private set; }

    /// <summary>
    /// Draws what a window opens over: all that the screen shows now, blurred and darkened. A quarter of the screen's size is enough.
    /// In a scene that nobody paints nothing is drawn.
    /// </summary>
    public void DrawBackdrop(Scene scene) => scene.Painter?.DrawScreen(scene, this, soft: true);

    /// <summary>Draws all that the screen shows now, as it is. In a scene that nobody paints nothing is drawn.</summary>
    /// <returns>Whether there is a picture.</returns>
    public bool DrawScreen(Scene scene)
    {
        scene.Painter?.DrawScreen(scene, this, soft: false);
        return scene.Painter is not null;
    }

    /// <summary>How it can be drawn again; null when it can't.</summary>
    internal Recording? Recording { get; set; }

    /// <summary>Counts the pictures that were drawn into it.</summary>
    internal int Drawing { get; set; }

    /// <summary>The pixels are as sharp as they can be: made for this size of the screen, from finished sheets.</summary>
    internal SKSizeI SharpFor { get; set; }

    /// <summary>Gives the memory back; the texture then draws nothing.</summary>
    public void Release()
    {
        Recording = null;
        Drawing++;
        DropShader();
        Pixels.DropAll();
    }

    /// <summary>Lays the soft shadow of the picture under it. Lengths are in texture positions, downwards.</summary>
    public void AddShadow(Vector2 offset, float blur, Color color)
    {
        Recording?.Shadows.Add((offset, blur, color));
        DrawShadow(offset, blur, color);
    }

    internal void DrawShadow(Vector2 offset, float blur, Color color)
    {
        if (Image is not { } picture || Pixels.Surface is not { } surface) return;
        var pixels = SKRectI.Create(picture.Width, picture.Height);
        float reach = 3 * blur;
        float left = Math.Max(0, Covered.X + Math.Min(0, offset.X - reach)), top = Math.Max(0, Covered.Y + Math.Min(0, offset.Y - reach));
        float right = Math.Min(Width, Covered.Right + Math.Max(0, offset.X + reach)), bottom = Math.Min(Height, Covered.Top + Math.Max(0, offset.Y + reach));
        var scale = new Vector2((float)pixels.Width / Width, (float)pixels.Height / Height);
        var part = SKRectI.Ceiling(new SKRect(left * scale.X, top * scale.Y, right * scale.X, bottom * scale.Y), outwards: true);
        using var shadow = SKImageFilter.CreateDropShadowOnly(offset.X * scale.X, offset.Y * scale.Y, blur * scale.X, blur * scale.Y, QuadBatch.Pack(color));
        using var paint = new SKPaint { ImageFilter = shadow };
        DropImage();
        surface.Filter(SKRectI.Intersect(part, pixels), paint, SKBlendMode.DstOver);
        End(new Rect(left, top, right - left, bottom - top));
    }

    private protected override SKSamplingOptions Sampling => new(SKFilterMode.Linear);

    internal SKCanvas Canvas => Pixels.Surface!.Canvas;

    /// <summary>A clear canvas of that size. The last picture is gone.</summary>
    internal SKCanvas Begin(GRRecordingContext? context, int pixelWidth, int pixelHeight)
    {
        DropImage();
        if (Pixels.Surface is { } old && (old.Context != context || old.Canvas.DeviceClipBounds.Size != new SKSizeI(pixelWidth, pixelHeight))) Pixels.DropAll();
        var info = new SKImageInfo(pixelWidth, pixelHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
        Pixels.Surface ??= (context is null ? SKSurface.Create(info) : SKSurface.Create(context, true, info))
            ?? throw new InvalidOperationException($"No memory for an off-screen picture of {pixelWidth} x {pixelHeight} pixels.");
        Canvas.Clear();
        return Canvas;
    }

    internal void End(Rect covered)
    {
        Covered = covered;
        Pixels.Image = Colorless ? TakeShape() : Pixels.Surface!.Snapshot();
    }

    /// <summary>Keeps the alphas alone. On a card nothing can be drawn into them directly: what overlaps would add up.</summary>
    private SKImage TakeShape()
    {
        using var surface = Pixels.Surface!;
        Pixels.Surface = null;
        var size = surface.Canvas.DeviceClipBounds.Size;
        using var shape = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Alpha8, SKAlphaType.Premul));
        surface.ReadPixels(shape.Info, shape.GetPixels(), shape.RowBytes, 0, 0);
        shape.SetImmutable();
        var image = SKImage.FromBitmap(shape);
        if (surface.Context is not GRContext card || image.ToTextureImage(card) is not { } copy) return image;
        image.Dispose();
        return copy;
    }

    internal override void Keep(SKShader user) => Pixels.Shaders.Add(user);

    internal override void Forget(SKShader user) => Pixels.Shaders.Remove(user);

    private void DropImage()
    {
        DropShader();
        Pixels.DropImage();
    }
}
