using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>What the game knows about the level being played and this run of the program. Never saved.</summary>
public sealed class TemporaryData
{
    public static TemporaryData Current => Scene.Current.Singleton<TemporaryData>();

    private readonly HashSet<PrePropType> preProps = [];
    private readonly Dictionary<PropType, int> propUses = [];

    /// <summary>Testers play.</summary>
    public bool IsDebugMode { get; set; }

    public bool IsInLevel { get; set; }

    /// <summary>The level chosen for play.</summary>
    public int InLevel { get; set; }

    /// <summary>It is the highest one open.</summary>
    public bool InNewLevel { get; set; }

    public LevelBtnEnum LevelEnum { get; set; } = LevelBtnEnum.Normal;

    /// <summary>Which continue for coins comes next in this level, from 1; it sets the price.</summary>
    public int CoinResurrec { get; set; }

    /// <summary>Continues for an advert in this level.</summary>
    public int ADResurrec { get; set; }

    /// <summary>The level has cost a life, which only a win gives back.</summary>
    public bool TookLife { get; set; }

    /// <summary>Lives that a win brings: 1 when the level took one, or a video was watched for it.</summary>
    public int DepositLife { get; set; }

    public int CoinCountBeforePay { get; set; }

    /// <summary>Where the shop was opened from.</summary>
    public string ShopEnter { get; set; } = "";

    /// <summary>The purchase that is under way.</summary>
    public string? PurchaseProductId { get; set; }

    /// <summary>The boosters of this level came from an advert.</summary>
    public bool IsWatchPreProVideo { get; set; }

    /// <summary>1 from a social login until the player was told of it.</summary>
    public int IsFBLogin { get; set; }

    /// <summary>How often that booster was used in this level.</summary>
    public int GetUseInProCount(PropType propType) => propUses.GetValueOrDefault(propType);

    public void AddUseInProCount(PropType propType) => propUses[propType] = GetUseInProCount(propType) + 1;

    public void ResetUseInProCount() => propUses.Clear();

    /// <summary>Whether that booster was taken into this level.</summary>
    public bool IsUsePrePro(PrePropType prePropType) => preProps.Contains(prePropType);

    public void UpdatePreProState(PrePropType[]? prePropTypes)
    {
        preProps.Clear();
        preProps.UnionWith(prePropTypes ?? []);
    }
}
