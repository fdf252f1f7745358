using System.Numerics;

namespace EliminateModule;

/// <summary>
/// An item larger than one cell is a controller, which has the picture and the lives and stands in no cell's layer, and a listener in
/// each cell that it covers. Whatever meets a listener reaches its controller.
/// </summary>
public sealed partial class EliminateItem
{
    private EliminateGrid[] listenerGrids = [];

    /// <summary>Binds a controller, already set up in its own cell, to its listeners: it takes its place over them and, where its template says so, their lives.</summary>
    /// <param name="listeners">At least one; each has this item as its controller.</param>
    /// <param name="controlType">Says how a letter lies.</param>
    public void SetItemListeners(EliminateItem[] listeners, EliminateItemType controlType)
    {
        JustSetItemListeners(listeners);
        if (obstacle?.LayOver(controlType) != true)
            Object.Position = listenerGrids.Aggregate(Vector3.Zero, (sum, grid) => sum + grid.Object.Position) / listenerGrids.Length;

        if (!countLifeFromListeners) return;
        int lives = listeners.Sum(listener => listener.GetListenerLifeCount());
        if (!oneType) ResetTotalLifeCount(lives);
        totalLifeCount = lives;
        LifeIndex = lives - 1;
    }

    public void JustSetItemListeners(EliminateItem[] listeners)
    {
        itemListeners = listeners;
        FindListenerGrids();
    }

    /// <summary>Puts a listener into each of these cells, in place of what stands there in its layer.</summary>
    internal void Cover(EliminateItemType listenerType, IEnumerable<EliminateGrid?> cells)
    {
        var listeners = new List<EliminateItem>();
        foreach (var cell in cells)
        {
            if (cell is null) continue;
            if (cell.GetItemInLayer(layer) is { } old && old != this) old.ForceDestroy();
            if (Manager.TakeItem(listenerType) is not { } listener) continue;
            listener.SetItemController(this);
            cell.ReplaceItem(listener, shouldReset: true);
            listeners.Add(listener);
        }
        JustSetItemListeners([.. listeners]);
    }

    public EliminateItem[] GetListeners() => itemListeners ?? [];

    /// <summary>The cells that the item covers.</summary>
    public EliminateGrid[] GetListenerGrids() => listenerGrids;

    private void FindListenerGrids() => listenerGrids = Array.ConvertAll(GetListeners(), listener => listener.parentGrid!);

    /// <summary>How many of its lives something can take.</summary>
    public int GetListenerLifeCount() => destroyRestrictType.Count(restriction => restriction != EliminateItemType.None);

    /// <summary>The pool may have made another item of one that was destroyed long before its controller.</summary>
    internal bool Owns(EliminateItem listener) => listener.itemController == this;

    private void DestroyListeners()
    {
        foreach (var listener in GetListeners())
            if (!listener.dying && Owns(listener)) listener.FromControllerDestroy();
        itemListeners = null; // but its cells stay known: what is left of it may need them
    }
}
