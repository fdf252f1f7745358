namespace Engine;

/// <summary>A switch with a mark that shows while it is on.</summary>
public sealed class Toggle : Control, IPointerClick
{
    private bool isOn;
    private SceneObject? mark;

    /// <summary>Shown while the toggle is on.</summary>
    public SceneObject? Mark
    {
        get => mark;
        set
        {
            mark = value;
            mark?.SetActive(isOn);
        }
    }

    public bool IsOn
    {
        get => isOn;
        set
        {
            isOn = value;
            mark?.SetActive(value);
        }
    }

    /// <summary>The player switched it; setting <see cref="IsOn"/> says nothing.</summary>
    public event Action<bool>? Changed;

    protected override void OnEnable() => mark?.SetActive(isOn);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Responds) return;
        IsOn = !IsOn;
        Changed?.Invoke(IsOn);
    }
}
