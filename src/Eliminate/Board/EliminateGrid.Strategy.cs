namespace EliminateModule;

/// <summary>What the difficulty strategy plans for the cell. Without a plan every answer lets the piece through.</summary>
public sealed partial class EliminateGrid
{
    public void SetDynamicStrategyItemIDs(List<int>? itemIDList) => dynamicStrategyItemIDList = itemIDList;

    public bool IsDynamicStrategyItemIDMatch(int itemID) => dynamicStrategyItemIDList is not { Count: > 0 } plan || plan[0] == itemID;

    public bool IsDynamicStrategyItemIDExist(int itemID) => dynamicStrategyItemIDList is not { Count: > 0 } plan || plan.Contains(itemID);

    public bool RemoveDynamicStrategyItemID(int itemID) => dynamicStrategyItemIDList?.Remove(itemID) ?? false;

    public void ResetSpawnerDynamicStrategyItems()
    {
        foreach (var spawner in spawners) spawner?.SetDynamicStrategyGenerateItems([], []);
    }

    public void SetDynamicStrategySyntheticProp(List<DynamicStrategyGeneratePropInfor.MatchInfor>? propMatchInforList) =>
        dynamicStrategySyntheticPropMatchInforList = propMatchInforList;

    public DynamicStrategyGeneratePropInfor.MatchInfor? GetDynamicStrategySyntheticPropMatchInfor() =>
        dynamicStrategySyntheticPropMatchInforList is { Count: > 0 } plan ? plan[0] : null;

    /// <summary>Takes the first planned special off the plan, here or in every cell of its shape. False when somewhere another one was planned.</summary>
    public bool RemoveDynamicStrategySyntheticProp(EliminateItemType propType, bool shouldRemoveWholeShape)
    {
        if (propType == EliminateItemType.None) return true;
        if (GetDynamicStrategySyntheticPropMatchInfor() is not { } planned || planned.syntheticType != propType) return false;
        if (!shouldRemoveWholeShape)
        {
            dynamicStrategySyntheticPropMatchInforList!.RemoveAt(0);
            return true;
        }
        bool all = true;
        for (int i = 0; i < planned.matchH.Length; i++)
            if (parentPage.GridAt(planned.matchH[i], planned.matchW[i]) is { } grid)
                all &= grid.RemoveDynamicStrategySyntheticProp(propType, false);
        return all;
    }
}
