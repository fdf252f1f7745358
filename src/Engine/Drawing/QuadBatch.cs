using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>Takes the quads of everything that moves, in drawing order; runs of one texture and material become one call of the canvas.</summary>
public sealed partial class QuadBatch : IDisposable
{
    internal const int MostQuads = 8192; // four corners each must stay countable in 16 bits

    /// <summary>Pictures may shrink that much before the graphics library uses a smaller mipmap.</summary>
    private const float Sharpened = 1.39f;

    /// <summary>Only from then on does anybody see it.</summary>
    private const float Shrunken = 1.5f;

    /// <summary>From then on the pixels of a soft picture are smoothed.</summary>
    private const float Enlarged = 1.5f;

    /// <summary>Pixels of the canvas that make up for one more run when they are filled without mipmaps.</summary>
    private const float WorthRun = 8000;

    private readonly SKPoint[] positions = new SKPoint[MostQuads * 4];
    private readonly SKPoint[] textures = new SKPoint[MostQuads * 4];
    private readonly SKColor[] colors = new SKColor[MostQuads * 4];
    private readonly SKPaint paint = new() { Color = SKColors.White };
    private readonly SKPaint still = new();
    private SKCanvas canvas = null!;
    private Matrix3x2 view;
    private Texture? texture;
    private Material? material;
    private Effect effect = Effect.Plain;
    private Vector2 shift;
    private SKRect screen;
    private Vector2 leastSeen, mostSeen; // in the world
    private Matrix3x2 objectWorld;
    private int count;
    private float pixelsPerArea;
    private float texturePixels; // in one unit of the texture's positions
    private float leastScale;
    private int shrunk; // quads up to the last that needs mipmaps, or a soft picture smoothed
    private float fullSize; // pixels that the quads after it fill

    /// <summary>Calls of the canvas since <see cref="Begin"/>.</summary>
    public int Runs { get; private set; }

    /// <summary>Quads since <see cref="Begin"/>.</summary>
    public int Quads { get; private set; }

    /// <summary>What is left of the alpha of all that is added.</summary>
    internal float Fade { get; set; } = 1;

    /// <summary>The rectangle in the interface that the quads to come belong to.</summary>
    internal Rect Area { get; set; }

    /// <summary>Whether <see cref="Bounds"/> is wanted.</summary>
    internal bool Measures { get; set; }

    /// <summary>The rectangle of the canvas on which something was drawn since <see cref="Begin"/>.</summary>
    internal SKRect Bounds { get; private set; }

    /// <summary>Starts a picture; <paramref name="view"/> leads from the world to the canvas, on which the game's screen fills <paramref name="screen"/>.</summary>
    public void Begin(SKCanvas canvas, in Matrix3x2 view, SKRect screen)
    {
        this.screen = screen;
        this.canvas = canvas;
        this.view = view;
        if (Gathered is null)
        {
            canvas.Save();
            Enter(view, null);
        }
        else Gathered.Look(view, null);
        Runs = Quads = 0;
        Bounds = SKRect.Empty;
        (leastSeen, mostSeen) = InWorld(view, screen);
    }

    /// <summary>Draws what is left.</summary>
    public void End()
    {
        Flush();
        if (Gathered is null) canvas.Restore();
        canvas = null!;
        paint.Shader = null; // an off-screen picture in use could not be drawn anew without a copy
        texture = null;
        material = null;
        effect = Effect.Plain;
        mask = null;
        (Fade, Area, Seen) = (1, default, null);
    }

    /// <summary>The corners in turn about the quad, from any of them.</summary>
    public void Add(Texture texture, Material? material, in Vertex a, in Vertex b, in Vertex c, in Vertex d) =>
        Add(texture, material, Matrix3x2.Identity, a, b, c, d);

    /// <summary>The corners in an object's coordinates, which lead to the world by <paramref name="world"/>.</summary>
    public void Add(Texture texture, Material? material, in Matrix3x2 world, in Vertex a, in Vertex b, in Vertex c, in Vertex d)
    {
        Take(material?.MainTexture ?? texture, material);
        int at = NoteShrunk(); // it may be: that would take long to find out
        objectWorld = world;
        Set(at, a);
        Set(at + 1, b);
        Set(at + 2, c);
        Set(at + 3, d);
        if (Seen is { } seen) Cut(at, seen);
    }

    /// <summary>
    /// A rectangle <paramref name="place"/> of an object whose coordinates lead to the world by <paramref name="world"/>,
    /// filled from <paramref name="area"/> of the texture (in its pixels, from its upper left corner).
    /// </summary>
    public void Add(Texture texture, Material? material, in Matrix3x2 world, in Rect place, in Rect area, Color color) =>
        Add(texture, material, world, place, area, color, null);

