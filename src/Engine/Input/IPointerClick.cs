namespace Engine;

/// <summary>Told when the pointer is pressed and released on it without a drag.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}
