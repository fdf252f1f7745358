namespace Engine;

/// <summary>
/// The root of a piece of interface. Its order stands on one scale with the orders of sprites, particles and skeletons
/// beside and below it; inside it graphics are drawn in tree order, later siblings on top.
/// </summary>
public sealed class Canvas : Component
{
    private int sortingOrder;

    public int SortingOrder
    {
        get => sortingOrder;
        set
        {
            if (sortingOrder == value) return;
            sortingOrder = value;
            Object?.Scene?.Changed();
        }
    }
}
