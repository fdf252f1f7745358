using UIFramework;

namespace MatchGame.Tests;

/// <summary>Levels for events: played, or only what is heard of them.</summary>
internal static class PlayedLevel
{
    /// <summary>A whole level on the board, from its window on the map until the player leaves it as the winner.</summary>
    public static void PlayLevel(this GamePlayer player, Action meanwhile)
    {
        MapLevels.Choose(MapLevels.Current);
        player.Play(0.5);
        player.Press("LevelFrontUIForm/play");
        player.Until(() => TemporaryData.Current.IsInLevel);
        player.Play(3);
        meanwhile();
        player.WinLevel();
        player.WaitFor<LevelWinUIForm>();
        player.Press("LevelWinUIForm/btn");
    }

    /// <param name="isNew">Whether it is the highest one open.</param>
    public static void Enter(bool isNew = true) => MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_ENTER_GAME, isNew);

    public static void Win(this GamePlayer player, bool isNew = true)
    {
        Enter(isNew);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_VICTORY, new EliminateData { ClearanceNewLevel = isNew });
        player.Step(5);
    }

    public static void Lose(this GamePlayer player, bool isNew = true)
    {
        Enter(isNew);
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_FAIL, new EliminateFailData { ClearanceNewLevel = isNew });
        player.Step(5);
    }
}
