namespace MatchGame;

/// <summary>The paid offer to go on with a lost level.</summary>
public sealed class ResurrectionActivityServices
{
    private int offer;

    public void Init() => offer = 0;

    /// <summary>The shop's number of what is offered now; 0 for nothing.</summary>
    public int ResurrectionActivityShow() => offer;

    /// <summary>Until the next start. Only testers do so: no sale is planned yet.</summary>
    public void Begin(int id) => offer = id;
}
