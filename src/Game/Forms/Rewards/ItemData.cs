using Engine;

namespace MatchGame;

/// <summary>A cell that shows a thing and how many of it.</summary>
public sealed class ItemData : Component
{
    public Image image = null!;
    public Text text = null!;
}
