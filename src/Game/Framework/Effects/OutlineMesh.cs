using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>
/// Widens the triangles of a graphic evenly on all sides, so that there is room for an outline, and moves their places in the picture
/// along: the picture itself stays as large as it was.
/// </summary>
internal static class OutlineMesh
{
    private const float Nothing = 0.00001f;

    /// <summary>Finishes a widened corner; gets the lower left and upper right place of its triangle in the picture.</summary>
    public delegate MeshVertex Finish(MeshVertex vertex, Vector2 least, Vector2 most);

    public static void Widen(List<MeshVertex> vertices, float width, Finish finish)
    {
        for (int i = 0; i <= vertices.Count - 3; i += 3)
        {
            MeshVertex one = vertices[i], two = vertices[i + 1], three = vertices[i + 2];
            Vector2 p1 = Flat(one.Position), p2 = Flat(two.Position), p3 = Flat(three.Position);
            Vector2 uv1 = Flat(one.Uv0), uv2 = Flat(two.Uv0), uv3 = Flat(three.Uv0);
            var middle = (Vector2.Min(p1, Vector2.Min(p2, p3)) + Vector2.Max(p1, Vector2.Max(p2, p3))) / 2;
            var (least, most) = (Vector2.Min(uv1, Vector2.Min(uv2, uv3)), Vector2.Max(uv1, Vector2.Max(uv2, uv3)));

            var (x, y) = ((Edge: p2 - p1, Uv: uv2 - uv1), (Edge: p3 - p2, Uv: uv3 - uv2));
            if (MathF.Abs(Direction(x.Edge).X) <= MathF.Abs(Direction(y.Edge).X)) (x, y) = (y, x);
            // How far the picture moves on with one unit to the right and one up.
            var right = Step(x.Edge, x.Uv, x.Edge.X);
            var up = Step(y.Edge, y.Uv, y.Edge.Y);
            for (int j = i; j < i + 3; j++)
            {
                var vertex = vertices[j];
                var grows = new Vector2(vertex.Position.X > middle.X ? width : -width, vertex.Position.Y > middle.Y ? width : -width);
                vertex.Position += new Vector3(grows, 0);
                vertex.Uv0 += new Vector4(right * grows.X + up * grows.Y, 0, 0);
                vertices[j] = finish(vertex, least, most);
            }
        }
    }

    private static Vector2 Direction(Vector2 edge) => edge.Length() < Nothing ? Vector2.Zero : Vector2.Normalize(edge);

    private static Vector2 Step(Vector2 edge, Vector2 uv, float along) => edge.Length() < Nothing ? Vector2.Zero : uv / edge.Length() * (along > 0 ? 1 : -1);

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);

    private static Vector2 Flat(Vector4 point) => new(point.X, point.Y);
}
