using System.Numerics;

namespace Engine;

/// <summary>A visible part of the interface: an image or a text on a rectangle. Drawn by the nearest canvas above it.</summary>
public abstract class Graphic : Renderer
{
    private Rect builtFor;
    private bool stale = true;

    public Color Color { get; set => Change(ref field, value); } = Color.White;

    /// <summary>Whether it catches the pointer, also when it is transparent.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Has the picture made anew, and its mesh effects run again, before it is next drawn.</summary>
    public void Rebuild()
    {
        stale = true;
        Object?.Scene?.Changed();
    }

    private protected sealed override void MaterialChanged() => Rebuild();

    internal bool Catches(Vector2 screenPoint, Camera camera) =>
        CatchesPointer && Object.Area is { } area && area.ContainsScreenPoint(screenPoint, camera);

    protected internal override void Draw(QuadBatch batch)
    {
        if (Object.Area is null || Surroundings.Fade is not (> 0 and var fade)) return;
        Refresh();
        Draw(batch, fade);
    }

    /// <summary>Builds it if anything has changed since.</summary>
    private protected void Refresh()
    {
        if (Object.Area is not { } area || !stale && builtFor == area.Rect) return;
        stale = false;
        builtFor = area.Rect;
        Build(area.Rect);
    }

    /// <summary>Makes whatever depends on the rectangle, the content and the mesh effects.</summary>
    protected virtual void Build(Rect rect) { }

    /// <param name="fade">What the groups around it leave of its alpha.</param>
    protected virtual void Draw(QuadBatch batch, float fade) { }

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Rebuild();
    }

    /// <summary>The mesh as the effects on this object leave it; null when there are none.</summary>
    protected GraphicMesh? Affect(Action<GraphicMesh> fill)
    {
        GraphicMesh? mesh = null;
        foreach (var component in Object.Components)
        {
            if (component is not IMeshEffect effect || !component.Running) continue;
            if (mesh is null) fill(mesh = new GraphicMesh());
            Guard.Run((effect, mesh), static pair => pair.effect.Modify(pair.mesh));
        }
        return mesh;
    }
}
