namespace MatchGame;

/// <summary>Teaches the player, one step at a time.</summary>
public sealed class GuideMrg
{
    public void Init() { }
}
