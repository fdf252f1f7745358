namespace MatchGame;

/// <summary>What is known of the running level's continues.</summary>
public sealed class ResurrectionServices
{
    public void Init() { }
}
