using Engine;

namespace MatchGame;

/// <summary>A cell that shows a level's target, with a hook for when it is met.</summary>
public sealed class LevelItemData : Component
{
    public Image image = null!;
    public Text text = null!;
    public SceneObject hook = null!;
}
