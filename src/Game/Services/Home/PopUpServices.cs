namespace MatchGame;

/// <summary>Decides which forms open by themselves on the home screen, and in which order.</summary>
public sealed class PopUpServices
{
    public void Init() { }
}
