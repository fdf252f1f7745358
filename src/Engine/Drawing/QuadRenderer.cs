namespace Engine;

/// <summary>A square of one world unit about the object's position, filled by its material: merged pictures, masks, backgrounds.</summary>
public sealed class QuadRenderer : Renderer
{
    private Color color = Color.White;

    public Color Color
    {
        get => color;
        set => Set(ref color, value);
    }

    protected internal override void Draw(QuadBatch batch) { }
}
