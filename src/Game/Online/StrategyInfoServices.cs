namespace MatchGame;

/// <summary>Actions that the server asks for by name.</summary>
public sealed class StrategyInfoServices
{
    public void Clear() { }
}
