using System.Numerics;

namespace Engine;

/// <summary>A text of the interface. It understands &lt;color=#rrggbb&gt; and &lt;size=30&gt; with their closing marks.</summary>
public sealed class Text : Graphic, ILayoutSize, IPrepared
{
    private static readonly Color inkBlue = Color.Parse("#25355f");
    private readonly TextBody body = new();
    private string content = "";
    private Font? font;
    private float fontSize = 30;
    private TextAlignment alignment = TextAlignment.MiddleCenter;
    private float lineSpacing = 1;
    private bool wraps = true;
    private bool evenLines;
    private bool tags = true;
    private bool bestFit;
    private float smallestSize = 10;
    private TextLook look;
    private Color edgeColor = inkBlue;
    private TextLayout? layout;
    private Vector2 layoutSize;
    private float? preferredWidth;
    private (float Width, float Height)? preferredHeight;

    public string Content
    {
        get => content;
        set => Change(ref content, value ?? "");
    }

    /// <summary>Null is the game's own.</summary>
    public Font? Font
    {
        get => font;
        set => Change(ref font, value);
    }

    /// <summary>In canvas units.</summary>
    public float FontSize
    {
        get => fontSize;
        set => Change(ref fontSize, value);
    }

    public TextAlignment Alignment
    {
        get => alignment;
        set => Change(ref alignment, value);
    }

    public float LineSpacing
    {
        get => lineSpacing;
        set => Change(ref lineSpacing, value);
    }

    /// <summary>Breaks lines at the width of the rectangle.</summary>
    public bool Wraps
    {
        get => wraps;
        set => Change(ref wraps, value);
    }

    /// <summary>Breaks them so that no line is much shorter than the others.</summary>
    public bool EvenLines
    {
        get => evenLines;
        set => Change(ref evenLines, value);
    }

    /// <summary>Otherwise colour and size marks are shown as they are written: for texts from players.</summary>
    public bool Tags
    {
        get => tags;
        set => Change(ref tags, value);
    }

    /// <summary>Makes the letters smaller until the text fits its rectangle.</summary>
    public bool BestFit
    {
        get => bestFit;
        set => Change(ref bestFit, value);
    }

    public float SmallestSize
    {
        get => smallestSize;
        set => Change(ref smallestSize, value);
    }

    public TextLook Look
    {
        get => look;
        set => Change(ref look, value);
    }

    /// <summary>Of the headline look: the dark colour of what lies behind.</summary>
    public Color EdgeColor
    {
        get => edgeColor;
        set => Change(ref edgeColor, value);
    }

    /// <summary>The width of the text without any breaks but its own.</summary>
    public float PreferredWidth => preferredWidth ??= new TextLayout(content, Format(fontSize, float.PositiveInfinity)).Width;

    /// <summary>The height at the present width.</summary>
    public float PreferredHeight => HeightAt(Object.Area?.Width ?? float.PositiveInfinity);

    /// <summary>Laid-out characters, spaces included, marks not.</summary>
    public int CharacterCount => Layout.Count;

    public IReadOnlyList<TextLine> Lines
    {
        get
        {
            var laidOut = Layout;
            var rect = Object.Area?.Rect ?? default;
            return [.. laidOut.Lines.Select(line => new TextLine(line.First, line.Count, laidOut.Place(line, rect, alignment).X, line.Width, line.Baseline))];
        }
    }

    public float HeightAt(float width)
    {
        if (!wraps) width = float.PositiveInfinity;
        if (preferredHeight is not { } known || known.Width != width)
            preferredHeight = known = (width, new TextLayout(content, Format(fontSize, width)).Height);
        return known.Height;
    }

    /// <summary>Where, in a line without marks, the character of that index begins.</summary>
    internal float CaretAt(int index)
    {
        var line = Layout.Lines[0];
        float start = Layout.Place(line, Object.Area?.Rect ?? default, alignment).X;
        // Characters beyond the first plane take two places in the text and one in the line.
        int letter = content.AsSpan(0, Math.Min(index, content.Length)).ToString().EnumerateRunes().Count();
        if (letter == 0) return start;
        var before = Layout.Letters[letter - 1];
        return start + before.X + before.Glyph.Advance * before.Size;
    }

    private LetterStyle Style => look == TextLook.Headline ? LetterStyle.Headline(edgeColor) : LetterStyle.Plain;

    private TextLayout Layout
    {
        get
        {
            var size = Object.Area?.Rect.Size ?? new Vector2(float.PositiveInfinity);
            if (layout is null || layoutSize != size) layout = Fit(size);
            layoutSize = size;
            return layout;
        }
    }

    private new void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value)) (layout, preferredWidth, preferredHeight) = (null, null, null);
        base.Change(ref field, value);
    }

    void IPrepared.Prepare(float density)
    {
        Refresh();
        body.Prepare(density, Object, Style);
    }

    protected override void Build(Rect rect)
    {
        body.Build(Layout, rect, alignment, Color);
        if (Affect(body.Write) is { } mesh) body.Read(mesh, Material);
    }

    protected override void Draw(QuadBatch batch, float fade) => body.Draw(batch, Object, Material, Style, fade);

    private TextFormat Format(float size, float wrapWidth) =>
        new((font ?? Font.Default).For(look), size)
        {
            WrapWidth = wrapWidth, LineSpacing = lineSpacing, LetterSpacing = Style.Spacing, Tags = tags,
        };

    private TextLayout Fit(Vector2 size)
    {
        float wrapWidth = wraps ? size.X : float.PositiveInfinity;
        float fitting = fontSize;
        if (bestFit && !Fits(Lay(fontSize, wrapWidth)))
            fitting = Halve(Math.Min(smallestSize, fontSize), fontSize, tried => Fits(Lay(tried, wrapWidth))).Low;
        var made = Lay(fitting, wrapWidth);
        if (!evenLines || made.Lines.Count < 2) return made;
        // The narrowest with as many lines.
        return Lay(fitting, Halve(made.Width / 2, made.Width, tried => Lay(fitting, tried) is var narrow && (narrow.SplitsWord || narrow.Lines.Count > made.Lines.Count)).High);

        TextLayout Lay(float letters, float width) => new(content, Format(letters, width));

        bool Fits(TextLayout tried) => !tried.SplitsWord && tried.Width <= size.X * 1.0001f && tried.Height <= size.Y * 1.0001f;
    }

    /// <summary>Closes in on the place where something ends that is so at the lower number and no more at the higher one.</summary>
    private static (float Low, float High) Halve(float low, float high, Func<float, bool> isSo)
    {
        while (high - low > 0.5f)
        {
            float middle = (low + high) / 2;
            if (isSo(middle)) low = middle;
            else high = middle;
        }
        return (low, high);
    }
}
