namespace Engine;

/// <summary>
/// What a wide window shows at both sides of the screen while this object is there: a landscape that goes on out of focus, or a shade
/// that falls over it. Of several, that of the highest order counts, or else the one that came last.
/// </summary>
public sealed class Beside : VisualComponent
{
    /// <summary>As high as the screen, and with its middle behind it. Where it ends, it goes on mirrored.</summary>
    public Sprite? Sprite { get; set => Set(ref field, value); }

    /// <summary>Follows above the sprite while that has sunk.</summary>
    public Sprite? Above { get; set => Set(ref field, value); }

    /// <summary>How far the sprite lies below the screen, in parts of its height: a landscape that scrolls.</summary>
    public float Sunk { get; set => Set(ref field, value); }

    /// <summary>The light that falls on both landscapes.</summary>
    public Color Light { get; set => Set(ref field, value); } = Color.White;

    public Color Shade { get; set => Set(ref field, value); }

    public int Order { get; set; }

    protected override void OnEnable()
    {
        Scene.Besides.Add(this);
        Scene.Changed();
    }

    protected override void OnDisable()
    {
        Scene.Besides.Remove(this);
        Scene.Changed();
    }

    internal static Beside? Top(Scene scene, Predicate<Beside> counts)
    {
        Beside? top = null;
        foreach (var item in scene.Besides)
            if (counts(item) && item.Order >= (top?.Order ?? int.MinValue)) top = item;
        return top;
    }
}
