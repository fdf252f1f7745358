using Engine;

namespace EliminateModule;

/// <summary>Gives the renderer of its object a drawing order, for templates whose renderer has none of its own.</summary>
public sealed class SortingOrderEditor : Component
{
    public int sortingOrder;

    protected override void OnCreate()
    {
        if (Get<Renderer>() is { } renderer) renderer.SortingOrder = sortingOrder;
    }
}
