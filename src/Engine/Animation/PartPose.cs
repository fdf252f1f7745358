using System.Numerics;

namespace Engine;

/// <summary>What the tracks of a clip want of an object or skeleton part, relative to how it rests.</summary>
internal class PartPose(int values = 0)
{
    public Vector3 Shift, Turn, Stretch = Vector3.One;
    public Vector2 Pivot;
    public Color Tint = Color.White;
    public float Alpha = 1;
    public bool? Active;
    public string? Sprite;
    public int Order;

    /// <summary>Properties that the file names.</summary>
    public readonly float?[] Values = new float?[values];

    public void Clear()
    {
        Clear((AnimatedProperty)~0);
        Array.Clear(Values);
    }

    public void Clear(AnimatedProperty which)
    {
        if ((which & AnimatedProperty.Position) != 0) (Shift, Pivot) = (default, default);
        if ((which & AnimatedProperty.Angles) != 0) Turn = default;
        if ((which & AnimatedProperty.Scale) != 0) Stretch = Vector3.One;
        if ((which & AnimatedProperty.Color) != 0) Tint = Color.White;
        if ((which & AnimatedProperty.Alpha) != 0) Alpha = 1;
        if ((which & AnimatedProperty.Active) != 0) Active = null;
        if ((which & AnimatedProperty.Sprite) != 0) Sprite = null;
        if ((which & AnimatedProperty.Order) != 0) Order = 0;
    }

    /// <summary>Goes from this pose towards another; what can't lie between takes the other at once.</summary>
    public void Copy(PartPose other, float rate = 1)
    {
        Shift = Vector3.Lerp(Shift, other.Shift, rate);
        Turn = Vector3.Lerp(Turn, other.Turn, rate);
        Stretch = Vector3.Lerp(Stretch, other.Stretch, rate);
        Pivot = Vector2.Lerp(Pivot, other.Pivot, rate);
        Tint = Color.Lerp(Tint, other.Tint, rate);
        Alpha = float.Lerp(Alpha, other.Alpha, rate);
        (Active, Sprite, Order) = (other.Active, other.Sprite, other.Order);
    }
}
