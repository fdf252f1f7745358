namespace Engine;

/// <summary>Told when the pointer that was pressed on it is released, wherever that is, or when a drag takes it away.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}
