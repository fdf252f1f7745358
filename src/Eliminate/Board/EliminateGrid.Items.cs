using Engine;

namespace EliminateModule;

/// <summary>The items in the cell's layers. The cell does not own them: a slot that is replaced does not release who stood there.</summary>
public sealed partial class EliminateGrid
{
    private static readonly EliminateLayer[] coverLayers = [EliminateLayer.Top, EliminateLayer.Up3, EliminateLayer.Up2, EliminateLayer.Up1];

    /// <summary>The piece that falls and matches.</summary>
    public EliminateItem? GetMatchItem() => items[(int)EliminateLayer.Middle];

    public EliminateItem? GetItemInLayer(EliminateLayer layer) => items[(int)layer];

    public EliminateItem?[] GetAllItems() => items;

    public void GetGridFallItems(out EliminateItem?[] fallItems) => fallItems = items;

    public EliminateItem? GetTopCoverItem()
    {
        foreach (var layer in coverLayers)
            if (items[(int)layer] is { } cover) return cover;
        return null;
    }

    public bool IsGridEmpty() => Array.TrueForAll(items, item => item is null);

    public SceneObject GetLayerRoot(EliminateLayer layer) => gridRoots[(int)layer] ??= parentPage.GetGridRootInLayer(layer, hIndex, wIndex);

    public EliminatePage GetParentPage() => parentPage;

    public void InitialItem(EliminateItem item) => item.InitialItem(this);

    public void ReplaceItem(EliminateItem? item, bool shouldReset, bool shouldResetTrans = true, bool shouldFrush = true)
    {
        if (item is null) return;
        items[(int)item.layer] = item;
        item.Object.SetParent(GetLayerRoot(item.layer));
        item.Object.SetActive(true); // pieces made for a reshuffle enter the board hidden
        if (shouldReset) item.InitialItem(this);
        item.JustSetParentGrid(this);
        if (shouldResetTrans) item.Object.Rest();
        if (shouldFrush) OnItemChanged();
        item.SetSortingOrder(hIndex, wIndex);
    }

    /// <summary>Takes an item out of the cell; it is neither destroyed nor released.</summary>
    public bool RemoveItem(EliminateItem? item, bool shouldFrush)
    {
        bool removed = false;
        for (int i = 0; i < items.Length; i++)
        {
            if (item is null || items[i] != item) continue;
            items[i] = null;
            removed = true;
        }
        if (shouldFrush) OnItemChanged();
        if (removed) GetMatchItem()?.OnBelongedGridRemoveItem();
        if (DyeItem() is { } dyed) manager.GridDye(dyed);
        return removed;
    }

    /// <summary>A cover may have outlived its piece. Below one that comes in with another it breaks, and counts: nobody could reach it there.</summary>
    internal void MakeRoomFor(EliminateItem newcomer)
    {
        if (GetItemInLayer(newcomer.layer) is { dying: false }) manager.reactions!.MakeRoom(this, newcomer.layer);
    }

    public EliminateItem FallTo(EliminateItem fallItem)
    {
        MakeRoomFor(fallItem);
        items[(int)fallItem.layer] = fallItem;
        fallItem.Object.SetParent(GetLayerRoot(fallItem.layer));
        fallItem.SetSortingOrder(hIndex, wIndex);
        fallItem.FallTo(this);
        OnItemChanged();
        GetTopCoverItem()?.SomeItemFallToSameGrid();
        return fallItem;
    }

    public EliminateItem LeaveFrom(EliminateItem fallItem, float speed)
    {
        RemoveItem(fallItem, true);
        if (fallItem.layer == EliminateLayer.Middle && dynamicStrategyItemIDList is { Count: > 0 } plan && plan[0] == fallItem.dynamicStrategyID)
            plan.RemoveAt(0);
        this.speed = speed;
        return fallItem;
    }

    /// <summary>Places a newly made item, in the slot of its own layer, and plays its birth.</summary>
    public void Born(EliminateItem bornItem, EliminateLayer layer, bool isPropBorn, bool shouldLock)
    {
        ReplaceItem(bornItem, shouldReset: true);
        bornItem.Born(isPropBorn, shouldLock, false);
    }
}
