using System.Numerics;

namespace Engine;

public sealed class SpriteRenderer : Renderer
{
    private Sprite? sprite;
    private Color color = Color.White;
    private bool flipX;
    private bool flipY;
    private SpriteDrawMode drawMode;
    private Vector2 size;

    public Sprite? Sprite
    {
        get => sprite;
        set => Set(ref sprite, value);
    }

    public Color Color
    {
        get => color;
        set => Set(ref color, value);
    }

    public bool FlipX
    {
        get => flipX;
        set => Set(ref flipX, value);
    }

    public bool FlipY
    {
        get => flipY;
        set => Set(ref flipY, value);
    }

    /// <summary>How the sprite fills <see cref="Size"/>; simple sprites keep their own size.</summary>
    public SpriteDrawMode DrawMode
    {
        get => drawMode;
        set => Set(ref drawMode, value);
    }

    public Vector2 Size
    {
        get => size;
        set => Set(ref size, value);
    }

    protected internal override void Draw(QuadBatch batch)
    {
        if (sprite is null || color.A <= 0) return;
        var extent = drawMode == SpriteDrawMode.Simple ? sprite.Size : size;
        // A mirrored sprite turns about its pivot, so the pivot stays where it is.
        var world = Object.WorldMatrix;
        if (flipX) (world.M11, world.M12) = (-world.M11, -world.M12);
        if (flipY) (world.M21, world.M22) = (-world.M21, -world.M22);
        var place = new Rect(-sprite.Pivot.X * extent.X, -sprite.Pivot.Y * extent.Y, extent.X, extent.Y);
        SpriteQuads.Write(batch, sprite, Material, world, place, color, drawMode);
    }
}
