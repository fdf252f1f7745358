namespace Engine;

/// <summary>Told when the mouse wheel turns over its object.</summary>
public interface IPointerWheel
{
    /// <param name="notches">Positive away from the player.</param>
    void OnWheel(float notches);
}
