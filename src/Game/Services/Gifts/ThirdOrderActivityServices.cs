namespace MatchGame;

/// <summary>What a row of won levels brings.</summary>
public sealed class ThirdOrderActivityServices
{
    public void Init() { }
}
