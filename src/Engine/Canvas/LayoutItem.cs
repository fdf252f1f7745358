namespace Engine;

/// <summary>What a container should know about this child.</summary>
public sealed class LayoutItem : Component
{
    /// <summary>The container leaves it where it is and keeps no room for it.</summary>
    public bool Ignored;

    /// <summary>Takes the place of the size that its content would like; 0 leaves that.</summary>
    public float Width;
    public float Height;
}
