using SkiaSharp;

namespace Engine;

/// <summary>
/// A sheet of pictures, or one picture that needs a texture of its own. Places on it never change; its pixels are made anew for each size of
/// the window.
/// </summary>
internal sealed class SheetTexture : Texture
{
    public const int Side = 1024;

    /// <summary>Clear pixels about each picture, so that none shines into its neighbour, also when it is drawn small.</summary>
    public const int Border = 4;

    private const int Column = 8;
    private readonly SpriteSheets owner;
    private readonly int[]? filled; // of each column of a shared sheet, from the top
    private readonly List<SheetPicture> pictures = [];
    private readonly OffscreenPixels shown = new();
    private volatile SKImage? image;

    /// <summary>A sheet that many pictures share.</summary>
    public SheetTexture(SpriteSheets owner, int side)
    {
        this.owner = owner;
        Width = Height = side;
        filled = new int[side / Column];
    }

    /// <summary>For a single picture.</summary>
    public SheetTexture(SpriteSheets owner, int width, int height) => (this.owner, Width, Height, Filled) = (owner, width, height, height);

    public bool IsShared => filled is not null;

    public override int Width { get; }

    public override int Height { get; }

    /// <summary>How far down there are pictures.</summary>
    public int Filled { get; private set; }

    public IReadOnlyList<SheetPicture> Pictures => pictures;

    /// <summary>Whoever draws a picture gets it: one that isn't finished yet is finished now.</summary>
    public override SKImage? Image
    {
        get
        {
            LastSeen = owner.LastPicture;
            while (image is null && owner.Finish(this)) { }
            return image;
        }
    }

    public bool HasImage => image is not null;

    /// <summary>Its pixels are made before anybody has seen it.</summary>
    public bool AtOnce { get; init; }

    public bool OnCard { get; private set; }

    /// <summary>The scale of the screen that its pixels were made for.</summary>
    public float MadeFor { get; private set; }

    /// <summary>New pixels that aren't shown yet.</summary>
    public SheetPixels? Making { get; set; }

    /// <summary>The pixels as they were when nobody saw them any more.</summary>
    public PackedPixels? Packed { get; set; }

    /// <summary>The last step in which it was drawn in the window.</summary>
    public long LastSeen { get; private set; }

    /// <summary>A place for one more picture: the highest that is free.</summary>
    public SKRectI? FindPlace(int width, int height)
    {
        int columns = (width + 2 * Border + Column - 1) / Column, best = Height - height - 2 * Border + 1, found = -1;
        for (int at = 0; at + columns <= filled!.Length; at++)
        {
            int top = 0;
            foreach (int column in filled.AsSpan(at, columns)) top = Math.Max(top, column);
            if (top < best) (best, found) = (top, at);
        }
        if (found < 0) return null;
        int bottom = best + height + 2 * Border;
        filled.AsSpan(found, columns).Fill(bottom);
        Filled = Math.Max(Filled, bottom);
        return SKRectI.Create(found * Column + Border, best + Border, width, height);
    }

    public void Add(SheetPicture picture)
    {
        pictures.Add(picture);
        Making?.Add(picture);
    }

    /// <summary>Shows other pixels from now on.</summary>
    /// <param name="card">Where they go; else they stay in memory, for any thread.</param>
    public void Show(SKImage next, float scale, GRContext? card)
    {
        // Smaller copies of a large picture are rarely wanted; the graphics library then makes them.
        if (card is not null && next.ToTextureImage(card, mipmapped: IsShared && !Soft) is { } copy)
        {
            next.Dispose();
            next = copy;
        }
        Drop();
        (shown.Image, image, OnCard, MadeFor) = (next, next, card is not null, scale);
    }

    /// <summary>Frees most of the memory until somebody draws them.</summary>
    public void PutAway()
    {
        Packed ??= new PackedPixels(image!, MadeFor);
        Drop();
    }

    /// <summary>Frees the memory. The pixels are made again when somebody draws them.</summary>
    public void Drop()
    {
        image = null;
        if (!OnCard) return; // other threads may draw with it, so it is left to the collector
        DropShader();
        shown.DropImage();
    }

    internal override void Keep(SKShader user)
    {
        if (OnCard) shown.Shaders.Add(user);
    }

    internal override void Forget(SKShader user)
    {
        if (OnCard) shown.Shaders.Remove(user);
    }

    private protected override SKMatrix FromPixels(SKImage image) =>
        IsShared ? SKMatrix.CreateScale((float)Width / image.Width, (float)Width / image.Width) : base.FromPixels(image);
}
