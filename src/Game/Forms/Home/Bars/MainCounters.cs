using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The counters of the main screen stay when pages turn: they make room for the player's picture on the map, and leave where nothing costs anything.</summary>
public sealed class MainCounters : BaseItem
{
    internal const float BesidePicture = -90, AtEdge = -226, MoveTime = 0.25f;
    private const float Away = 150;
    private const int Shop = 0, Map = 2;

    public RectArea coins = null!;
    public RectArea lives = null!;

    protected override void OnCreate() => ReceiveMessage(ProConst.MESSAGE_MAIN_END_DRAG_ITEM, TurnTo);

    private void TurnTo(object? page)
    {
        Object.KillTweens();
        coins.Object.LocalMoveXTo(page is Shop ? AtEdge : BesidePicture, MoveTime);
        Object.LocalMoveYTo(page is Shop or Map ? Canvas.Size.Y / 2 : Canvas.Size.Y / 2 + Away, MoveTime);
    }
}
