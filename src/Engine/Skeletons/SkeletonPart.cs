using System.Numerics;

namespace Engine;

/// <param name="Parent">Index of the part that carries it; -1 for none.</param>
/// <param name="At">Its turning point, seen from its parent's, in units of the drawing, y up.</param>
/// <param name="Sprite">Null for a joint that carries others.</param>
internal sealed record SkeletonPart(string Name, int Parent, Vector2 At, float Angle, Vector2 Scale, string? Sprite, bool Visible);
