namespace MatchGame;

/// <summary>What may open by itself.</summary>
public sealed partial class PopUpServices
{
    public void Init() { }
}
