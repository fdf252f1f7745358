namespace Engine;

/// <summary>A component that decides what is seen, or in which order.</summary>
public abstract class VisualComponent : Component
{
    /// <summary>For values that change the picture.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Object?.Scene?.Changed();
    }

    /// <summary>For values that decide what is drawn at all, or in which order.</summary>
    private protected void SetOrder<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Object?.Scene?.OrderChanged();
    }
}
