namespace MatchGame;

/// <summary>What happens between the end of a level and the free home screen.</summary>
public sealed class HomeScreenProcessServices
{
    public void Init() { }

    public void StartProcess(bool ClearanceNewLevel, int coinNum) { }

    public void FailProcess(bool ClearanceNewLevel) { }

    public void UpdateMap(int coinNum) { }

    public void CoinWin(int num) { }

    public void CollectAnimation() { }

    public void IconAanimation() { }

    public void ShowLevelRestart() { }
}
