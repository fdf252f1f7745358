using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Shows the player's coins and counts to the new amount when they change.</summary>
public class CionColumn : BaseItem
{
    private const float CountingTime = 0.5f;

    public Text _Text = null!;

    private static int Coins => GameData.GetInstance().GetData(GameDataEnum.CION);

    public override void Init()
    {
        _Text.Content = Coins.ToString();
        ReceiveMessage(ProConst.MESSAGE_UPDATE_DATA_GOLD, UpdateCion);
    }

    public void UpdateCion(object? obj) => ToolsAnimation.DOScrollText(_Text.Object, Coins, CountingTime);

    protected override void OnCreate() => Init();
}
