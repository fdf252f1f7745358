using Engine;
using MatchGame;
using UIFramework;

/// <summary>The middle page of the main screen: the map, the button that leads into the next level, the player, and the entrances of events.</summary>
public sealed class LogonUIForm : BaseItem
{
    public int _MainUIID;
    public SceneObject _BG = null!;
    public SceneObject _BGAnimation = null!;
    public SceneObject _Play = null!;
    public Language _PlayText = null!;

    /// <summary>The columns of entrances.</summary>
    public SceneObject _Left = null!;
    public SceneObject _Right = null!;

    public override void Init() { }
}
