namespace Engine;

/// <summary>A component that is called every step, before the routines.</summary>
public interface IUpdate
{
    void Update();
}
