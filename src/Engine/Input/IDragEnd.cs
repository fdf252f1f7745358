namespace Engine;

/// <summary>Told when the pointer that dragged it is released.</summary>
public interface IDragEnd
{
    void OnDragEnd(PointerEvent pointer);
}
