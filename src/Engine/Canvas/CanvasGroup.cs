namespace Engine;

/// <summary>Fades everything of the interface below this object together, and can take it from the pointer.</summary>
public sealed class CanvasGroup : Component
{
    private float alpha = 1;

    public float Alpha
    {
        get => alpha;
        set
        {
            if (alpha == value) return;
            alpha = value;
            Object?.Scene?.Changed();
        }
    }

    /// <summary>Otherwise the pointer finds what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Otherwise buttons and the like catch the pointer but do nothing.</summary>
    public bool Interactable { get; set; } = true;

    internal CanvasGroup? Outer => Object.Parent?.GetInParents<CanvasGroup>();
}
