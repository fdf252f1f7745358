namespace Engine;

/// <summary>Everything below this object is drawn together: orders inside never mix with orders outside.</summary>
public sealed class SortingGroup : Component
{
    private int sortingOrder;

    public int SortingOrder
    {
        get => sortingOrder;
        set
        {
            if (sortingOrder == value) return;
            sortingOrder = value;
            Object?.Scene?.OrderChanged();
        }
    }
}
