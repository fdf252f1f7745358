using UIFramework;

/// <summary>Won.</summary>
public sealed class LevelWinUIForm : BaseUIForm
{
    public void Init(int star, int score, bool newLevel, int coinNum) { }
}
