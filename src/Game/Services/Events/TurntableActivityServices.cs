namespace MatchGame;

/// <summary>The prize wheel.</summary>
public sealed class TurntableActivityServices
{
    public void Init() { }
}
