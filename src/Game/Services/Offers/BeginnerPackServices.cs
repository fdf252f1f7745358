namespace MatchGame;

/// <summary>The starter pack.</summary>
public sealed class BeginnerPackServices
{
    public void Init() { }

    public bool IsOpen() => false;

    public void OpenActivity() { }
}
