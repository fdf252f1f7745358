namespace MatchGame;

/// <summary>How many continues for an advert a player gets.</summary>
public sealed class LevelResurreclServices
{
    public void Init() { }

    public void Modify() { }

    public bool IsAD() => false;

    public void AddAD() { }
}
