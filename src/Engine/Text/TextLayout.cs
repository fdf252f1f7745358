namespace Engine;

/// <summary>
/// Where the letters of a text go: broken into lines and measured, the origin at the upper left, y up. Alignment comes when it is
/// placed on a rectangle, so one layout serves every place.
/// </summary>
internal sealed class TextLayout
{
    private const string NeverFirst = "!?:;,.)]%、。》」』】…・ー！％），．：；？～〜々ぁぃぅぇぉっゃゅょァィゥェォッャュョ";
    private const string NeverLast = "([《「『【（";

    /// <summary>A line that is at least so full may end with a phrase, though more of the next one would fit.</summary>
    private const float FullEnough = 0.3f;

    /// <summary>Letters on which Japanese words and the small ones after them end, but not the stems of compound verbs.</summary>
    private const string EndsWord = "をがはにでともへやてばらくいるぐすつたなねよかんど";

    private readonly List<Letter> letters = [];
    private readonly List<Line> lines = [];

    public TextLayout(string text, in TextFormat format)
    {
        var characters = TaggedText.Read(text, format.Size, format.Tags);
        int start = 0;
        bool more;
        do
        {
            int end = LineEnd(characters, start, format, out int next);
            AddLine(characters, start, end, format);
            more = next < characters.Count || end < characters.Count && characters[end].Code == '\n';
            start = next;
        }
        while (more);
        Count = letters.Count;
    }

    public List<Letter> Letters => letters;

    public List<Line> Lines => lines;

    /// <summary>Laid-out characters, spaces included.</summary>
    public int Count { get; }

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>A word is longer than its line.</summary>
    public bool SplitsWord { get; private set; }

    /// <summary>Lines that end in the middle of something that one reads at a stretch.</summary>
    public int SplitPhrases { get; private set; }

    /// <summary>The upper left corner of a line when the text stands aligned on that rectangle.</summary>
    public (float X, float Top) Place(Line line, Rect rect, TextAlignment alignment)
    {
        int column = (int)alignment % 3, row = (int)alignment / 3;
        return (rect.X + (rect.Width - line.Width) * column / 2, rect.Top - (rect.Height - Height) * row / 2);
    }

    /// <summary>The end of the line that begins at <paramref name="start"/>, and where the next one begins.</summary>
    private int LineEnd(List<TaggedText.Character> characters, int start, in TextFormat format, out int next)
    {
        float width = 0;
        int breakEnd = -1, breakNext = -1;
        (int End, int Next) phrase = (-1, -1);
        for (int i = start; i < characters.Count; i++)
        {
            var (code, size, _) = characters[i];
            if (code == '\n')
            {
                next = i + 1;
                return i;
            }
            if (code == ' ')
            {
                // A space at the end of a line may stand over its edge.
                if (breakNext != i) breakEnd = i;
                breakNext = i + 1;
                if (width >= FullEnough * format.WrapWidth) phrase = (breakEnd, breakNext);
            }
            else if (i > start && MayBreakBefore(characters[i - 1].Code, code))
            {
                breakEnd = breakNext = i;
                if (width >= FullEnough * format.WrapWidth && EndsPhrase(i < 2 ? 0 : characters[i - 2].Code, characters[i - 1].Code, code)) phrase = (i, i);
            }

            width += (format.Font.Glyph(code).Advance + format.LetterSpacing) * size;
            if (code == ' ' || width - format.LetterSpacing * size <= format.WrapWidth * 1.0001f || i == start) continue;
            if (breakNext <= start)
            {
                SplitsWord = true;
                breakEnd = breakNext = i;
            }
            if (phrase.Next > start) (breakEnd, breakNext) = phrase;
            else if (characters[breakEnd].Code != ' ') SplitPhrases++;
            next = breakNext;
            return breakEnd;
        }
        next = characters.Count;
        return characters.Count;
    }

    /// <summary>
    /// Ideographs and kana may stand apart everywhere, but no closing mark or small kana begins a line, and a number keeps what it
    /// counts; other words after a hyphen.
    /// </summary>
    private static bool MayBreakBefore(int before, int code) =>
        before == '-' && char.IsLetter((char)code)
        || (IsWide(before) || IsWide(code)) && before != ' ' && !char.IsAsciiDigit((char)before) && !NeverFirst.Contains((char)code) && !NeverLast.Contains((char)before);

    /// <summary>
    /// After a mark, and in Japanese where ideographs or katakana follow a word's end. Between hiragana only a particle shows it: を
    /// always, others right after ideographs or katakana, unless that is how an ending begins (上がる, 次には).
    /// </summary>
    private static bool EndsPhrase(int second, int before, int code)
    {
        if ("、。！？，；：".Contains((char)before)) return true;
        if (!IsHiragana(code)) return EndsWord.Contains((char)before);
        bool endsName = second is >= 0x30A0 and < 0xA000;
        return (char)before switch
        {
            'を' => true,
            'が' => endsName && !"げらりるれろっ".Contains((char)code),
            'は' or 'に' or 'で' or 'も' => endsName && !"がきしすにのはも".Contains((char)code),
            _ => false,
        };
    }

    private static bool IsHiragana(int code) => code is > 0x3040 and < 0x30A0;

    private static bool IsWide(int code) => code is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFA0 or >= 0x20000 and < 0x40000;

    private void AddLine(List<TaggedText.Character> characters, int start, int end, in TextFormat format)
    {
        float tallest = 0, x = 0, width = 0;
        int first = letters.Count;
        for (int i = start; i < end; i++)
        {
            var (code, size, color) = characters[i];
            var glyph = format.Font.Glyph(code);
            letters.Add(new Letter(glyph, x, size, color));
            tallest = Math.Max(tallest, size);
            x += glyph.Advance * size;
            if (code != ' ') width = x;
            x += format.LetterSpacing * size;
        }
        if (tallest == 0) tallest = end < characters.Count ? characters[end].Size : format.Size;

        float height = (format.Font.Ascent + format.Font.Descent) * tallest;
        float top = lines.Count == 0 ? 0 : Height + height * (format.LineSpacing - 1);
        lines.Add(new Line(first, letters.Count - first, width, top + format.Font.Ascent * tallest));
        Height = top + height;
        Width = Math.Max(Width, width);
    }

    /// <param name="X">Of the pen, from the start of its line.</param>
    public readonly record struct Letter(FontGlyph Glyph, float X, float Size, Color? Color);

    /// <param name="Baseline">Below the text's upper edge.</param>
    public readonly record struct Line(int First, int Count, float Width, float Baseline);
}
