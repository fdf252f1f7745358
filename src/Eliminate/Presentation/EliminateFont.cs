using Engine;

namespace EliminateModule;

/// <summary>Gives a text of the board the host's font for numbers or for words.</summary>
public sealed class EliminateFont : Component
{
    public enum FontType { None = 0, Digit = 1, Word = 2 }

    public FontType fontType;

    protected override void OnCreate() => SetFont();

    public void SetFont()
    {
        var fonts = Scene.Singleton<Fonts>();
        if (fontType switch { FontType.Digit => fonts.DigitFont, FontType.Word => fonts.WordFont, _ => null } is not { } font) return;
        if (Get<Text>() is { } text) text.Font = font;
        if (Get<TextRenderer>() is { } worldText) worldText.Font = font;
    }

    /// <summary>The host's choice for all later levels; without one a text keeps its template's.</summary>
    public sealed class Fonts
    {
        public Font? DigitFont { get; set; }

        public Font? WordFont { get; set; }
    }
}
