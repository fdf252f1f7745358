namespace MatchGame;

/// <summary>The paid time of the season pass.</summary>
public sealed class VipServices
{
    public void Init() { }
}
