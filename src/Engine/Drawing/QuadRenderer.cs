/*
 * Turns the material's main texture into one batch call: a whole off-screen picture where nothing
 * alters it, a quad cut to its drawn part where the effect allows, otherwise the full square.
 */
namespace Engine;

/// <summary>A square of one world unit about the object's position, filled by its material: merged pictures, masks, backgrounds.</summary>
public sealed class QuadRenderer : Renderer
{
    public Color Color { get; set => Set(ref field, value); } = Color.White;

    protected internal override void Draw(QuadBatch batch)
    {
        if (Material?.MainTexture is not { } texture || Color.A <= 0) return;
        var world = Object.WorldMatrix;
        var place = new Rect(-0.5f, -0.5f, 1, 1);
        var area = new Rect(0, 0, texture.Width, texture.Height);
        if (texture is RenderTexture drawn && Material.MainTextureOffset == default)
        {
            // AddPicture gets only the picture and the matrix, so rotation, mirroring, tint or
            // another effect must take the quad path.
            if (world is { M12: 0, M21: 0, M11: > 0, M22: > 0 } && Color == Color.White && Material.Effect == Effect.Plain)
            {
                batch.AddPicture(drawn, world);
                return;
            }
            if (Material.Effect.KeepsClear)
            {
                area = drawn.Covered;
                // Covered counts downwards, the square upwards: rows 20 to 50 of 100 give a lower
                // edge of 0 and a height of 0.3.
                place = new Rect(area.X / texture.Width - 0.5f, 0.5f - area.Top / texture.Height, area.Width / texture.Width, area.Height / texture.Height);
            }
        }
        batch.Add(texture, Material, world, place, area, Color);
    }
}
