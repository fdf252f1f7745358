namespace Engine;

/// <summary>
/// Something that is seen. Within the nearest sorting group: by order, then farther z first, then older first. On a canvas: at its place
/// in the tree, unless it has an order of its own.
/// </summary>
public abstract class Renderer : VisualComponent
{
    public int SortingOrder { get; set => SetOrder(ref field, value); }

    /// <summary>Null draws the plain picture.</summary>
    public Material? Material
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            MaterialChanged();
        }
    }

    /// <summary>It lies on a canvas, whose masks and groups hold for it.</summary>
    internal bool InInterface { get; set; }

    /// <summary>The nearest one around it.</summary>
    internal SortingGroup? Group { get; set; }

    internal Surroundings Surroundings => field ??= new Surroundings(this);

    /// <summary>The layer on which cameras find it: its object's, or its canvas's.</summary>
    internal string SeenLayer { get; set; } = "";

    private protected virtual void MaterialChanged() => Object?.Scene?.Changed();

    /// <summary>Writes what is seen of it now.</summary>
    protected internal abstract void Draw(QuadBatch batch);
}
