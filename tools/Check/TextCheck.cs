/*
 * Measures the text fields of the scene templates in each language and reports those that
 * overflow. Run gathers the fields once through Places, then for each language loads its words,
 * writes them into the same Text objects and asks Fits whether they have room. Languages that fail
 * are collected in each Place, and only after the last one are the messages built. The Text
 * objects and the language manager are shared and changed as the check goes, so the steps must run
 * one after another.
 */
using Engine;
using UIFramework;

/// <summary>Finds texts of the tables that one of the languages makes too long: cut off, or too small to read.</summary>
internal static class TextCheck
{
    /// <summary>What a text may shrink to.</summary>
    private const float Smallest = 20;

    /// <summary>
    /// Size keeps the font size the template came with, because the Text itself is changed during
    /// the check.
    /// </summary>
    private sealed record Place(string Template, Text Text, int Id, float Size)
    {
        public SortedSet<LanguageType> Tight { get; } = [];
    }

    public static IEnumerable<string> Run(Assets assets)
    {
        // ToList is needed: Places is lazy, and a second pass would build new copies with empty
        // Tight sets.
        var places = assets.Templates().Select(key => (Key: key, Template: assets.Load<SceneObject>(key))).Where(found => found.Template?.Area is not null)
            .SelectMany(found => Places(found.Key, found.Template!)).ToList();
        foreach (var language in Enum.GetValues<LanguageType>())
        {
            // Must come before ShowText, which is given only an id and no language.
            LanguageMgr.GetInstance().UpdateLauguageCache(language);
            foreach (var place in places)
            {
                // Undoes the shrinking of the round before; otherwise one language's 20 would
                // carry over to the next.
                place.Text.FontSize = place.Size;
                LanguageMgr.GetInstance().ShowText(place.Id, place.Text);
                // A text that may shrink is measured at its smallest: 34 becomes 20, while 16
                // stays 16. If it fits there, some permitted size fits.
                if (place.Text.BestFit) place.Text.FontSize = Math.Min(place.Text.FontSize, Smallest);
                if (!Fits(place.Text, hasSpaces: language is not (LanguageType.CN or LanguageType.TC or LanguageType.JP))) place.Tight.Add(language);
            }
        }
        // The loop above has already finished, so this lazy query only filters and formats; it
        // measures nothing.
        return places.Where(place => place.Tight.Count > 0).Select(place =>
            $"{place.Template}: '{place.Text.Object.Name}' has too little room for text {place.Id} in {string.Join(", ", place.Tight)}.");
    }

    private static IEnumerable<Place> Places(string key, SceneObject template)
    {
        var canvas = SceneObject.Template("canvas");
        canvas.Add<RectArea>().SizeDelta = Canvas.Size;
        // Skipped are id 0, objects without a Text or an area, and texts whose size a SizeFitter
        // governs, as they have no fixed room to overflow.
        foreach (var language in template.Copy(canvas).GetAll<Language>())
            if (language.LauguageID != 0 && language.Get<Text>() is { } text && text.Object.Area is not null && text.Get<SizeFitter>() is null)
                yield return new Place(key, text, language.LauguageID, text.FontSize);
    }

    private static bool Fits(Text text, bool hasSpaces)
    {
        // Allows a tenth of a percent for float error: a room of 200 accepts 200.2.
        const float rounding = 1.001f;
        var room = text.Object.Area!.Rect.Size * rounding;
        // Without wrapping the text gets unlimited width for its height, so only its own line
        // breaks add lines.
        if (!text.Wraps) return text.PreferredWidth <= room.X && text.HeightAt(float.PositiveInfinity) <= room.Y;
        if (text.HeightAt(room.X) > room.Y) return false;
        // Without spaces the split below would yield whole lines, which may wrap anywhere, and
        // report them as words that are too wide.
        if (!hasSpaces) return true;
        string all = text.Content;
        // Enough height does not prove that a long word fits the width, so each word is measured
        // alone in the same Text. All stops at the first one that is too wide.
        bool fits = all.Split(' ', '\n').All(word =>
        {
            text.Content = word;
            return text.PreferredWidth <= room.X;
        });
        // Puts the full text back, since the loop leaves a single word in it.
        text.Content = all;
        return fits;
    }
}
