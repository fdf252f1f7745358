namespace MatchGame;

/// <summary>The season pass.</summary>
public sealed class PassCheckServices
{
    public void Init() { }
}
