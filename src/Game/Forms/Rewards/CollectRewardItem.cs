using Engine;

namespace MatchGame;

/// <summary>A cell that shows a thing and how many of it, or for how long it is unlimited.</summary>
public sealed class CollectRewardItem : Component
{
    public Image image = null!;
    public Text text = null!;

    /// <summary>The badge of what is unlimited for a time.</summary>
    public SceneObject limitless = null!;
    public Text limitlessText = null!;

    /// <summary>Stand behind the text.</summary>
    public SceneObject[] banner = [];

    /// <summary>Joins it to the one before.</summary>
    public SceneObject plus = null!;
}
