namespace MatchGame;

/// <summary>The balloon race.</summary>
public sealed class HotAirBalloonScervices
{
    private readonly HotAirBalloonData data = new();

    public void Init() { }

    public bool IsOpen() => false;

    public void Open() { }

    public bool IsEndPopUp() => false;

    public void EndPopUp() { }

    public void End() { }

    public HotAirBalloonData GetHotAirBalloonData() => data;
}
