using System.Numerics;

namespace Engine;

/// <summary>
/// Places are flat: x to the right, y up, z only decides ties of the drawing order. Angles are degrees about the three axes,
/// counter-clockwise; a turn about x or y shows as a squeeze, half a turn as a mirrored picture.
/// </summary>
public sealed partial class SceneObject
{
    private Vector3 localPosition;
    private Vector3 localAngles;
    private Vector3 localScale = Vector3.One;
    private (float Scale, float Drop) sunk = (1, 0);
    private Matrix3x2 world;
    private float worldZ;
    private bool worldKnown;

    /// <summary>The rectangle that this object is in the interface, if it is one. It and <see cref="LocalPosition"/> follow each other.</summary>
    public RectArea? Area { get; internal set; }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            if (localPosition.Z != value.Z) Scene?.OrderChanged();
            Place(ref localPosition, value);
            Area?.FollowPosition();
        }
    }

    public Vector3 LocalAngles
    {
        get => localAngles;
        set => Place(ref localAngles, value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set => Place(ref localScale, value);
    }

    /// <summary>The turn about the screen's axis, in degrees.</summary>
    public float LocalAngle
    {
        get => localAngles.Z;
        set => LocalAngles = localAngles with { Z = value };
    }

    public Vector3 Position
    {
        get
        {
            var matrix = WorldMatrix;
            return new Vector3(matrix.M31, matrix.M32, worldZ);
        }
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Vector3 Angles
    {
        get => Parent is null ? localAngles : Parent.Angles + (Parent.Mirrored ? localAngles with { Z = -localAngles.Z } : localAngles);
        set
        {
            var local = Parent is null ? value : value - Parent.Angles;
            LocalAngles = Parent is { Mirrored: true } ? local with { Z = -local.Z } : local;
        }
    }

    public float Angle
    {
        get => Angles.Z;
        set => Angles = Angles with { Z = value };
    }

    public Vector3 WorldScale => Parent is null ? localScale : Parent.WorldScale * localScale;

    public Matrix3x2 WorldMatrix
    {
        get
        {
            if (!worldKnown)
            {
                world = LocalMatrix;
                worldZ = localPosition.Z;
                if (Parent is not null)
                {
                    world *= Parent.WorldMatrix;
                    worldZ += Parent.worldZ;
                }
                worldKnown = true;
            }
            return world;
        }
    }

    /// <summary>From this object's coordinates to the world's.</summary>
    public Vector3 ToWorld(Vector3 local)
    {
        var flat = Vector2.Transform(new Vector2(local.X, local.Y), WorldMatrix);
        return new Vector3(flat, worldZ + local.Z);
    }

    /// <summary>From the world to this object's coordinates. Under an object squeezed to nothing only the shift is undone.</summary>
    public Vector3 ToLocal(Vector3 point)
    {
        var flat = new Vector2(point.X, point.Y);
        flat = Matrix3x2.Invert(WorldMatrix, out var back) ? Vector2.Transform(flat, back) : flat - WorldMatrix.Translation;
        return new Vector3(flat, point.Z - worldZ);
    }

    /// <summary>From this object's coordinates to those of one above it, also while that is scaled to nothing.</summary>
    internal Matrix3x2 MatrixTo(SceneObject above)
    {
        var matrix = Matrix3x2.Identity;
        for (var item = this; item is not null && item != above; item = item.Parent) matrix *= item.LocalMatrix;
        return matrix;
    }

    private Matrix3x2 LocalMatrix
    {
        get
        {
            var matrix = Matrix3x2.CreateScale(
                sunk.Scale * localScale.X * (localAngles.Y == 0 ? 1 : MathF.Cos(float.DegreesToRadians(localAngles.Y))),
                sunk.Scale * localScale.Y * (localAngles.X == 0 ? 1 : MathF.Cos(float.DegreesToRadians(localAngles.X))));
            if (localAngles.Z != 0) matrix *= Matrix3x2.CreateRotation(float.DegreesToRadians(localAngles.Z));
            matrix.Translation = new Vector2(localPosition.X, localPosition.Y - sunk.Drop);
            return matrix;
        }
    }

    /// <summary>Turned over by its angles, its parents' included: seen from behind, turns run the other way.</summary>
    private bool Mirrored =>
        (MathF.Cos(float.DegreesToRadians(localAngles.Y)) * MathF.Cos(float.DegreesToRadians(localAngles.X)) < 0) != (Parent?.Mirrored ?? false);

    private void Place(ref Vector3 field, Vector3 value)
    {
        if (field == value) return;
        field = value;
        PlacementChanged();
    }

    private void PlaceInWorld(Vector3 position, Vector3 angles, Vector3 scale)
    {
        Position = position;
        Angles = angles;
        var outer = Parent?.WorldScale ?? Vector3.One;
        LocalScale = new Vector3(Ratio(scale.X, outer.X), Ratio(scale.Y, outer.Y), Ratio(scale.Z, outer.Z));
        static float Ratio(float inner, float outer) => outer == 0 ? inner : inner / outer;
    }

    /// <summary>Shows the object smaller and lower than it stands, as a pressed button. Whoever places it need not know.</summary>
    internal void Sink(float scale, float drop)
    {
        if (sunk == (scale, drop)) return;
        sunk = (scale, drop);
        PlacementChanged();
    }

    /// <summary>Puts a rectangle where its anchors want it.</summary>
    internal void PlaceByAnchors(Vector2 position) => Place(ref localPosition, new Vector3(position, localPosition.Z));

    private void PlacementChanged()
    {
        Scene?.Changed();
        Forget();
    }

    private void Forget()
    {
        if (!worldKnown) return; // then nothing below knows its place either
        worldKnown = false;
        foreach (var child in children) child.Forget();
    }
}
