using System.Numerics;

namespace Engine;

/// <summary>May keep a point of the screen from its object and everything below it; the pointer then finds what lies behind.</summary>
public interface IPointerFilter
{
    bool Accepts(Vector2 screenPoint, Camera camera);
}
