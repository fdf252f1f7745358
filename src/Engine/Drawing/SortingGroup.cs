namespace Engine;

/// <summary>Everything below this object is drawn together: orders inside never mix with orders outside.</summary>
public sealed class SortingGroup : VisualComponent
{
    public int SortingOrder { get; set => SetOrder(ref field, value); }

    /// <summary>Its order counts among those outside of all groups, whichever group its object lies in.</summary>
    public bool AtRoot { get; set => SetOrder(ref field, value); }

    /// <summary>The only part of the world in which the group is seen, so that things can slide out from behind an edge. Null is everywhere.</summary>
    public HalfPlane? Seen { get; set => Set(ref field, value); }
}
