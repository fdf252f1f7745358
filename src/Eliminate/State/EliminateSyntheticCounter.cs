namespace EliminateModule;

/// <summary>Counts of a level: specials made, pieces removed, pairs of specials set off together.</summary>
public sealed class EliminateSyntheticCounter
{
    private readonly Dictionary<EliminateItemType, int> madeCounts = [];
    private readonly Dictionary<EliminateItemType, int> itemDestroyCountMap = [];
    private readonly Dictionary<(EliminateItemType, EliminateItemType), int> propGroupTriggerCountMap = [];

    public void ResetCounts()
    {
        madeCounts.Clear();
        itemDestroyCountMap.Clear();
        propGroupTriggerCountMap.Clear();
    }

    /// <summary>Only the five specials are counted.</summary>
    public void AddSyntheticCount(EliminateItemType itemType, int count)
    {
        if (itemType.IsSpecial()) madeCounts[itemType] = madeCounts.GetValueOrDefault(itemType) + count;
    }

    public void AddItemDestroyCount(EliminateItemType itemType, int count) =>
        itemDestroyCountMap[itemType] = itemDestroyCountMap.GetValueOrDefault(itemType) + count;

    public void AddPropGroupTriggerCount(EliminateItemType propType1, EliminateItemType propType2) =>
        propGroupTriggerCountMap[Pair(propType1, propType2)] = GetCount(propType1, propType2) + 1;

    public void GetCounts(out int missleCount, out int horizonCount, out int verticalCount, out int bombCount, out int exchangeCount) =>
        (missleCount, horizonCount, verticalCount, bombCount, exchangeCount) =
        (GetCount(EliminateItemType.Missle), GetCount(EliminateItemType.Horizon), GetCount(EliminateItemType.Vertical),
            GetCount(EliminateItemType.Bomb), GetCount(EliminateItemType.Exchange));

    /// <summary>For a special how many were made, for any other type how many were removed.</summary>
    public int GetCount(EliminateItemType itemType) => (itemType.IsSpecial() ? madeCounts : itemDestroyCountMap).GetValueOrDefault(itemType);

    public int GetCount(EliminateItemType propType1, EliminateItemType propType2) =>
        propGroupTriggerCountMap.GetValueOrDefault(Pair(propType1, propType2));

    private static (EliminateItemType, EliminateItemType) Pair(EliminateItemType one, EliminateItemType other) => one < other ? (one, other) : (other, one);
}
