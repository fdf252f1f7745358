using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>The board beside the cub of the care mini game. No level of the map: the testers' drawer opens it.</summary>
internal static class CareLevel
{
    /// <summary>With colours among the things: hints and reshuffles look for those.</summary>
    public static string Text()
    {
        EliminateItemType[] things = [MiniGameSoap, MiniGameCloth, MiniGameToyBear], all = [.. things, Match1, Match3, Match4];
        var level = new LevelBuilder(30).Page(".........\n.........\n.........\n.........\n.........", page => page.Random(all).Spawn(all));
        foreach (var thing in things) level.Target(thing, 9);
        return level.ToText();
    }
}
