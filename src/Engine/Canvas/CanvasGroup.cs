namespace Engine;

/// <summary>Fades everything of the interface below this object together, and can take it from the pointer.</summary>
public sealed class CanvasGroup : VisualComponent
{
    public float Alpha { get; set => Set(ref field, value); } = 1;

    /// <summary>The groups around this one don't fade what is in it.</summary>
    public bool StandsOut { get; set => Set(ref field, value); }

    /// <summary>Otherwise the pointer finds what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Otherwise buttons and the like catch the pointer but do nothing.</summary>
    public bool Interactable { get; set; } = true;
}
