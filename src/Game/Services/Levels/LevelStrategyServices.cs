namespace MatchGame;

/// <summary>Chooses how a new level leans before it begins.</summary>
public sealed class LevelStrategyServices
{
    public void Init() { }
}
