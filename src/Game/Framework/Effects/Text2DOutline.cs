/*
 * Rebuilds a graphic's mesh with room for an outline, and on wish with a gradient and a shadow.
 * Settings reach the screen in two ways: _Refresh copies the outline colours, widths and the
 * offset into the material and then asks for a rebuild, in which Modify builds the vertices from
 * the properties. The property setters go through Change and so through _Refresh. OnCreate gives
 * the graphic its material before it refreshes.
 */
using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>An outline about a text, on wish with colours from top to bottom and a shifted shadow that has an outline of its own.</summary>
public sealed class Text2DOutline : Component, IMeshEffect
{
    private const string sOutlineShader = "TextEffect/Text2DOutline";
    private static readonly Gradient white = new([(0, Color.White)], []);
    /// <summary>
    /// One for each component, since _Refresh writes this text's settings into it.
    /// </summary>
    private Material? made;

    public bool BUseTextGradient { get; set => Change(ref field, value); }

    /// <summary>From the top of the text to its bottom.</summary>
    public Gradient TextGradient { get; set => Change(ref field, value); } = white;

    public Color OutlineColor { get; set => Change(ref field, value); } = Color.White;

    public float OutlineWidth { get; set => Change(ref field, value); }

    public bool BUseShadow { get; set => Change(ref field, value); }

    /// <summary>The shadow keeps its own alpha, however transparent the text is.</summary>
    public bool BShadowAlphaStand { get; set => Change(ref field, value); }

    public bool BUseShadowGradient { get; set => Change(ref field, value); }

    /// <summary>Its first colour is the shadow's.</summary>
    public Gradient ShadowGradient { get; set => Change(ref field, value); } = white;

    public Color ShadowOutlineColor { get; set => Change(ref field, value); } = Color.White;

    public Vector2 ShadowOutlineOffset { get; set => Change(ref field, value); }

    public float ShadowOutlineWidth { get; set => Change(ref field, value); }

    public void _Refresh()
    {
        // A setter can run before there is an object; the value then waits in its property for the
        // refresh in OnCreate.
        if (Object?.Get<Graphic>() is not { } graphic) return;
        if (graphic.Material is { } material)
        {
            material.SetColor("_OutlineColor", OutlineColor);
            material.SetFloat("_OutlineWidth", OutlineWidth);
            material.SetVector("_OutlineOffset", new Vector4(ShadowOutlineOffset, 0, 0));
            material.SetColor("_ShadowOutlineColor", ShadowOutlineColor);
            material.SetFloat("_ShadowOutlineWidth", ShadowOutlineWidth);
        }
        graphic.Rebuild();
    }

    public void Modify(GraphicMesh mesh)
    {
        var text = Widened(mesh, OutlineWidth);
        if (BUseTextGradient) Colour(text);
        if (BUseShadow)
        {
            // Taken afresh from the mesh, which stays unchanged until SetTriangles, so the shadow
            // has its own width and none of the text's gradient.
            var shadow = Widened(mesh, ShadowOutlineWidth);
            Shift(shadow);
            // Earlier triangles are drawn first, so the shadow must stand before the text in the
            // list to lie beneath it.
            text.InsertRange(0, shadow);
        }
        mesh.SetTriangles(text);
    }

    protected override void OnCreate()
    {
        if (Get<Graphic>() is not { } graphic)
        {
            Log.Error("No Graphic Component !");
            return;
        }
        if (made is null || graphic.Material != made) graphic.Material = made = new Material(sOutlineShader);
        _Refresh();
    }

    protected override void OnDestroy()
    {
        if (Get<Graphic>() is { } graphic) graphic.Material = null;
    }

    private static List<MeshVertex> Widened(GraphicMesh mesh, float width)
    {
        var vertices = new List<MeshVertex>();
        mesh.AddTrianglesTo(vertices);
        OutlineMesh.Widen(vertices, width, static (vertex, least, most) =>
        {
            vertex.Uv1 = new Vector4(least, 0, 0);
            vertex.Uv2 = new Vector4(most, 0, 0);
            return vertex;
        });
        return vertices;
    }

    private void Shift(List<MeshVertex> vertices)
    {
        // Needs at least one colour in the gradient.
        ByteColor color = ShadowGradient.Colors[0].Color;
        for (int i = 0; i < vertices.Count; i++)
        {
            var vertex = vertices[i];
            vertex.Position += new Vector3(ShadowOutlineOffset, 0);
            // Unless it stands alone, the shadow fades with the text: a vertex alpha of 128 and a
            // shadow alpha of 200 give 100.
            vertex.Color = BShadowAlphaStand ? color : color with { A = (byte)(vertex.Color.A * color.A / 255) };
            vertex.Uv3.X = -1; // marks the shadow
            vertices[i] = vertex;
        }
    }

    private void Colour(List<MeshVertex> vertices)
    {
        // Max and Min throw on an empty list.
        if (vertices.Count == 0) return;
        float top = vertices.Max(vertex => vertex.Position.Y), height = top - vertices.Min(vertex => vertex.Position.Y);
        for (int i = 0; i < vertices.Count; i++)
        {
            var vertex = vertices[i];
            // Measured over the widened mesh, outline room included: between 20 and -20 a corner
            // at 10 takes the colour at 0.25. Without any height the colour at 0 is used.
            ByteColor color = TextGradient.Evaluate(height == 0 ? 0 : (top - vertex.Position.Y) / height);
            vertex.Color = color with { A = (byte)(color.A * vertex.Color.A / 255) };
            vertices[i] = vertex;
        }
    }

    /// <summary>
    /// Stores first, because _Refresh reads the properties; an equal value refreshes too.
    /// </summary>
    private void Change<T>(ref T field, T value)
    {
        field = value;
        _Refresh();
    }
}
