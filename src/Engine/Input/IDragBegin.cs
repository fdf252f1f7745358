namespace Engine;

/// <summary>Told when a pressed pointer starts to move. Only objects that also handle <see cref="IDrag"/> are asked.</summary>
public interface IDragBegin
{
    void OnDragBegin(PointerEvent pointer);
}
