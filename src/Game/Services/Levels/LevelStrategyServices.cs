namespace MatchGame;

/// <summary>Chooses how a new level leans before it begins.</summary>
public sealed class LevelStrategyServices
{
    private readonly LevelStrategyEnd _levelStrategyEnd = new();

    public void Init() { }

    public LevelStrategyEnd LevelStrategy() => _levelStrategyEnd;
}
