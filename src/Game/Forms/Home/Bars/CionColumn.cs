using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Shows the player's coins and counts to the new amount when they change.</summary>
public class CionColumn : BaseItem
{
    private const float CountingTime = 0.5f;

    private AnimationBase? counting;

    public Text _Text = null!;

    /// <summary>All that have come in: the last level's may still have to.</summary>
    public static int Coins => GameData.GetInstance().GetData(GameDataEnum.CION) - ServiceMgr.Get<HomeScreenProcessServices>().CoinsToCome;

    public override void Init()
    {
        _Text.Content = Coins.ToString();
        ReceiveMessage(ProConst.MESSAGE_UPDATE_DATA_GOLD, UpdateCion);
    }

    public void UpdateCion(object? obj)
    {
        // Of two counts that end together the older one would write last.
        if (counting is not null) AnimationMrg.GetInstance().RemoveAnimation(counting);
        counting = ToolsAnimation.DOScrollText(_Text.Object, Coins, CountingTime);
    }

    /// <summary>Coins are about to land that the player has already: what was counted too early is counted again as they arrive.</summary>
    public void Await(int coming)
    {
        if (counting is not null) AnimationMrg.GetInstance().RemoveAnimation(counting);
        counting = null;
        if (int.TryParse(_Text.Content, out int shown) && shown > Coins - coming) _Text.Content = $"{Coins - coming}";
    }

    protected override void OnCreate() => Init();
}
