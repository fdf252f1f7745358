namespace MatchGame;

/// <summary>The paid offer to go on with a lost level.</summary>
public sealed class ResurrectionActivityServices
{
    public void Init() { }
}
