using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture that quads are filled from. Its size is the one that texture positions count in; the pixels behind it may be
/// more or fewer, and change with the window.
/// </summary>
public abstract class Texture : ISharedData
{
    private SKImage? shaded;
    private SKShader? shader;
    private SKShader? unitShader;
    private SKShader? flatShader;

    /// <summary>One white pixel, for plain coloured quads.</summary>
    public static Texture White { get; } = new ImageTexture(MakeWhite()) { Name = "white" };

    public string Name { get; init; } = "";

    public abstract int Width { get; }

    public abstract int Height { get; }

    /// <summary>Repeats beyond its edges; else the edge goes on.</summary>
    public bool Repeats { get; init; }

    /// <summary>
    /// Shows only light that fades. Unless it is much enlarged, each pixel is then taken from the nearest one, which a software driver does in
    /// two thirds of the time.
    /// </summary>
    public bool Soft { get; init; }

    /// <summary>Its present pixels; null while there are none, then nothing is drawn.</summary>
    public abstract SKImage? Image { get; }

    /// <summary>Sheets are shared by scenes on several threads, so a shader that is no longer wanted is left to the collector.</summary>
    internal SKShader? Shader
    {
        get
        {
            var image = Image;
            if (ReferenceEquals(image, shaded)) return shader;
            var made = image is null ? null : Make(image, Sampling);
            (shader, unitShader, flatShader, shaded) = (made, null, null, image);
            return made;
        }
    }

    /// <summary>The same in its cheaper way: for quads that don't shrink the picture, or hardly enlarge a soft one.</summary>
    internal SKShader? FlatShader
    {
        get
        {
            if (Shader is null) return null;
            if (flatShader is { } known) return known;
            return flatShader = Make(shaded!, new SKSamplingOptions(Soft ? SKFilterMode.Nearest : SKFilterMode.Linear));
        }
    }

    /// <summary>The same with positions from 0 to 1.</summary>
    internal SKShader? UnitShader
    {
        get
        {
            if (Shader is not { } whole) return null;
            if (unitShader is { } known) return known;
            var made = whole.WithLocalMatrix(SKMatrix.CreateScale(1f / Width, 1f / Height));
            Keep(made);
            return unitShader = made;
        }
    }

    /// <summary>Told of each shader that draws with this texture, and again when it is gone.</summary>
    internal virtual void Keep(SKShader user) { }

    internal virtual void Forget(SKShader user) { }

    /// <summary>Lets go of the image at once: for textures that only one scene draws.</summary>
    private protected void DropShader()
    {
        shader?.Dispose();
        unitShader?.Dispose();
        flatShader?.Dispose();
        shader = unitShader = flatShader = null;
        shaded = null;
    }

    private SKShader Make(SKImage image, SKSamplingOptions sampling)
    {
        var tile = Repeats ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp;
        var made = image.ToShader(tile, tile, sampling, FromPixels(image));
        Keep(made);
        return made;
    }

    /// <summary>From the image's pixels to texture positions.</summary>
    private protected virtual SKMatrix FromPixels(SKImage image) => SKMatrix.CreateScale((float)Width / image.Width, (float)Height / image.Height);

    private protected virtual SKSamplingOptions Sampling => new(SKFilterMode.Linear, Soft ? SKMipmapMode.None : SKMipmapMode.Linear);

    private static SKImage MakeWhite()
    {
        using var bitmap = new SKBitmap(1, 1);
        bitmap.Erase(SKColors.White);
        return SKImage.FromBitmap(bitmap);
    }
}
