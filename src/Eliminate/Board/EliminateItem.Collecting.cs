using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Collectors: pieces of their type that are destroyed anywhere fly to them, until they have enough.</summary>
public sealed partial class EliminateItem
{
    internal EliminateItemType collectType;

    /// <summary>None once enough are on their way.</summary>
    public EliminateItemType CollectType => dying || collectCount < 0 ? None : collectType;

    public int GetCollectCount() => collectCount;

    /// <summary>A flight to it has begun.</summary>
    public void PreMinusCollectCount() => collectCount--;

    /// <summary>Makes a collector of the item, which already stands in its cell.</summary>
    public void SetCollector(EliminateItemData data) => obstacle?.Collect(data);

    /// <summary>A piece has arrived. True when it was the last one.</summary>
    public bool CollectDestroy(bool isTarget) => !dying && obstacle?.TakePiece(isTarget) == true;

    internal void CollectInto(EliminateCollectData data)
    {
        (collectType, totalLifeCount) = (data.collectType, data.count);
        LifeIndex = collectCount = data.count - 1;
    }
}
