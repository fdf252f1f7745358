using MatchGame;
using UIFramework;

/// <summary>How far the player has climbed, and who is left.</summary>
public sealed class MagmaUIForm : BaseUIForm
{
    public void Init(Action? action, MagmaActivityVictoryOrFailEnum mode) { }
}
