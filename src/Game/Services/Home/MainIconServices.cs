namespace MatchGame;

/// <summary>Lets the entrances of the home screen show one after the other what a level has brought.</summary>
public sealed class MainIconServices
{
    public void Init() { }

    public void InitIndex() { }

    public void AddIcon(bool pd, string message) { }

    public void StartIcon() { }

    public int GetIcon() => 0;
}
