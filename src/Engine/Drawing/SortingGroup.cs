namespace Engine;

/// <summary>Everything below this object is drawn together: orders inside never mix with orders outside.</summary>
public sealed class SortingGroup : VisualComponent
{
    public int SortingOrder { get; set => SetOrder(ref field, value); }
}
