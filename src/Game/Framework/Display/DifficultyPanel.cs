/*
 * Recolours a form and swaps its pictures according to the kind of level. Both public methods pick
 * a skin, apply it to the parts they are given, and end in Dress, which passes the kind on to each
 * DifficultyLook in the same form. A kind without a skin leaves the form as it was, looks
 * included.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Dresses a form after the difficulty of its level. Whatever else changes with it has a <see cref="DifficultyLook"/>.</summary>
public static class DifficultyPanel
{
    private const string Folder = "Texture/PopUpUI/";

    /// <summary>
    /// The ending is appended to a picture's name: a hard level turns "UI_contentbg" into
    /// "UI_contentbg2", and a normal one leaves the name bare.
    /// </summary>
    private sealed record Skin(string Ending, Color Outline, Color Words);

    private static readonly Skin normal = new("", Rgb(29, 76, 191), Rgb(3, 72, 179));
    private static readonly Skin hard = new("2", Rgb(152, 23, 29), Rgb(160, 28, 33));
    private static readonly Skin superHard = new("3", Rgb(104, 6, 170), Rgb(117, 0, 204));

    /// <summary>A pop-up's panel, title bar, content, title and, where it has them, its words.</summary>
    public static void SetDifficultyPopup(SceneObject panel, SceneObject titleBar, SceneObject content, SceneObject title, SceneObject? goal, SceneObject? boosters, LevelBtnEnum type)
    {
        if (SkinOf(type) is not { } skin) return;
        Show(panel, "UI_commonpanel" + skin.Ending);
        Show(titleBar, "UI_commonpanelTitle" + skin.Ending);
        Show(content, "UI_contentbg" + skin.Ending);
        Outline(title, skin.Outline);
        // Either may be null or already gone, hence the test for existence before the text is
        // sought.
        foreach (var words in new[] { goal, boosters })
            if (words.Exists() && words.Get<Text>() is { } text) text.Color = skin.Words;
        Dress(panel, type);
    }

    /// <summary>A form that fills the screen.</summary>
    public static void SetDifficulty(SceneObject title, SceneObject background, SceneObject content, LevelBtnEnum type)
    {
        if (SkinOf(type) is not { } skin) return;
        Outline(title, skin.Outline);
        Show(background, "QVT_js_ui" + skin.Ending);
        Show(content, "UI_contentbg" + skin.Ending);
        Dress(background, type);
    }

    /// <summary>
    /// Levels of coins share the normal skin, but Dress still gets their own kind, so a look with a
    /// fourth entry can differ.
    /// </summary>
    private static Skin? SkinOf(LevelBtnEnum type) => type switch
    {
        LevelBtnEnum.Normal or LevelBtnEnum.GoldLevels => normal,
        LevelBtnEnum.Hard => hard,
        LevelBtnEnum.SuperHard => superHard,
        _ => null,
    };

    private static void Show(SceneObject item, string picture)
    {
        // If the object has no image or the picture cannot be loaded, the old picture stays.
        if (item.Get<Image>() is { } image && ResourcesMgr.GetInstance().LoadResource<Sprite>(Folder + picture) is { } sprite) image.Sprite = sprite;
    }

    private static void Outline(SceneObject title, Color color)
    {
        if (title.Get<Text>() is { } text) text.EdgeColor = color;
    }

    private static void Dress(SceneObject part, LevelBtnEnum type)
    {
        // Climbs from the part to the nearest object that holds a form or a canvas group, the part
        // itself included, or to the root if there is none. A canvas group between the part and
        // its form therefore ends the climb early, and looks outside that group are not reached.
        var form = part;
        while (form.Parent is { } parent && form.Get<BaseUIForm>() is null && form.Get<CanvasGroup>() is null) form = parent;
        foreach (var look in form.GetAll<DifficultyLook>()) look.Show(type);
    }

    /// <summary>
    /// Brings 0 to 255 into the range 0 to 1: 191 becomes about 0.749.
    /// </summary>
    private static Color Rgb(byte red, byte green, byte blue) => new(red / 255f, green / 255f, blue / 255f);
}
