using System.Numerics;

namespace Engine;

/// <summary>Hides whatever graphics below this object stand out of a rectangle. There the pointer doesn't find them either.</summary>
public sealed class RectMask : VisualComponent, IPointerFilter
{
    /// <summary>Null is the object's own rectangle.</summary>
    public RectArea? Window { get; set => Set(ref field, value); }

    internal RectArea? Area => Window ?? Object.Area;

    internal RectMask? Outer => Object.Parent?.GetInParents<RectMask>();

    public bool Accepts(Vector2 screenPoint, Camera camera) => Area?.ContainsScreenPoint(screenPoint, camera) ?? true;
}
