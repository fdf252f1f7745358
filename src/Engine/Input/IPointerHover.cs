namespace Engine;

/// <summary>Told when the pointer comes over its object and when it goes, pressed or not.</summary>
public interface IPointerHover
{
    void OnPointerEnter();

    void OnPointerExit();
}
