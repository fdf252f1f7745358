namespace Engine;

/// <summary>
/// What a wide window shows at both sides of the screen while this object is there: a landscape that goes on, mirrored and out of
/// focus, or a shade that falls over it. Of several, the one that came last counts.
/// </summary>
public sealed class Beside : Component
{
    /// <summary>As large as the screen.</summary>
    public Sprite? Sprite { get; set => Set(ref field, value); }

    public Color Shade { get; set => Set(ref field, value); }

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

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Scene.Changed();
    }
}
