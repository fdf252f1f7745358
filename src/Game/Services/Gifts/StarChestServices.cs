namespace MatchGame;

/// <summary>The chest that fills with stars.</summary>
public sealed class StarChestServices
{
    public void Init() { }

    public bool IsOpen() => false;

    /// <param name="initNum">The level's stars before this win.</param>
    /// <param name="endNum">Those of this win.</param>
    public void AddLevelChestNum(int initNum, int endNum) { }
}
