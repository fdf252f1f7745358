using System.Numerics;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>A text of the interface. It understands &lt;color=#rrggbb&gt; and &lt;size=30&gt; with their closing marks.</summary>
public sealed partial class Text : Graphic, ILayoutSize, IPrepared
{
    private static readonly Color inkBlue = Color.Parse("#25355f");
    private readonly TextBody body = new();
    private TextLayout? layout;
    private Vector2 layoutSize;
    private float? preferredWidth;
    private (float Width, float Height)? preferredHeight;

    public string Content { get; set => Change(ref field, value ?? ""); } = "";

    /// <summary>Null is the game's own.</summary>
    public Font? Font { get; set => Change(ref field, value); }

    /// <summary>In canvas units.</summary>
    public float FontSize { get; set => Change(ref field, value); } = 30;

    public TextAlignment Alignment { get; set => Change(ref field, value); } = TextAlignment.MiddleCenter;

    public float LineSpacing { get; set => Change(ref field, value); } = 1;

    /// <summary>Breaks lines at the width of the rectangle.</summary>
    public bool Wraps { get; set => Change(ref field, value); } = true;

    /// <summary>Begins each sentence on a new line if that takes no more lines, and makes no line much shorter than the others.</summary>
    public bool EvenLines { get; set => Change(ref field, value); }

    /// <summary>Otherwise colour and size marks are shown as they are written: for texts from players.</summary>
    public bool Tags { get; set => Change(ref field, value); } = true;

    /// <summary>Shows 12500 as 12,500, or with another mark of the <see cref="Writing"/>.</summary>
    public bool GroupsDigits { get; set => Change(ref field, value); }

    /// <summary>Makes the letters smaller until the text fits its rectangle.</summary>
    public bool BestFit { get; set => Change(ref field, value); }

    public float SmallestSize { get; set => Change(ref field, value); } = 10;

    public TextLook Look { get; set => Change(ref field, value); }

    /// <summary>Of the headline look: the dark colour of what lies behind.</summary>
    public Color EdgeColor { get; set => Change(ref field, value); } = inkBlue;

    /// <summary>The width of the text without any breaks but its own.</summary>
    public float PreferredWidth => preferredWidth ??= new TextLayout(Shown, Format(FontSize, float.PositiveInfinity)).Width;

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
            return [.. laidOut.Lines.Select(line => new TextLine(line.First, line.Count, laidOut.Place(line, rect, Alignment).X, line.Width, line.Baseline))];
        }
    }

    public float HeightAt(float width)
    {
        if (!Wraps) width = float.PositiveInfinity;
        if (preferredHeight is not { } known || known.Width != width)
            preferredHeight = known = (width, new TextLayout(Shown, Format(FontSize, width)).Height);
        return known.Height;
    }

    /// <summary>Where, in a line without marks, the character of that index begins.</summary>
    internal float CaretAt(int index)
    {
        var line = Layout.Lines[0];
        float start = Layout.Place(line, Object.Area?.Rect ?? default, Alignment).X;
        // Characters beyond the first plane take two places in the text and one in the line.
        int letter = Content.AsSpan(0, Math.Min(index, Content.Length)).ToString().EnumerateRunes().Count();
        if (letter == 0) return start;
        var before = Layout.Letters[letter - 1];
        return start + before.X + before.Glyph.Advance * before.Size;
    }

    /// <summary>The <see cref="Writing"/> has changed.</summary>
    public void Rewrite()
    {
        (layout, preferredWidth, preferredHeight) = (null, null, null);
        Rebuild();
    }

    private string Shown => GroupsDigits ? GroupStart().Replace(Content, Scene.Singleton<Writing>().DigitMark) : Content;

    private LetterStyle Style => Look == TextLook.Headline ? LetterStyle.Headline(EdgeColor) : LetterStyle.Plain;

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
        body.Build(Layout, rect, Alignment, Color);
        if (Affect(body.Write) is { } mesh) body.Read(mesh, Material);
    }

    protected override void Draw(QuadBatch batch, float fade) => body.Draw(batch, Object, Material, Style, fade);

    [GeneratedRegex(@"(?<=\d)(?=(\d{3})+(?!\d))")]
    private static partial Regex GroupStart();

    [GeneratedRegex("(?<=[.!?]) |(?<=[。！？])(?=[^。！？」）])")]
    private static partial Regex SentenceEnd();

    private TextFormat Format(float size, float wrapWidth) =>
        new((Font ?? Font.Default).For(Look, Object.Scene), size)
        {
            WrapWidth = wrapWidth, LineSpacing = LineSpacing, LetterSpacing = Style.Spacing, Tags = Tags,
        };

    private TextLayout Fit(Vector2 size)
    {
        float wrapWidth = Wraps ? size.X : float.PositiveInfinity;
        float fitting = FontSize;
        if (BestFit && !Fits(Lay(FontSize, wrapWidth)))
            fitting = Halve(Math.Min(SmallestSize, FontSize), FontSize, tried => Fits(Lay(tried, wrapWidth))).Low;
        var made = Lay(fitting, wrapWidth);
        if (!EvenLines || made.Lines.Count < 2) return made;
        string sentences = SentenceEnd().Replace(Shown, "\n");
        var bySentence = Even(sentences);
        return bySentence.Lines.Count == made.Lines.Count && Fits(bySentence) && !LeavesScrap(bySentence) ? bySentence : Even(Shown);

        TextLayout Lay(float letters, float width, string? text = null) => new(text ?? Shown, Format(letters, width));

        // The narrowest with as many lines that ends them as well.
        TextLayout Even(string text)
        {
            var wide = Lay(fitting, wrapWidth, text);
            return Lay(fitting, Halve(wide.Width / 2, wrapWidth, tried => Lay(fitting, tried, text) is var narrow
                && (narrow.SplitsWord || narrow.Lines.Count > wide.Lines.Count || narrow.SplitPhrases > wide.SplitPhrases)).High, text);
        }

        // Of a sentence that is longer than a line.
        bool LeavesScrap(TextLayout tried) =>
            tried.Lines.Count > sentences.AsSpan().Count('\n') + 1 && tried.Lines.Exists(line => line.Width < tried.Width * 0.5f);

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
