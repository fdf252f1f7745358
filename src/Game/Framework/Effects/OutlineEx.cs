/*
 * Widens each triangle through OutlineMesh and packs the outline's colour, width and picture
 * borders into vertex channels, so no values are set on the material here. OnCreate puts the
 * material on the graphic; Modify fills the mesh at a rebuild. The two public fields are plain, so
 * call _Refresh after changing them.
 */
using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>An outline about a text or an image, drawn by a material of its own. The mesh tells it colour, width and the picture's borders.</summary>
public sealed class OutlineEx : Component, IMeshEffect
{
    private const string Shader = "UI/OutlineEx";
    /// <summary>
    /// Shared by all instances and emptied first in Modify, so its content holds only for one call.
    /// </summary>
    private static readonly List<MeshVertex> m_VetexList = [];

    public Color OutlineColor = Color.White;
    public int OutlineWidth;

    public void _Refresh() => Get<Graphic>()?.Rebuild();

    public void Modify(GraphicMesh mesh)
    {
        m_VetexList.Clear();
        mesh.AddTrianglesTo(m_VetexList);
        var color = new Vector4(OutlineColor.R, OutlineColor.G, OutlineColor.B, OutlineColor.A);
        OutlineMesh.Widen(m_VetexList, OutlineWidth, (vertex, least, most) =>
        {
            vertex.Uv0 = new Vector4(vertex.Uv0.X, vertex.Uv0.Y, 0, 0);
            vertex.Uv1 = new Vector4(least, most.X, most.Y);
            vertex.Normal = new Vector3(0, 0, OutlineWidth);
            vertex.Tangent = Vector4.Zero;
            vertex.Uv3 = color;
            return vertex;
        });
        mesh.SetTriangles(m_VetexList);
    }

    protected override void OnCreate()
    {
        // A graphic that already has this shader keeps its material.
        if (Get<Graphic>() is { } graphic && graphic.Material?.Shader != Shader)
        {
            if (ResourcesMgr.GetInstance().LoadResource<Material>("Material/OutlineEx") is { } material) graphic.Material = material;
            else Log.Error("没有找到材质OutlineMat.mat");
        }
        _Refresh();
    }
}
