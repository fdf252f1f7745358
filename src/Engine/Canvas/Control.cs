namespace Engine;

/// <summary>Something of the interface that the player works with.</summary>
public abstract class Control : Component
{
    /// <summary>Otherwise it catches the pointer but does nothing.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Puts its parts as its values say. They may have got others in their template after this component's.</summary>
    protected virtual void Show() { }

    protected override void OnEnable() => Show();

    protected void Change<T>(ref T field, T value)
    {
        field = value;
        Show();
    }

    /// <summary>Neither it nor a group around it is switched off for the player.</summary>
    protected bool Responds
    {
        get
        {
            if (!Interactable) return false;
            for (var item = Object; item is not null; item = item.Parent)
                if (item.Get<CanvasGroup>() is { Interactable: false, Running: true }) return false;
            return true;
        }
    }
}
