namespace Engine;

/// <summary>A switch with a mark that shows while it is on.</summary>
public sealed class Toggle : Control, IPointerClick
{
    /// <summary>Shown while the toggle is on.</summary>
    public SceneObject? Mark { get; set => Change(ref field, value); }

    public bool IsOn { get; set => Change(ref field, value); }

    /// <summary>The player switched it; setting <see cref="IsOn"/> says nothing.</summary>
    public event Action<bool>? Changed;

    protected override void Show() => Mark?.SetActive(IsOn);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Responds) return;
        IsOn = !IsOn;
        Changed?.Invoke(IsOn);
    }
}
