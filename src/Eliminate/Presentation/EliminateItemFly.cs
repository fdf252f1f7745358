using Engine;

namespace EliminateModule;

/// <summary>Gives all drawn parts of a flying copy a new order, the parts keeping theirs among themselves.</summary>
public sealed class EliminateItemFly : Component
{
    private List<(Renderer Part, int Offset)>? parts;

    public void SetSortingOrder(int sortingOrder)
    {
        if (parts is null)
        {
            var renderers = Object.GetAll<Renderer>();
            int lowest = renderers.Count == 0 ? 0 : renderers.Min(part => part.SortingOrder);
            parts = renderers.ConvertAll(part => (part, part.SortingOrder - lowest));
        }
        foreach (var (part, offset) in parts) part.SortingOrder = sortingOrder + offset;
    }
}
