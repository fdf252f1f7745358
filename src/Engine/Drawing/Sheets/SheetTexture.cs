using SkiaSharp;

namespace Engine;

/// <summary>
/// A sheet of pictures, or one picture that needs a texture of its own. Places on it never change; its pixels are made
/// anew for each size of the window.
/// </summary>
internal sealed class SheetTexture(int width, int height, List<SheetPicture> pictures) : Texture
{
    private volatile SKImage? image;

    public override int Width { get; } = width;

    public override int Height { get; } = height;

    public List<SheetPicture> Pictures { get; } = pictures;

    public override SKImage? Image => image;

    /// <summary>Its pixels are made. A large picture of its own waits until somebody asks for it; shared sheets don't.</summary>
    public bool Wanted { get; set; } = true;

    /// <summary>The scale of the screen that its pixels were made for.</summary>
    public float MadeFor { get; set; }

    public void SetImage(SKImage value) => image = value;
}
