using System.Numerics;

namespace Engine;

/// <summary>The keys of one property of one object.</summary>
/// <param name="Part">Index of the object among those that the controller moves.</param>
/// <param name="Which">Index of the value, for properties named in the file.</param>
/// <param name="Texts">The sprites' keys, which the line counts through.</param>
internal sealed record AnimationTrack(int Part, AnimatedProperty Property, KeyLine Keys, Vector2? Pivot, int Which, string[] Texts)
{
    public void Apply(PartPose part, float time)
    {
        var value = Keys.Evaluate(time);
        switch (Property)
        {
            case AnimatedProperty.Position: part.Shift += value.AsVector3(); break;
            case AnimatedProperty.Angles: part.Turn += value.AsVector3(); break;
            case AnimatedProperty.Scale: part.Stretch *= value.AsVector3(); break;
            case AnimatedProperty.Color: part.Tint *= new Color(value.X, value.Y, value.Z, value.W); break;
            case AnimatedProperty.Alpha: part.Alpha *= value.X; break;
            case AnimatedProperty.Active: part.Active = value.X >= 0.5f; break;
            case AnimatedProperty.Sprite: part.Sprite = Texts[(int)value.X]; break;
            case AnimatedProperty.Order: part.Order += (int)value.X; break;
            case AnimatedProperty.Value: part.Values[Which] = value.X; break;
        }
        if (Pivot is { } pivot) part.Pivot = pivot;
    }
}
