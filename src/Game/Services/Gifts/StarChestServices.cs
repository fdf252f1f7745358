namespace MatchGame;

/// <summary>The chest that fills with stars.</summary>
public sealed class StarChestServices
{
    public void Init() { }
}
