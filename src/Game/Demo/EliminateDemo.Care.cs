using EliminateModule;
using Engine;
using static EliminateModule.EliminateItemType;

namespace MatchGame;

/// <summary>The care mini game, which no level of the map has: a switch of the drawer puts it beside a small board of its own.</summary>
public sealed partial class EliminateDemo
{
    private const string CareTemplate = "e_minigame";

    public Toggle careToggle = null!;

    private void SetUpCare() => careToggle.Changed += on => Board.SetLoadLevelABData(on ? _ => CareLevel() : null);

    private void ShowCare()
    {
        if (careToggle.IsOn) Board.GetManager().AttachMiniGame(CareTemplate);
    }

    /// <summary>With colours among the things: hints and reshuffles look for those.</summary>
    private static string CareLevel()
    {
        EliminateItemType[] things = [MiniGameSoap, MiniGameCloth, MiniGameToyBear, Match1, Match3, Match4];
        var level = new LevelBuilder(30).Page(".........\n.........\n.........\n.........\n.........", page => page.Random(things).Spawn(things));
        foreach (var thing in things.SkipLast(3)) level.Target(thing, 9);
        return level.ToText();
    }
}
