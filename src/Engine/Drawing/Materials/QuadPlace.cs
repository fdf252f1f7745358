using System.Numerics;

namespace Engine;

/// <summary>Where a quad lies: from positions on its texture to the screen (0 to 1, from its upper left corner) and to its object's coordinates.</summary>
/// <param name="Area">The object's rectangle in the interface.</param>
internal readonly record struct QuadPlace(Matrix3x2 Screen, Matrix3x2 Object, Rect Area);
