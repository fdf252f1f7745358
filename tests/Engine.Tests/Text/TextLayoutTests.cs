/*
 * Checks how text is broken into lines, measured and fitted, on two levels. Layout builds a bare
 * TextLayout with the default font at size 30, for line breaks, marks and heights. The later tests
 * use a Text component below the scene's root, with a RectArea where the space matters. Expected
 * widths are not written as numbers but measured with the same font, so they hold whatever its
 * glyphs are.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class TextLayoutTests
{
    private readonly Scene scene = new();

    /// <summary>Each text is as wide as the longest line that is expected of it.</summary>
    [Theory]
    [InlineData("one two three", "one two|three")]
    [InlineData("one two three four five", "one two|three four|five")]
    [InlineData("a well-known", "a well-|known")]
    [InlineData("今天天气很好", "今天天|气很好")]
    [InlineData("你好,世界", "你好,|世界")] // no closing mark begins a line
    [InlineData("你好！世界", "你好！|世界")]
    [InlineData("ちょっと待って", "ちょっと|待って")]
    [InlineData("新しいレベルで王冠がもらえます。", "新しいレベルで|王冠がもらえます。")] // rather than within a word
    [InlineData("王冠がもらえます", "王冠が|もらえます")]
    [InlineData("気球が上がります", "気球が|上がります")]
    [InlineData("ピースを入れ替えて", "ピースを|入れ替えて")]
    [InlineData("今天有10枚", "今天有|10枚")] // a number and what it counts
    [InlineData("abcdefghij", "abcde|fghij")] // a word longer than the line
    public void Lines_break_at_the_width(string text, string expected)
    {
        // The bars show where breaks are expected. Each piece is laid out alone, without wrapping,
        // and the widest sets the width for the whole text.
        var lines = expected.Split('|');
        float width = lines.Max(line => Layout(line).Width);
        var layout = Layout(text, width);
        // Counts of characters are compared. A space at a break belongs to no line: "one two
        // three" gives 7 and 5, though it has 13 characters.
        Assert.Equal(lines.Select(line => line.Length), layout.Lines.Select(line => line.Count));
        // Leaves room for rounding when the widths of glyphs are added up.
        Assert.True(layout.Width <= width * 1.001f);
    }

    /// <summary>
    /// Line breaks and valid marks are not counted, so the coloured and enlarged text has 7
    /// characters: "red", a space and "big". A break at the end still opens an empty line. In the
    /// last case all 18 characters count, even the closing mark that nothing opened.
    /// </summary>
    [Theory]
    [InlineData("", 1, 0)]
    [InlineData("a\nb", 2, 2)]
    [InlineData("a\n", 2, 1)]
    [InlineData("\n\na", 3, 1)]
    [InlineData("<color=#ff0000>red</color> <size=60>big</size>", 1, 7)]
    [InlineData("1 < 2 <b> </color>", 1, 18)] // what is no mark is shown
    public void Marks_and_breaks(string text, int lines, int characters)
    {
        var layout = Layout(text);
        Assert.Equal((lines, characters), (layout.Lines.Count, layout.Count));
    }

    [Fact]
    public void A_larger_word_makes_its_line_higher_and_keeps_the_base_line()
    {
        var plain = Layout("a\nb");
        var mixed = Layout("a<size=60>a</size>\nb");
        // Size 60 is twice the 30 of the layout, so the first line is two plain lines high: three
        // in place of two, or 1.5 times the height.
        Assert.Equal(plain.Height * 1.5f, mixed.Height, 3);
        Assert.Equal(plain.Lines[0].Baseline * 2, mixed.Lines[0].Baseline, 3);
    }

    [Fact]
    public void A_font_file_names_one_typeface_for_labels_and_one_for_headlines()
    {
        using var files = new AssetFixture();
        files.Write("Font/title.font", "Roboto-Medium Roboto-Bold\n");
        files.Write("Font/wrong.font", "Roboto-Medium");
        var font = files.Assets().Load<Font>("Font/title")!;
        // The advance of a 'W' identifies the typeface, which works only while the two faces
        // differ in it.
        Assert.Equal(Font.Find("Roboto-Medium")!.Glyph('W').Advance, font.For(TextLook.Plain, scene).Glyph('W').Advance);
        Assert.Equal(Font.Find("Roboto-Bold")!.Glyph('W').Advance, font.For(TextLook.Headline, scene).Glyph('W').Advance);
        // Collecting starts after the good file was loaded, so the list holds only what the wrong
        // one causes.
        using var log = Log.Collect();
        Assert.Null(files.Assets().Load<Font>("Font/wrong"));
        Assert.Equal(["Error: assets/Font/wrong.font:1: 'Roboto-Medium' are not the names of two typefaces."], log.Lines);
    }

    [Theory]
    [InlineData("zh-CN", 0, 0.5)] // in the corner
    [InlineData("zh-TW", 0.3, 0.7)] // in the middle
    public void Marks_stand_where_the_language_has_them(string language, double from, double to)
    {
        // Has to be set before the typeface is asked for, as For takes the language from the
        // scene.
        scene.Singleton<Writing>().Language = language;
        var mark = Font.Default.For(TextLook.Plain, scene).Glyph('，');
        Assert.InRange(mark.Ink.Center.X / mark.Advance, from, to);
        // The mark's height differs too: its centre is near the base line in the corner, and 0.2
        // to 0.6 above it in the middle.
        Assert.InRange(mark.Ink.Center.Y, from == 0 ? -0.2 : 0.2, from == 0 ? 0.2 : 0.6);
    }

    /// <summary>
    /// A slash separates two numbers that are grouped each on its own, and three digits get no
    /// comma.
    /// </summary>
    [Theory]
    [InlineData("X150", "X150")]
    [InlineData("1500/5000", "1,500/5,000")]
    [InlineData("1234567", "1,234,567")]
    public void Amounts_are_shown_in_groups_of_three_digits(string content, string shown)
    {
        var text = new SceneObject("text", scene.Root).Add<Text>();
        (text.Content, text.GroupsDigits) = (shown, false);
        float width = text.PreferredWidth;
        (text.Content, text.GroupsDigits) = (content, true);
        // The same object measured the text with its commas written out and grouping off, so equal
        // widths mean that the same characters are shown.
        Assert.Equal(width, text.PreferredWidth);
    }

    [Fact]
    public void Best_fit_shrinks_until_the_text_fits_and_no_further()
    {
        var text = new SceneObject("text", scene.Root).Add<Text>();
        text.Object.Add<RectArea>().SizeDelta = new Vector2(150, 40);
        text.Content = "Collect all honey cells";
        text.BestFit = true;
        Assert.True(text.PreferredHeight > 40); // at its own size
        var line = text.Lines[^1];
        // The last base line must lie inside the area's height of 40, while the lower bound of 25
        // catches text that was shrunk too far.
        Assert.InRange(line.Baseline, 25, 40);
        text.Content = "Congratulations"; // no word is cut in two to keep its size
        Assert.Single(text.Lines);
        text.Object.Area!.SetSize(new Vector2(1000, 100));
        // With ample room the text returns to its own size and does not grow beyond it.
        Assert.Equal(text.PreferredWidth, text.Lines[0].Width, 3);
    }

    [Theory]
    [InlineData("Mud keeps out. One match nearby clears it.", 2, "One match nearby clears it.")]
    [InlineData("泥でピースが入りません。隣でそろえて消します。", 2, "隣でそろえて消します。")]
    [InlineData("All the way up to the stars, for the biggest present! Who'll be the first?", 3, "Who'll be the first?")]
    [InlineData("Win new levels and build a lot of rockets. Ten bring you the next present!", 3, "you the next present!")] // or "rockets." would stand alone
    [InlineData("So! One match right beside the mud will wash it all away.", 2, "the mud will wash it all away.")] // the second one needs two lines
    public void Even_lines_begin_with_a_sentence_where_that_takes_no_more_of_them(string content, int lines, string last)
    {
        var text = new SceneObject("text", scene.Root).Add<Text>();
        text.Object.Add<RectArea>().SizeDelta = new Vector2(480, 200);
        (text.Content, text.FontSize, text.Wraps, text.EvenLines) = (content, 30, true, true);
        Assert.Equal(lines, text.Lines.Count);
        // Read before the content is replaced, since the same component then measures the expected
        // last line on its own. Equal widths stand for equal text.
        float width = text.Lines[^1].Width;
        text.Content = last;
        Assert.Equal(text.PreferredWidth, width, 3);
    }

    /// <summary>
    /// Without a width nothing wraps, and only line breaks in the text begin a new line.
    /// </summary>
    private static TextLayout Layout(string text, float width = float.PositiveInfinity) =>
        new(text, new TextFormat(Font.Default, 30) { WrapWidth = width });
}
