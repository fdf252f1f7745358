using System.Numerics;

namespace Engine;

/// <summary>Hides whatever graphics below this object stand out of its rectangle. There the pointer doesn't find them either.</summary>
public sealed class RectMask : VisualComponent, IPointerFilter
{
    internal RectArea? Area => Object.Area;

    internal RectMask? Outer => Object.Parent?.GetInParents<RectMask>();

    public bool Accepts(Vector2 screenPoint, Camera camera) => Area?.ContainsScreenPoint(screenPoint, camera) ?? true;
}