    /// <summary>A whole sprite on a rectangle of an object. Where its picture is clear nothing is painted: that would cost as much as anywhere else.</summary>
    public void Add(Sprite sprite, Material? material, in Matrix3x2 world, in Rect place, Color color) =>
        Add(sprite.Texture, material, world, place, sprite.Area, color, sprite.Picture?.Filled);

    private void Add(Texture texture, Material? material, in Matrix3x2 world, in Rect place, Rect area, Color color, FilledPart? filled)
    {
        if (material?.MainTexture is { } other && other != texture)
        {
            float across = (float)other.Width / texture.Width, down = (float)other.Height / texture.Height;
            Add(other, material, world, place, new Rect(area.X * across, area.Y * down, area.Width * across, area.Height * down), color);
            return;
        }
        float rightX = place.Width * world.M11, rightY = place.Width * world.M12;
        float upX = place.Height * world.M21, upY = place.Height * world.M22;
        float x = place.X * world.M11 + place.Y * world.M21 + world.M31, y = place.X * world.M12 + place.Y * world.M22 + world.M32;
        // What lies beside the screen costs nothing, not even its texture.
        if (x + Math.Max(0, rightX) + Math.Max(0, upX) < leastSeen.X || x + Math.Min(0, rightX) + Math.Min(0, upX) > mostSeen.X
            || y + Math.Max(0, rightY) + Math.Max(0, upY) < leastSeen.Y || y + Math.Min(0, rightY) + Math.Min(0, upY) > mostSeen.Y) return;
        int at = Take(texture, material);
        float right = rightX * rightX + rightY * rightY, up = upX * upX + upY * upY;
        bool narrow = right * leastScale < area.Width * area.Width, low = up * leastScale < area.Height * area.Height;
        bool dear = texture.Soft ? !narrow || !low : narrow || low;
        if (filled is not null && !effect.HasProgram && shift == default)
        {
            if (dear && !texture.Soft) filled = Grown(filled, area, right, up);
            float across = filled.Right - filled.Left, down = filled.Bottom - filled.Top, below = 1 - filled.Bottom;
            (x, y) = (x + filled.Left * rightX + below * upX, y + filled.Left * rightY + below * upY);
            (rightX, rightY, upX, upY) = (rightX * across, rightY * across, upX * down, upY * down);
            (right, up) = (right * across * across, up * down * down);
            area = new Rect(area.X + filled.Left * area.Width, area.Y + filled.Top * area.Height, across * area.Width, down * area.Height);
        }
        if (dear) at = NoteShrunk();
        else fullSize += MathF.Sqrt(right * up) * pixelsPerArea;
        objectWorld = world;
        var corners = positions.AsSpan(at, 4);
        corners[3] = new SKPoint(x + upX, y + upY);
        corners[2] = new SKPoint(x + upX + rightX, y + upY + rightY);
        corners[1] = new SKPoint(x + rightX, y + rightY);
        corners[0] = new SKPoint(x, y);
        var parts = textures.AsSpan(at, 4);
        float left = area.X + shift.X, top = area.Y + shift.Y;
        parts[3] = new SKPoint(left, top);
        parts[2] = new SKPoint(left + area.Width, top);
        parts[1] = new SKPoint(left + area.Width, top + area.Height);
        parts[0] = new SKPoint(left, top + area.Height);
        colors.AsSpan(at, 4).Fill(Pack(Faded(color)));
        if (Seen is { } seen) Cut(at, seen);
    }

