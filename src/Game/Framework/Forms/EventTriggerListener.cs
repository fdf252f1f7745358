using Engine;

namespace UIFramework;

/// <summary>Lets anybody listen to the touches of an object. A switched-off button stays quiet.</summary>
public sealed class EventTriggerListener : Component, IPointerClick, IPointerDown, IPointerUp, IPointerHover, ISelect
{
    public delegate void VoidDelegate(SceneObject go);

    public VoidDelegate? onClick;
    public VoidDelegate? onDown;
    public VoidDelegate? onEnter;
    public VoidDelegate? onExit;
    public VoidDelegate? onUp;
    public VoidDelegate? onSelect;
    public VoidDelegate? onUpdateSelect;

    private bool isButton;

    private bool Responds => Get<Control>() is not { Interactable: false };

    /// <summary>The object's listener; it gets one when it has none.</summary>
    public static EventTriggerListener Get(SceneObject go) => go.GetOrAdd<EventTriggerListener>();

    /// <summary>That of a button, whose presses are always heard.</summary>
    public static EventTriggerListener GetButton(SceneObject go)
    {
        var listener = Get(go);
        listener.isButton = true;
        return listener;
    }

    /// <summary>A press with its sound, in place of what the button did before.</summary>
    public static void OnClick(SceneObject? button, Action action)
    {
        if (!button.Exists()) return;
        Get(button).onClick = _ =>
        {
            SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
            action();
        };
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Responds || onClick is not { } click) return;
        if (isButton) SoundMgr.Answer("UI_Btn", () => click(Object));
        else click(Object);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Responds) onDown?.Invoke(Object);
    }

    public void OnPointerUp(PointerEvent pointer) => onUp?.Invoke(Object);

    public void OnPointerEnter() => onEnter?.Invoke(Object);

    public void OnPointerExit() => onExit?.Invoke(Object);

    public void OnSelect() => onSelect?.Invoke(Object);

    public void OnUpdateSelected() => onUpdateSelect?.Invoke(Object);
}
