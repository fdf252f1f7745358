namespace Engine;

/// <summary>An animator, skeleton or particle system: advanced by the scene after the tweens, before the late updates.</summary>
public interface IAnimated
{
    void Advance(float step);
}
