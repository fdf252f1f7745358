using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A typeface that comes with the game, or two: one for labels and one for headlines. Characters it lacks are taken from the other
/// fonts of the game, then from the system's.
/// </summary>
public sealed class Font : ISharedData
{
    private static readonly ConcurrentDictionary<string, Font?> known = new();
    private readonly ConcurrentDictionary<int, FontGlyph> glyphs = new();
    private readonly ConcurrentDictionary<string, Font> byLanguage = new();
    private readonly SKTypeface typeface;
    private readonly string? language;
    private readonly Font? headline;

    private Font(string name, SKTypeface typeface, string? language = null, Font? headline = null)
    {
        Name = name;
        this.typeface = typeface;
        this.language = language;
        this.headline = headline;
        using var font = new SKFont(typeface, 1);
        Ascent = -font.Metrics.Ascent;
        Descent = font.Metrics.Descent;
    }

    /// <summary>For everything without a font of its own.</summary>
    public static Font Default { get; } = Pair("Roboto", Find("Roboto-Medium")!, Find("Roboto-Bold")!);

    public string Name { get; }

    /// <summary>From the base line to the upper edge of a line, for size 1.</summary>
    internal float Ascent { get; }

    internal float Descent { get; }

    /// <summary>A font by its file's name ("Roboto-Bold"); null when the game has none of that name.</summary>
    public static Font? Find(string name) => known.GetOrAdd(name, static wanted =>
    {
        using var file = typeof(Font).Assembly.GetManifestResourceStream($"Fonts/{wanted}");
        return file is null ? null : new Font(wanted, SKTypeface.FromStream(file));
    });

    /// <summary>One font for both looks of a text.</summary>
    public static Font Pair(string name, Font labels, Font headlines) => new(name, labels.typeface, null, headlines);

    /// <summary>For one look of a text, with the letters of the language in which the scene is played; templates have none.</summary>
    internal Font For(TextLook look, Scene? scene)
    {
        var face = look == TextLook.Headline && headline is not null ? headline : this;
        return scene?.Singleton<Writing>().Language is { } written ? face.byLanguage.GetOrAdd(written, static (one, face) => new Font(face.Name, face.typeface, one), face) : face;
    }

    internal FontGlyph Glyph(int character) => glyphs.GetOrAdd(character, Resolve);

    private FontGlyph Resolve(int character) =>
        Measure(typeface, character)
        ?? Measure(Find("OpenSans-Bold")!.typeface, character)
        ?? Measure(SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, language is null ? null : [language], character), character)
        ?? FontGlyph.Measure(typeface, 0);

    private static FontGlyph? Measure(SKTypeface? face, int character)
    {
        if (face is null) return null;
        using var font = new SKFont(face);
        ushort glyph = font.GetGlyph(character);
        return glyph == 0 ? null : FontGlyph.Measure(face, glyph);
    }

    public override string ToString() => Name;
}
