namespace Engine;

/// <summary>A component that is called every step, after routines, tweens and animation.</summary>
public interface ILateUpdate
{
    void LateUpdate();
}
