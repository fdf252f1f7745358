namespace Engine;

/// <summary>Told in every step in which the pointer moves that was pressed on it.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}
