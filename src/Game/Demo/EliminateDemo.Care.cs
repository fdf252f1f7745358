using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>The care mini game, which no level of the map has: a switch of the drawer puts it beside a small board of its own.</summary>
public sealed partial class EliminateDemo
{
    private const string CareTemplate = "e_minigame";
    private const string CareLevel = "eliminate/level/care"; // tools/Levels writes it

    public Toggle careToggle = null!;

    private void SetUpCare() => careToggle.Changed += on => Board.SetLoadLevelABData(on ? _ => Scene.Assets.Load<string>(CareLevel) : null);

    private void ShowCare()
    {
        if (careToggle.IsOn) Board.GetManager().AttachMiniGame(CareTemplate);
    }
}
