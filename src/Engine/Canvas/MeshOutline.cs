using System.Numerics;

namespace Engine;

/// <summary>
/// An outline that a mesh effect wants round a piece of an image: the effect has grown the quad by the outline's width on every side,
/// and the picture with it, so that the piece itself stays where it was.
/// </summary>
internal static class MeshOutline
{
    /// <summary>Takes the outline off the quad, which shrinks back to its piece of the picture. Null where the quad shows nothing.</summary>
    /// <param name="picture">The sprite's area of its texture.</param>
    public static (Material Material, MeshVertex[] Corners)? Take(Span<MeshVertex> quad, in Rect picture)
    {
        var (first, second, last) = (quad[0], quad[1], quad[3]);
        float across = second.Uv0.X - first.Uv0.X, down = first.Uv0.Y - last.Uv0.Y;
        if (across == 0 || down == 0) return null;
        // What one whole picture to the right and upwards is on the object.
        Vector3 right = (second.Position - first.Position) / across, up = (first.Position - last.Position) / down;
        var source = first.Uv1 == default ? new Vector4(0, 0, 1, 1) : first.Uv1;

        var grown = quad.ToArray();
        for (int i = 0; i < 4; i++)
        {
            var color = first.Uv3;
            grown[i].Color = new Color(color.X, color.Y, color.Z, color.W * quad[i].Color.A / 255f);
            var uv = new Vector2(Math.Clamp(quad[i].Uv0.X, source.X, source.Z), Math.Clamp(quad[i].Uv0.Y, source.Y, source.W));
            quad[i].Position += right * (uv.X - quad[i].Uv0.X) + up * (uv.Y - quad[i].Uv0.Y);
            quad[i].Uv0 = new Vector4(uv, 0, 0);
        }

        var material = new Material("outline");
        material.SetVector("_Source", new Vector4(picture.X + source.X * picture.Width, picture.Y + (1 - source.W) * picture.Height,
            picture.X + source.Z * picture.Width, picture.Y + (1 - source.Y) * picture.Height));
        material.SetVector("_Reach", new Vector4(first.Normal.Z * picture.Width / right.Length(), first.Normal.Z * picture.Height / up.Length(), 0, 0));
        return (material, grown);
    }
}
