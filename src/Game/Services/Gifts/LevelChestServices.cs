namespace MatchGame;

/// <summary>The chest that fills with won levels.</summary>
public sealed class LevelChestServices
{
    public void Init() { }

    public void AddLevelChestNum() { }
}
