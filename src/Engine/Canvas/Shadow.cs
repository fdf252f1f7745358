using System.Numerics;

namespace Engine;

/// <summary>Draws the graphic a second time beneath itself, shifted and in one colour.</summary>
public class Shadow : Component, IMeshEffect
{
    public Color EffectColor { get; set => Change(ref field, value); } = new(0, 0, 0, 0.5f);

    public Vector2 EffectDistance { get; set => Change(ref field, value); } = new(1, -1);

    /// <summary>The shadow is as transparent as the graphic.</summary>
    public bool UseGraphicAlpha { get; set => Change(ref field, value); } = true;

    public virtual void Modify(GraphicMesh mesh)
    {
        var triangles = new List<MeshVertex>();
        mesh.AddTrianglesTo(triangles);
        ApplyShadow(triangles, EffectColor, 0, triangles.Count, EffectDistance);
        mesh.SetTriangles(triangles);
    }

    /// <summary>Appends copies of the vertices from <paramref name="start"/> to before <paramref name="end"/>, then shifts and colours those in place: they are drawn first.</summary>
    protected void ApplyShadow(List<MeshVertex> vertices, ByteColor color, int start, int end, Vector2 offset)
    {
        for (int i = start; i < end; i++)
        {
            var vertex = vertices[i];
            vertices.Add(vertex);
            vertex.Position += new Vector3(offset, 0);
            vertex.Color = UseGraphicAlpha ? color with { A = (byte)(color.A * vertex.Color.A / 255) } : color;
            vertices[i] = vertex;
        }
    }

    protected override void OnEnable() => Get<Graphic>()?.Rebuild();

    protected override void OnDisable() => Get<Graphic>()?.Rebuild();

    protected void Change<T>(ref T field, T value)
    {
        field = value;
        Object?.Get<Graphic>()?.Rebuild();
    }
}
