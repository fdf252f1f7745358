using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>How far the player has come, beside his picture.</summary>
public sealed class PlayerRecord : BaseItem
{
    public Text level = null!;
    public Text stars = null!;

    protected override void OnCreate()
    {
        Show(null);
        ReceiveMessage(ProConst.MAIN_UI_FORM_DISPKAY, Show);
        ReceiveMessage(ProConst.MESSAGE_MAIN_END_DRAG_ITEM, Show);
    }

    private void Show(object? value)
    {
        var levels = ServiceMgr.Get<AllLevelData>();
        level.Content = levels.CurrentMaxLevel.ToString();
        stars.Content = levels.GetTotalStars().ToString();
    }
}
