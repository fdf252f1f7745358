using Engine;

namespace MatchGame;

/// <summary>How an object of a form looks in usual, hard and very hard levels. Each list has these three, or is left out.</summary>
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
        int degree = type switch { LevelBtnEnum.Hard => 1, LevelBtnEnum.SuperHard => 2, _ => 0 };
        if (degree < sprites.Length) Get<Image>()!.Sprite = sprites[degree];
        if (degree < colors.Length) Get<Text>()!.Color = colors[degree];
        if (degree < edges.Length) Get<Text>()!.EdgeColor = edges[degree];
        if (degree < shown.Length) Object.SetActive(shown[degree]);
        if (Get<Skeleton>() is not { } skeleton) return;
        if (degree < skins.Length) skeleton.Skin = skins[degree];
        if (degree < clips.Length) skeleton.StartingClip = clips[degree];
        skeleton.Initialize();
    }
}
