using Engine;

namespace EliminateModule;

/// <summary>How a picture or a headline looks in each dress of a level.</summary>
public sealed class DressLook : Component
{
    public Sprite[] sprites = [];

    /// <summary>Of the edge of its letters.</summary>
    public Color[] edges = [];

    public void Show(LevelDress dress)
    {
        if (sprites.Length > 0) Get<Image>()!.Sprite = sprites[(int)dress];
        if (edges.Length > 0) Get<Text>()!.EdgeColor = edges[(int)dress];
    }
}
