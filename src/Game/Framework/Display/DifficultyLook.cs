using Engine;

namespace MatchGame;

/// <summary>How an object of a form looks in usual, hard and very hard levels. Each list has these three, or is left out; a fourth is for levels of coins.</summary>
public sealed class DifficultyLook : Component
{
    public Sprite[] sprites = [];

    /// <summary>Of its text.</summary>
    public Color[] colors = [];

    /// <summary>Of the edge of its headline.</summary>
    public Color[] edges = [];

    /// <summary>Of its skeleton.</summary>
    public string[] skins = [];

    /// <summary>What its skeleton begins with.</summary>
    public string[] clips = [];

    public bool[] shown = [];

    public void Show(LevelBtnEnum type)
    {
        if (sprites.Length > 0) Get<Image>()!.Sprite = Of(sprites);
        if (colors.Length > 0) Get<Text>()!.Color = Of(colors);
        if (edges.Length > 0) Get<Text>()!.EdgeColor = Of(edges);
        if (shown.Length > 0) Object.SetActive(Of(shown));
        if (Get<Skeleton>() is not { } skeleton) return;
        if (skins.Length > 0) skeleton.Skin = Of(skins);
        if (clips.Length > 0) skeleton.StartingClip = Of(clips);
        skeleton.Initialize();

        T Of<T>(T[] looks) => looks[type switch { LevelBtnEnum.Hard => 1, LevelBtnEnum.SuperHard => 2, LevelBtnEnum.GoldLevels when looks.Length > 3 => 3, _ => 0 }];
    }
}
