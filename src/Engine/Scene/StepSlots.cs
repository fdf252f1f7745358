namespace Engine;

/// <summary>Where a component stands in the scene's call lists; -1 where it does not.</summary>
internal sealed class StepSlots
{
    public int Update = -1;
    public int Late = -1;
    public int Animated = -1;
}
