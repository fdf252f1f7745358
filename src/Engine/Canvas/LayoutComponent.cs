namespace Engine;

/// <summary>Sizes its own rectangle, or places those of its children, before every picture in which something has changed.</summary>
public abstract class LayoutComponent : Component
{
    /// <summary>Does the work now, for this object alone.</summary>
    public abstract void Apply();

    protected override void OnEnable() => Scene.Layouts.Add(this);

    protected override void OnDisable() => Scene.Layouts.Remove(this);

    /// <summary>How wide a rectangle is, or is about to be: fitters and containers may not have had their turn.</summary>
    protected static float WidthOf(RectArea area, bool preferred)
    {
        if (area.Object.Get<LayoutItem>() is { Width: > 0 } item) return item.Width;
        return (preferred || area.Object.Get<SizeFitter>() is { Running: true, FitsWidth: true }) && area.Object.Get<ILayoutSize>() is { } size
            ? size.PreferredWidth : area.Width;
    }

    protected static float HeightOf(RectArea area, bool preferred, float width)
    {
        if (area.Object.Get<LayoutItem>() is { Height: > 0 } item) return item.Height;
        return (preferred || area.Object.Get<SizeFitter>() is { Running: true, FitsHeight: true }) && area.Object.Get<ILayoutSize>() is { } size
            ? size.HeightAt(width) : area.Height;
    }
}
