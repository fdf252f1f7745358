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

    /// <summary>The object under the pointer at the press, and the way from the world to its coordinates at that moment.</summary>
    internal (SceneObject Item, Matrix3x2 FromWorld) Grip { get; init; }

    internal SceneObject? Pressed { get; set; }

    internal SceneObject? Clicked { get; set; }

    internal SceneObject? Dragged { get; set; }

    /// <summary>Something hears what becomes of it.</summary>
    internal bool Holds => (Pressed ?? Clicked ?? Dragged) is not null;

    /// <summary>The graphic was pressed, is still to be seen, and lay under that point then.</summary>
    internal bool Grips(Graphic graphic, Vector2 screenPoint, Camera camera)
    {
        if (graphic.Object != Grip.Item || camera != Camera || !graphic.CatchesPointer || Grip.Item.Area is not { } area) return false;
        var world = camera.ScreenToWorld(screenPoint);
        return Grip.Item.WorldMatrix.GetDeterminant() != 0 && area.Rect.Contains(Vector2.Transform(new Vector2(world.X, world.Y), Grip.FromWorld));
    }
}
