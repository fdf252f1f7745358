namespace Engine;

/// <summary>How letters are dressed. Measures are parts of the letter's size; colours tint the text's own.</summary>
/// <param name="Fat">A stroke in the letter's colour, which rounds and fattens it.</param>
/// <param name="Edge">The outline's width all round.</param>
/// <param name="Drop">How much lower the outline is drawn a second time.</param>
internal readonly record struct LetterStyle(float Fat, float Edge, float Drop, Color EdgeColor, Color Top, Color Bottom)
{
    /// <summary>Letters grow on both sides, so part of that is added to their distance.</summary>
    public float Spacing => Fat * 0.85f;

    /// <summary>The square letters of Chinese, Japanese and Korean have many strokes, which would run into each other.</summary>
    public float FatOf(FontGlyph glyph) => glyph.Advance > 0.9f ? Fat * 0.25f : Fat;

    /// <summary>Labels and speech: a little fuller than the font, with its corners rounded.</summary>
    public static LetterStyle Plain => new(0.035f, 0, 0, Color.Clear, Color.White, Color.White);

    /// <summary>Fat, round and heavy below, lit from above: headlines, numbers, buttons.</summary>
    public static LetterStyle Headline(Color edge) => new(0.07f, 0.085f, 0.06f, edge, Color.White, new Color(1, 0.94f, 0.78f));
}
