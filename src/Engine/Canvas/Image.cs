using System.Numerics;

namespace Engine;

/// <summary>A picture on a rectangle of the interface; without a sprite a plain coloured one.</summary>
public sealed class Image : Graphic
{
    private readonly List<(Vertex, Vertex, Vertex, Vertex)> quads = [];
    private bool meshed;

    public Sprite? Sprite { get; set => Change(ref field, value); }

    public SpriteDrawMode DrawMode { get; set => Change(ref field, value); }

    /// <summary>Size of the fixed borders, or of the tiles, against the sprite's own size.</summary>
    public float BorderScale { get; set => Change(ref field, value); } = 1;

    /// <summary>
    /// Borders grow with the rectangle's height, so that only the width is stretched: for buttons, bars and pills of any size.
    /// </summary>
    public bool BordersFollowHeight { get; set => Change(ref field, value); }

    /// <summary>How much of a simple picture is shown, from 0 to 1.</summary>
    public float FillAmount { get; set => Change(ref field, Math.Clamp(value, 0, 1)); } = 1;

    public FillDirection FillDirection { get; set => Change(ref field, value); }

    /// <summary>Shows a simple picture as large as fits, unstretched.</summary>
    public bool KeepsAspect { get; set => Change(ref field, value); }

    /// <summary>Gives the rectangle the sprite's own size.</summary>
    public void SetNaturalSize()
    {
        if (Sprite is not null) Object.Area?.SetSize(Sprite.Size / Canvas.Unit);
    }

    private bool PartlyFilled => FillAmount < 1 && DrawMode == SpriteDrawMode.Simple;

    protected override void Build(Rect rect)
    {
        quads.Clear();
        var mesh = Affect(Write);
        if (mesh is null && PartlyFilled) Write(mesh = new GraphicMesh());
        meshed = mesh is not null;
        if (mesh is not null) Read(mesh);
    }

    protected override void Draw(QuadBatch batch, float fade)
    {
        var texture = Sprite?.Texture ?? Texture.White;
        var world = Object.WorldMatrix;
        if (meshed)
        {
            foreach (var (a, b, c, d) in quads) batch.Add(texture, Material, Corner(a), Corner(b), Corner(c), Corner(d));
            return;
        }
        var color = Color.WithAlpha(Color.A * fade);
        if (color.A <= 0) return;
        if (Sprite is null) batch.Add(texture, Material, world, Object.Area!.Rect, new Rect(0, 0, 1, 1), color);
        else SpriteQuads.Write(batch, Sprite, Material, world, Place, color, DrawMode, PictureScale(Sprite) / Canvas.Unit);

        Vertex Corner(Vertex vertex) => vertex with
        {
            Position = Vector2.Transform(vertex.Position, world), Color = vertex.Color.WithAlpha(vertex.Color.A * fade),
        };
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

    /// <summary>Mesh effects and filling are for simple pictures; others are one quad to them.</summary>
    private void Write(GraphicMesh mesh)
    {
        var place = Place;
        foreach (var (u, v) in FillShape.Corners(FillDirection, PartlyFilled ? FillAmount : 1)) mesh.Quads.Add(Corner(place, u, v));
    }

    private MeshVertex Corner(Rect place, float u, float v) => new()
    {
        Position = new Vector3(place.X + u * place.Width, place.Y + v * place.Height, 0),
        Color = Color,
        Uv0 = new Vector4(u, v, 0, 0),
    };

    private void Read(GraphicMesh mesh)
    {
        var area = Sprite?.Area ?? new Rect(0, 0, 1, 1);
        for (int i = 0; i + 4 <= mesh.Quads.Count; i += 4) quads.Add((Corner(i), Corner(i + 1), Corner(i + 2), Corner(i + 3)));

        Vertex Corner(int at)
        {
            var vertex = mesh.Quads[at];
            return new Vertex(new Vector2(vertex.Position.X, vertex.Position.Y),
                new Vector2(area.X + vertex.Uv0.X * area.Width, area.Y + (1 - vertex.Uv0.Y) * area.Height), vertex.Color);
        }
    }
}
