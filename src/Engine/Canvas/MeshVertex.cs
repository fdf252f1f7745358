using System.Numerics;

namespace Engine;

/// <summary>A corner as mesh effects see it.</summary>
public struct MeshVertex
{
    /// <summary>In the coordinates of the graphic's object.</summary>
    public Vector3 Position;

    /// <summary>Its depth is the width of an outline, in the same units.</summary>
    public Vector3 Normal;
    public Vector4 Tangent;
    public ByteColor Color;

    /// <summary>
    /// The place in the picture, y up. Every letter has a square of its own, so that the middle of a quad tells which one it shows,
    /// also after the quad has grown evenly.
    /// </summary>
    public Vector4 Uv0;
    public Vector4 Uv1;
    public Vector4 Uv2;

    /// <summary>The colour of the outline whose width the normal holds.</summary>
    public Vector4 Uv3;
}
