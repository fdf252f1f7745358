namespace MatchGame;

/// <summary>The part of the screen that nothing covers.</summary>
public sealed class ScreenSafeAreaServices
{
    public void Init() { }
}
