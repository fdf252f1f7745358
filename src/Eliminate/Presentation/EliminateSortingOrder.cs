using Engine;

namespace EliminateModule;

/// <summary>A part of a piece that is drawn a fixed number of orders above or below it.</summary>
public sealed class EliminateSortingOrder : Component
{
    public int addOrder;

    public void SetSortingOrder(int baseOrder)
    {
        foreach (var component in Object.Components)
            if (component is Renderer renderer) renderer.SortingOrder = baseOrder + addOrder;
    }
}
