using System.Numerics;

namespace EliminateModule;

/// <summary>
/// An item larger than one cell is a controller, which has the picture and the lives and stands in no cell's layer, and a listener in
/// each cell that it covers. Whatever meets a listener reaches its controller.
/// </summary>
public sealed partial class EliminateItem
{
    private const float CellSize = EliminateConstant.GRID_SIDE_SIZE;

    // How a letter lies from its upper left cell: its picture fills one cell and stands upright.
    private static readonly Dictionary<EliminateItemType, (float Scale, float Angle, Vector3 Middle)> letterPlaces = new()
    {
        [EliminateItemType.Letter1x2] = (2, 0, new(0, -0.5f * CellSize, 0)),
        [EliminateItemType.Letter2x4] = (4, 0, new(0.5f * CellSize, -1.5f * CellSize, 0)),
        [EliminateItemType.Letter3x6] = (6, 0, new(CellSize, -2.5f * CellSize, 0)),
        [EliminateItemType.Letter2x1] = (2, 90, new(0.5f * CellSize, 0, 0)),
        [EliminateItemType.Letter4x2] = (4, 90, new(1.5f * CellSize, -0.5f * CellSize, 0)),
        [EliminateItemType.Letter6x3] = (6, 90, new(2.5f * CellSize, -CellSize, 0)),
    };

    private EliminateGrid[] listenerGrids = [];

    /// <summary>Binds a controller, already set up in its own cell, to its listeners: it takes its place over them and, where its template says so, their lives.</summary>
    /// <param name="listeners">At least one; each has this item as its controller.</param>
    /// <param name="controlType">Says how a letter lies.</param>
    public void SetItemListeners(EliminateItem[] listeners, EliminateItemType controlType)
    {
        JustSetItemListeners(listeners);
        if (letterPlaces.TryGetValue(controlType, out var letter))
        {
            Object.Position += letter.Middle;
            Object.Angle = letter.Angle;
            Object.LocalScale = new Vector3(letter.Scale, letter.Scale, 1);
        }
        else Object.Position = listenerGrids.Aggregate(Vector3.Zero, (sum, grid) => sum + grid.Object.Position) / listenerGrids.Length;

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

    public EliminateItem[] GetListeners() => itemListeners ?? [];

    /// <summary>The cells that the item covers.</summary>
    public EliminateGrid[] GetListenerGrids() => listenerGrids;

    private void FindListenerGrids() => listenerGrids = Array.ConvertAll(GetListeners(), listener => listener.parentGrid!);

    /// <summary>How many of its lives something can take.</summary>
    public int GetListenerLifeCount() => destroyRestrictType.Count(restriction => restriction != EliminateItemType.None);

    /// <summary>The pool may have made another item of one that was destroyed long before its controller.</summary>
    private bool Owns(EliminateItem listener) => listener.itemController == this;

    private void DestroyListeners()
    {
        foreach (var listener in GetListeners())
            if (!listener.dying && Owns(listener)) listener.FromControllerDestroy();
        itemListeners = null; // but its cells stay known: what is left of it may need them
    }
}
