namespace Engine;

/// <summary>Something that is seen. Within the nearest sorting group or canvas: by order, then farther z first, then older first.</summary>
public abstract class Renderer : Component
{
    private int sortingOrder;
    private Material? material;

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

    /// <summary>Null draws the plain picture.</summary>
    public Material? Material
    {
        get => material;
        set => Set(ref material, value);
    }

    /// <summary>The layer on which cameras find it: its object's, or its canvas's.</summary>
    internal string SeenLayer { get; set; } = "";

    /// <summary>Writes what is seen of it now.</summary>
    protected internal abstract void Draw(QuadBatch batch);

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Object?.Scene?.Changed();
    }
}
