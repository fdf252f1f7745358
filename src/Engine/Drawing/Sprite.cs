using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A rectangle of a texture, shown at a size in world units.</summary>
public sealed class Sprite : ISharedData
{
    /// <summary>Stands where a picture should be that does not exist.</summary>
    public static Sprite Missing { get; } = new() { Name = "missing", Texture = MakeMissing(), Area = new Rect(0, 0, 64, 64), Size = new Vector2(0.76f) };

    public required string Name { get; init; }

    public required Texture Texture { get; init; }

    /// <summary>In pixels of the texture, from its upper left corner.</summary>
    public required Rect Area { get; init; }

    /// <summary>In world units.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>The point that stands on the object's position: (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>Left, bottom, right and top borders that keep their size when the sprite is stretched, as parts of the picture from 0 to 1.</summary>
    public Vector4 Border { get; init; }

    /// <summary>Where it lies on a sheet; null for pictures made elsewhere.</summary>
    internal SheetPicture? Picture { get; init; }

    private static ImageTexture MakeMissing()
    {
        using var bitmap = new SKBitmap(64, 64);
        using (var canvas = new SKCanvas(bitmap)) PictureSource.DrawPlaceholder(canvas, new Vector2(64));
        return new ImageTexture(SKImage.FromBitmap(bitmap)) { Name = "missing" };
    }
}
