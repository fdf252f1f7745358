namespace MatchGame;

/// <summary>The box that opens with time.</summary>
public sealed class MysteryBoxServices
{
    public void Init() { }
}
