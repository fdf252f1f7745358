namespace MatchGame;

/// <summary>Decides which forms open by themselves on the home screen, and in which order.</summary>
public sealed class PopUpServices
{
    public void Init() { }

    public void AddPopUp(string[] positions, int priority, Func<string, bool> judge, Action<string> turnOn, bool mustPopUp) { }

    public void InitPopUp(string position) { }

    public void NextPopUp() { }

    public int GetPrepareList() => 0;

    public void ClearPopUp() { }
}
