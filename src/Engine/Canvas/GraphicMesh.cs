using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The vertices of a graphic, four for each quad: upper left, upper right, lower right, lower left. As triangles each quad has six:
/// its corners 0, 1, 2 and 2, 3, 0.
/// </summary>
public sealed class GraphicMesh
{
    public List<MeshVertex> Quads { get; } = [];

    public void AddTrianglesTo(List<MeshVertex> triangles)
    {
        triangles.EnsureCapacity(triangles.Count + Quads.Count / 4 * 6);
        for (int i = 0; i < Quads.Count; i += 4) triangles.AddRange([Quads[i], Quads[i + 1], Quads[i + 2], Quads[i + 2], Quads[i + 3], Quads[i]]);
    }

    /// <summary>Replaces all quads by those that the triangles make, two by two.</summary>
    public void SetTriangles(List<MeshVertex> triangles)
    {
        Quads.Clear();
        var corners = CollectionsMarshal.AsSpan(triangles);
        for (int i = 0; i + 6 <= corners.Length; i += 6)
        {
            Quads.AddRange(corners.Slice(i, 3));
            Quads.Add(corners[i + 4]);
        }
    }
}
