using System.Numerics;

namespace Engine;

/// <summary>One side of a straight line in the world: all places that lie at least <paramref name="From"/> far in the direction of <paramref name="Towards"/>.</summary>
public readonly record struct HalfPlane(Vector2 Towards, float From)
{
    /// <summary>What lies beyond a place, seen in that direction.</summary>
    public static HalfPlane Beyond(Vector2 place, Vector2 towards) => new(towards, Vector2.Dot(place, towards));

    /// <summary>How far inside a place lies; below 0 it is outside.</summary>
    public float Depth(Vector2 place) => Vector2.Dot(place, Towards) - From;
}
