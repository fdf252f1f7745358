using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Shows the player's coins and counts to the new amount when they change.</summary>
public class CionColumn : BaseItem
{
    /// <summary>By which flights find the counters of coins.</summary>
    public const string Tag = "coin";

    private const float CountingTime = 0.5f;

    private AnimationBase? counting;

    public Text _Text = null!;

    /// <summary>All that the player has seen arrive.</summary>
    public static int Coins => Math.Max(0, GameData.GetInstance().GetData(GameDataEnum.CION) - CoinsToCome.GetInstance().Num);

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

    /// <summary>What was counted too early is counted again as it arrives.</summary>
    public void Await()
    {
        if (counting is not null) AnimationMrg.GetInstance().RemoveAnimation(counting);
        counting = null;
        if (int.TryParse(_Text.Content, out int shown) && shown > Coins) _Text.Content = $"{Coins}";
    }

    protected override void OnCreate() => Init();
}
