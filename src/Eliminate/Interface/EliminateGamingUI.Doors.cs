namespace EliminateModule;

/// <summary>Questions about moves and targets, which the <see cref="LevelState"/> answers.</summary>
public sealed partial class EliminateGamingUI
{
    public int InteractionCountDown => state.Moves;

    public int BonusCount => state.Bonus;

    /// <summary>None when the level has no list of targets.</summary>
    public EliminateItemType[]? GetTargetItemTypes() => state.Targets?.Select(target => target.Type).ToArray();

    public int TargetTotalCount() => state.TotalCount;

    public int TargetCurrentCount() => state.NeededCount;

    public bool ExistCoinTarget() => state.CollectsCoins;

    public bool IsTarget(EliminateItemType itemType) => state.IsTarget(itemType);

    /// <summary>What the bar shows; without <paramref name="includePreCount"/> less what is on its way.</summary>
    public int TargetCount(EliminateItemType itemType, bool includePreCount = false) => includePreCount ? state.Left(itemType) : state.Needed(itemType);

    /// <summary>With <paramref name="isJustState"/> pieces still flying count.</summary>
    public bool IsWinned(bool isJustState) => isJustState ? state.IsAsGoodAsWon : state.IsWon;

    public bool IsLosed() => state.IsLost;

    public static EliminateItemType MergeNoNecessaryType(EliminateItemType originType) => Obstacles.CountedAs(originType);
}
