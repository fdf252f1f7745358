using SkiaSharp;

namespace Engine;

/// <summary>A texture with pixels made elsewhere: a decoded file, a sheet of glyphs. A changed picture is set as a new image.</summary>
public sealed class ImageTexture : Texture
{
    private SKImage? image;

    public ImageTexture(SKImage image) : this(image.Width, image.Height) => this.image = image;

    /// <summary>An empty texture whose positions count in that size, whatever the size of the images set later.</summary>
    public ImageTexture(int width, int height) => (Width, Height) = (width, height);

    public override int Width { get; }

    public override int Height { get; }

    public override SKImage? Image => image;

    /// <summary>Shows other pixels from now on. The texture owns them and disposes of the old ones.</summary>
    public void SetImage(SKImage? value)
    {
        if (ReferenceEquals(image, value)) return;
        var old = image;
        image = value;
        DropShader();
        old?.Dispose();
    }
}
