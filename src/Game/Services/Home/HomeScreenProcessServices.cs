namespace MatchGame;

/// <summary>What happens between the end of a level and the free home screen.</summary>
public sealed class HomeScreenProcessServices
{
    public void Init() { }
}
