namespace MatchGame;

/// <summary>The collection.</summary>
public sealed class CollectActivityServices
{
    public void Init() { }
}
