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

    public static int Coins => GameData.GetInstance().GetSeen(GameDataEnum.CION);

    public override void Init() => ReceiveMessage(ProConst.MESSAGE_UPDATE_DATA_GOLD, UpdateCion);

    public void UpdateCion(object? obj)
    {
        EndCounting(); // of two counts that end together the older one would write last
        counting = ToolsAnimation.DOScrollText(_Text.Object, Coins, CountingTime);
    }

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        EndCounting();
        _Text.Content = $"{Coins}";
    }

    private void EndCounting()
    {
        if (counting is not null) AnimationMrg.GetInstance().RemoveAnimation(counting);
    }
}
