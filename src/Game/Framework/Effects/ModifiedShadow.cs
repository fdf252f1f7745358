using Engine;

namespace VertexEffect;

/// <summary>Draws a text or image several times in one colour beneath itself.</summary>
public abstract class ModifiedShadow : Shadow
{
    private static readonly Stack<List<MeshVertex>> pool = [];

    public override void Modify(GraphicMesh mesh)
    {
        if (!pool.TryPop(out var vertices)) vertices = [];
        mesh.AddTrianglesTo(vertices);
        ModifyVertices(vertices);
        mesh.SetTriangles(vertices);
        vertices.Clear();
        pool.Push(vertices);
    }

    public virtual void ModifyVertices(List<MeshVertex> verts) { }

    /// <summary>One copy at each of these places; the graphic itself comes last, on top.</summary>
    protected void CopyTo(List<MeshVertex> verts, IReadOnlyCollection<(float X, float Y)> offsets)
    {
        int count = verts.Count, start = 0;
        verts.EnsureCapacity(count * (offsets.Count + 1));
        foreach (var (x, y) in offsets)
        {
            ApplyShadow(verts, EffectColor, start, start + count, new(x, y));
            start += count;
        }
    }
}
