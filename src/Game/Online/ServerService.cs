namespace MatchGame;

/// <summary>The game's way to its server.</summary>
public sealed class ServerService
{
    public void Init() { }
}
