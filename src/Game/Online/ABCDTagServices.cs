namespace MatchGame;

/// <summary>Which of the test groups the player belongs to.</summary>
public sealed class ABCDTagServices
{
    public void Init() { }
}
