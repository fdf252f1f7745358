using UIFramework;

namespace MatchGame.Tests;

/// <summary>What events hear of a level, without playing it.</summary>
internal static class PlayedLevel
{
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
