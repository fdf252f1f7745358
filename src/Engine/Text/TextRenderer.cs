namespace Engine;

/// <summary>Text in the world, drawn in order with what it belongs to. It stands centred on its object's position.</summary>
public sealed class TextRenderer : Renderer, IPrepared
{
    private readonly TextBody body = new();
    private bool built;

    public string Text { get; set => Change(ref field, value ?? ""); } = "";

    public Color Color { get; set => Change(ref field, value); } = Color.White;

    /// <summary>Height of a line in world units.</summary>
    public float Size { get; set => Change(ref field, value); } = 0.3f;

    public Font? Font { get; set => Change(ref field, value); }

    /// <summary>Which point of the text stands on the object's position.</summary>
    public TextAlignment Alignment { get; set => Change(ref field, value); } = TextAlignment.MiddleCenter;

    public TextLook Look { get; set => Change(ref field, value); } = TextLook.Headline;

    public Color EdgeColor { get; set => Change(ref field, value); } = Color.Parse("#25355f");

    private LetterStyle Style => Look == TextLook.Headline ? LetterStyle.Headline(EdgeColor) : LetterStyle.Plain;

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
        var face = (Font ?? Font.Default).For(Look, Object.Scene);
        var format = new TextFormat(face, Size / (face.Ascent + face.Descent)) { LetterSpacing = Style.Spacing };
        body.Build(new TextLayout(Text, format), default, Alignment, Color);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        built = false;
        Set(ref field, value);
    }
}
