using Engine;

namespace MatchGame;

/// <summary>The texts of a cell that shows a gift of the season pass. The badge and the banner are those of its <see cref="CollectRewardItem"/>.</summary>
public sealed class PassCheckPreviewItem : Component
{
    public Image image = null!;

    /// <summary>For coins and times.</summary>
    public Text text = null!;

    /// <summary>For what is counted.</summary>
    public Text text2 = null!;
    public SceneObject? limitless;
    public Text? limitlessText;
    public SceneObject[] banner = [];
    public SceneObject? plus;
}
