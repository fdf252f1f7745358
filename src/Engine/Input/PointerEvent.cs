using System.Numerics;

namespace Engine;

/// <summary>One touch or mouse press on the interface, from its beginning to its end. Positions are pixels of the game's screen.</summary>
public sealed class PointerEvent
{
    public int Id { get; internal init; }

    public Vector2 Position { get; internal set; }

    /// <summary>The movement in this step.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal init; }

    /// <summary>The camera that shows what was pressed.</summary>
    public required Camera Camera { get; init; }

    /// <summary>The topmost object under the pointer now, whether it handles anything or not.</summary>
    public SceneObject? Target { get; internal set; }

    public bool Dragging { get; internal set; }

    internal SceneObject? Pressed { get; set; }

    internal SceneObject? Clicked { get; set; }

    internal SceneObject? Dragged { get; set; }
}
