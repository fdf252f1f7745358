using UIFramework;

namespace MatchGame;

/// <summary>The player's mark on the map.</summary>
public sealed class MapAvatarBtn : BaseItem
{
    public override void Init() { }
}
