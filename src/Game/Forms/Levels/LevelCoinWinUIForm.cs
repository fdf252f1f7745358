using UIFramework;

/// <summary>Won a level of coins.</summary>
public sealed class LevelCoinWinUIForm : BaseUIForm
{
    public void Init(int star, int score, int coinNum) { }
}
