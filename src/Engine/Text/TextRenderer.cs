namespace Engine;

/// <summary>Text in the world, drawn in order with what it belongs to.</summary>
public sealed class TextRenderer : Renderer
{
    private string text = "";
    private Color color = Color.White;
    private float size = 0.3f;

    public string Text
    {
        get => text;
        set => Set(ref text, value);
    }

    public Color Color
    {
        get => color;
        set => Set(ref color, value);
    }

    /// <summary>Height of a line in world units.</summary>
    public float Size
    {
        get => size;
        set => Set(ref size, value);
    }

    protected internal override void Draw(QuadBatch batch) { }
}
