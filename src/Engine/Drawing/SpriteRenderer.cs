using System.Numerics;

namespace Engine;

public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set => Set(ref field, value); }

    public Color Color { get; set => Set(ref field, value); } = Color.White;

    public bool FlipX { get; set => Set(ref field, value); }

    public bool FlipY { get; set => Set(ref field, value); }

    /// <summary>How the sprite fills <see cref="Size"/>; simple sprites keep their own size.</summary>
    public SpriteDrawMode DrawMode { get; set => Set(ref field, value); }

    public Vector2 Size { get; set => Set(ref field, value); }

    protected internal override void Draw(QuadBatch batch)
    {
        if (Sprite is null || Color.A <= 0) return;
        var extent = DrawMode == SpriteDrawMode.Simple ? Sprite.Size : Size;
        // A mirrored sprite turns about its pivot, so the pivot stays where it is.
        var world = Object.WorldMatrix;
        if (FlipX) (world.M11, world.M12) = (-world.M11, -world.M12);
        if (FlipY) (world.M21, world.M22) = (-world.M21, -world.M22);
        var place = new Rect(-Sprite.Pivot.X * extent.X, -Sprite.Pivot.Y * extent.Y, extent.X, extent.Y);
        SpriteQuads.Write(batch, Sprite, Material, world, place, Color, DrawMode);
    }
}
