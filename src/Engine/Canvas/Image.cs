using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A picture on a rectangle of the interface; without a sprite a plain coloured one.</summary>
public sealed class Image : Graphic
{
    private readonly List<(Material? Edge, Vertex, Vertex, Vertex, Vertex)> quads = [];
    private bool meshed;

    public Sprite? Sprite { get; set => Change(ref field, value); }

    public SpriteDrawMode DrawMode { get; set => Change(ref field, value); }

    /// <summary>Size of the fixed borders, or of the tiles, against the sprite's own size.</summary>
    public float BorderScale { get; set => Change(ref field, value); } = 1;

    /// <summary>
    /// Borders grow with the rectangle's height, so that only the width is stretched: for buttons, bars and pills of any size.
    /// </summary>
    public bool BordersFollowHeight { get; set => Change(ref field, value); }

    /// <summary>How much of the picture is shown, from 0 to 1.</summary>
    public float FillAmount { get; set => Change(ref field, Math.Clamp(value, 0, 1)); } = 1;

    public FillDirection FillDirection { get; set => Change(ref field, value); }

    /// <summary>Shows a simple picture as large as fits, unstretched.</summary>
    public bool KeepsAspect { get; set => Change(ref field, value); }

    /// <summary>Gives the rectangle the sprite's own size.</summary>
    public void SetNaturalSize()
    {
        if (Sprite is not null) Object.Area?.SetSize(Sprite.Size / Canvas.Unit);
    }

    protected override void Build(Rect rect)
    {
        quads.Clear();
        var mesh = Affect(Write);
        if (mesh is null && FillAmount < 1) Write(mesh = new GraphicMesh());
        meshed = mesh is not null;
        if (mesh is not null) Read(mesh);
    }

    protected override void Draw(QuadBatch batch, float fade)
    {
        var texture = Sprite?.Texture ?? Texture.White;
        var world = Object.WorldMatrix;
        if (meshed)
        {
            foreach (var (edge, a, b, c, d) in quads) batch.Add(texture, edge ?? Material, world, Faded(a), Faded(b), Faded(c), Faded(d));
            return;
        }
        var color = Color.WithAlpha(Color.A * fade);
        if (color.A <= 0) return;
        if (Sprite is null) batch.Add(texture, Material, world, Object.Area!.Rect, new Rect(0, 0, 1, 1), color);
        else SpriteQuads.Write(batch, Sprite, Material, world, Place, color, DrawMode, PictureScale(Sprite) / Canvas.Unit);

        Vertex Faded(Vertex vertex) => vertex with { Color = vertex.Color.WithAlpha(vertex.Color.A * fade) };
    }

    /// <summary>Of the borders and tiles. Where both borders find no room, they shrink in both directions, so that corners stay round.</summary>
    private float PictureScale(Sprite picture)
    {
        var room = Object.Area!.Rect.Size * Canvas.Unit / picture.Size;
        float scale = BordersFollowHeight ? room.Y : BorderScale;
        if (DrawMode != SpriteDrawMode.Sliced) return scale;
        var (across, up) = (picture.Border.X + picture.Border.Z, picture.Border.Y + picture.Border.W);
        if (across > 0) scale = Math.Min(scale, room.X / across);
        if (up > 0) scale = Math.Min(scale, room.Y / up);
        return scale;
    }

    private Rect Place
    {
        get
        {
            var rect = Object.Area!.Rect;
            if (!KeepsAspect || Sprite is null || DrawMode != SpriteDrawMode.Simple || Sprite.Size.X <= 0 || Sprite.Size.Y <= 0) return rect;
            var size = Sprite.Size * Math.Min(rect.Width / Sprite.Size.X, rect.Height / Sprite.Size.Y);
            return new Rect(rect.Center.X - size.X / 2, rect.Center.Y - size.Y / 2, size.X, size.Y);
        }
    }

    private void Write(GraphicMesh mesh)
    {
        var place = Place;
        foreach (var (piece, part) in SpriteQuads.Split(Sprite, place, DrawMode, Sprite is null ? 1 : PictureScale(Sprite) / Canvas.Unit))
            foreach (var corners in FillShape.Cut(piece, FillDirection, FillAmount))
                foreach (var corner in corners)
                {
                    var inside = (corner - new Vector2(piece.X, piece.Y)) / piece.Size * part.Size;
                    mesh.Quads.Add(new MeshVertex
                    {
                        Position = new Vector3(place.X + corner.X * place.Width, place.Y + corner.Y * place.Height, 0),
                        Color = Color,
                        Uv0 = new Vector4(part.X + inside.X, part.Y + inside.Y, 0, 0),
                    });
                }
    }

    /// <summary>All outlines come first, so that none covers another piece of the picture.</summary>
    private void Read(GraphicMesh mesh)
    {
        var corners = CollectionsMarshal.AsSpan(mesh.Quads);
        var area = Sprite?.Area ?? new Rect(0, 0, 1, 1);
        for (int i = 0; i + 4 <= corners.Length; i += 4)
            if (corners[i].Normal.Z > 0 && MeshOutline.Take(corners.Slice(i, 4), area) is { } outline)
                quads.Add((outline.Material, Corner(outline.Corners[0]), Corner(outline.Corners[1]), Corner(outline.Corners[2]), Corner(outline.Corners[3])));
        for (int i = 0; i + 4 <= corners.Length; i += 4)
            quads.Add((null, Corner(corners[i]), Corner(corners[i + 1]), Corner(corners[i + 2]), Corner(corners[i + 3])));

        Vertex Corner(in MeshVertex vertex) => new(new Vector2(vertex.Position.X, vertex.Position.Y),
            new Vector2(area.X + vertex.Uv0.X * area.Width, area.Y + (1 - vertex.Uv0.Y) * area.Height), vertex.Color);
    }
}