    /// <summary>
    /// An off-screen picture, neither turned nor tinted, on the square of one unit about its object. In its own size it is put on whole
    /// pixels, which takes a fraction of the time; an opaque one is painted over whatever was there.
    /// </summary>
    internal void AddPicture(RenderTexture texture, in Matrix3x2 world)
    {
        Flush();
        Recording?.Add(new Recording.Run(texture, null, world, [], [], [], default, default));
        if (texture.Image is not { } image) return;
        var matrix = world * view;
        var corner = Vector2.Transform(new Vector2(-0.5f, 0.5f), matrix);
        var far = Vector2.Transform(new Vector2(0.5f, -0.5f), matrix);
        var place = new SKRect(corner.X, corner.Y, far.X, far.Y);
        bool ownSize = MathF.Abs(place.Width - image.Width) + MathF.Abs(place.Height - image.Height) < 0.2f;
        if (ownSize) place = SKRect.Create(MathF.Round(place.Left), MathF.Round(place.Top), image.Width, image.Height);

        var drawn = SKRect.Create(image.Width, image.Height);
        if (!texture.Opaque)
        {
            // Most merged pictures fill little of the screen, and clear pixels cost as much as others.
            float x = (float)image.Width / texture.Width, y = (float)image.Height / texture.Height;
            var covered = texture.Covered;
            drawn = new SKRect(MathF.Floor(covered.X * x), MathF.Floor(covered.Y * y), MathF.Ceiling(covered.Right * x), MathF.Ceiling(covered.Top * y));
            drawn.Intersect(SKRect.Create(image.Width, image.Height));
            if (drawn.IsEmpty) return;
        }
        float across = place.Width / image.Width, down = place.Height / image.Height;
        var target = new SKRect(place.Left + drawn.Left * across, place.Top + drawn.Top * down, place.Left + drawn.Right * across, place.Top + drawn.Bottom * down);

        // Between pixels the edges need blending.
        var blend = texture.Opaque && ownSize && Fade == 1 ? SKBlendMode.Src : SKBlendMode.SrcOver;
        var picture = new StillPicture(image, drawn, target, ownSize, (byte)MathF.Round(Fade * 255), blend);
        if (Gathered is not null)
        {
            Gathered.Add(picture);
            return;
        }
        canvas.Restore();
        Draw(picture);
        canvas.Save();
        Enter(view, mask);
        if (Measures) Bounds = Bounds.IsEmpty ? target : SKRect.Union(Bounds, target);
    }

    public void Dispose()
    {
        paint.Dispose();
        still.Dispose();
    }

    /// <summary>The part of the world that a view may show there, as its least and its greatest corner.</summary>
    private static (Vector2, Vector2) InWorld(in Matrix3x2 view, SKRect screen)
    {
        if (!Matrix3x2.Invert(view, out var back)) return (new(float.MinValue), new(float.MaxValue));
        var middle = Vector2.Transform(new Vector2(screen.MidX, screen.MidY), back);
        var across = Vector2.Abs(new Vector2(back.M11, back.M12)) * screen.Width / 2;
        var down = Vector2.Abs(new Vector2(back.M21, back.M22)) * screen.Height / 2;
        return (middle - across - down, middle + across + down);
    }

    private static SKMatrix Matrix(in Matrix3x2 from) => new(from.M11, from.M21, from.M31, from.M12, from.M22, from.M32, 0, 0, 1);

    private Color Faded(in Color color) => Fade == 1 ? color : color.WithAlpha(color.A * Fade);

    internal static SKColor Pack(Color color)
    {
        var (red, green, blue, alpha) = (ByteColor)color;
        return new SKColor(red, green, blue, alpha);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private int Take(Texture texture, Material? material)
    {
        if (texture != this.texture || material != this.material || count == MostQuads || effect.NeedsPlace) Switch(texture, material);
        return count++ * 4;
    }

    /// <summary>
    /// The quad just taken draws its picture smaller than it is and needs mipmaps. With a software driver they cost a third of the
    /// time, also for quads that use none, so enough of those before it make a run of their own.
    /// </summary>
    private int NoteShrunk()
    {
        if (fullSize > WorthRun)
        {
            count--;
            Flush();
            count = 1;
        }
        shrunk = count;
        fullSize = 0;
        return (count - 1) * 4;
    }

    private void Switch(Texture texture, Material? material)
    {
        var next = material?.Effect ?? Effect.Plain;
        // Own copies of a simple material still make one run.
        if (texture != this.texture || next != effect || next.HasProgram || count == MostQuads) Flush();
        this.texture = texture;
        this.material = material;
        effect = next;
        texturePixels = (texture.Image?.Width ?? texture.Width) / (float)texture.Width;
        pixelsPerArea = MathF.Abs(view.GetDeterminant());
        float scale = (texture.Soft ? 1 / Enlarged : Shrunken) / texturePixels;
        leastScale = pixelsPerArea * scale * scale;
        shift = material is null ? default : material.MainTextureOffset * new Vector2(texture.Width, -texture.Height);
    }

    private void Set(int at, in Vertex vertex)
    {
        var position = Vector2.Transform(vertex.Position, objectWorld);
        positions[at] = new SKPoint(position.X, position.Y);
        textures[at] = new SKPoint(vertex.Texture.X + shift.X, vertex.Texture.Y + shift.Y);
        colors[at] = Pack(Faded(vertex.Color));
    }
}
