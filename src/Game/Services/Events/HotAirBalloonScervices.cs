namespace MatchGame;

/// <summary>The balloon race.</summary>
public sealed class HotAirBalloonScervices
{
    public void Init() { }
}
