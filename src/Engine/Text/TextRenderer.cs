namespace Engine;

/// <summary>Text in the world, drawn in order with what it belongs to. It stands centred on its object's position.</summary>
public sealed class TextRenderer : Renderer, IPrepared
{
    private readonly TextBody body = new();
    private string text = "";
    private Color color = Color.White;
    private float size = 0.3f;
    private Font? font;
    private TextAlignment alignment = TextAlignment.MiddleCenter;
    private TextLook look = TextLook.Headline;
    private Color edgeColor = Color.Parse("#25355f");
    private bool built;

    public string Text
    {
        get => text;
        set => Change(ref text, value ?? "");
    }

    public Color Color
    {
        get => color;
        set => Change(ref color, value);
    }

    /// <summary>Height of a line in world units.</summary>
    public float Size
    {
        get => size;
        set => Change(ref size, value);
    }

    public Font? Font
    {
        get => font;
        set => Change(ref font, value);
    }

    /// <summary>Which point of the text stands on the object's position.</summary>
    public TextAlignment Alignment
    {
        get => alignment;
        set => Change(ref alignment, value);
    }

    public TextLook Look
    {
        get => look;
        set => Change(ref look, value);
    }

    public Color EdgeColor
    {
        get => edgeColor;
        set => Change(ref edgeColor, value);
    }

    private LetterStyle Style => look == TextLook.Headline ? LetterStyle.Headline(edgeColor) : LetterStyle.Plain;

    void IPrepared.Prepare(float density)
    {
        Refresh();
        body.Prepare(density, Object, Style);
    }

    protected internal override void Draw(QuadBatch batch)
    {
        Refresh();
        body.Draw(batch, Object, Material, Style, 1);
    }

    private void Refresh()
    {
        if (built) return;
        built = true;
        var face = (font ?? Font.Default).For(look);
        var format = new TextFormat(face, size / (face.Ascent + face.Descent)) { LetterSpacing = Style.Spacing };
        body.Build(new TextLayout(text, format), default, alignment, color);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        built = false;
        Set(ref field, value);
    }
}
