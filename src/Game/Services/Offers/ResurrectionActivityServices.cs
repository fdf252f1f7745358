namespace MatchGame;

/// <summary>The paid offer to go on with a lost level.</summary>
public sealed class ResurrectionActivityServices
{
    public void Init() { }

    /// <summary>The shop's number of what is offered now; 0 for nothing.</summary>
    public int ResurrectionActivityShow() => 0;
}
