namespace MatchGame;

/// <summary>More coins after a win, for an advert.</summary>
public sealed class WinCoinADSServices
{
    public void Init() { }

    public bool IsShow() => false;

    /// <summary>Draws a gift.</summary>
    public int RewardsID() => 0;

    /// <param name="action">What follows once the gift has landed.</param>
    public void EarnRewards(int reward, Action? action) => action?.Invoke();
}
