namespace Engine;

/// <summary>Told when the pointer is pressed on its object or on something below it that doesn't handle presses itself.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}
