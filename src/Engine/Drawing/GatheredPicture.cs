using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// All that one picture of the window consists of, gathered before anything is painted. It tells in which parts of the window that
/// differs from the picture before, so that only those are painted: filling pixels is nearly all the work where no graphics card helps.
/// </summary>
internal sealed class GatheredPicture
{
    /// <summary>The window is compared in squares of so many pixels.</summary>
    private const int Side = 16;

    /// <summary>Painting that many more pixels takes as long as the calls for one more piece.</summary>
    private const int WorthPiece = 125;

    /// <summary>So many pieces back another one is looked for that is painted in the same way.</summary>
    private const int Farthest = 24;

    private readonly List<Piece> pieces = [];
    private readonly List<SKRectI> changes = [];
    private SKPoint[] positions = new SKPoint[4096];
    private SKPoint[] textures = new SKPoint[4096];
    private SKColor[] colors = new SKColor[4096];
    private SKRectI[] places = new SKRectI[1024];
    private int[] following = new int[1024]; // the next quad of the same piece
    private int quads;

    private SKRectI window;
    private int columns;
    private ulong[] squares = []; // whatever lies on a square, in its order, as one number
    private ulong[] before = [];
    private bool known; // the window still shows the picture before

    private Matrix3x2 view;
    private RectMask? mask;
    private SKRectI seen;
    private ulong look;

    /// <summary>In drawing order.</summary>
    public ReadOnlySpan<Piece> Pieces => CollectionsMarshal.AsSpan(pieces);

    /// <summary>The window may show anything now: the next picture is painted whole.</summary>
    public void Forget() => known = false;

    /// <summary>Returns whether the window still shows the picture before.</summary>
    /// <param name="picture">The part of the window that the game fills.</param>
    public bool Begin(SKRectI picture)
    {
        pieces.Clear();
        quads = 0;
        (squares, before) = (before, squares);
        columns = (picture.Width + Side - 1) / Side;
        int count = columns * ((picture.Height + Side - 1) / Side);
        if (picture != window || squares.Length != count || before.Length != count) (window, squares, before, known) = (picture, new ulong[count], new ulong[count], false);
        Array.Clear(squares);
        return known;
    }

    /// <summary>How the quads to come are seen: from the world to the canvas, and only inside the masks.</summary>
    public void Look(in Matrix3x2 view, RectMask? mask)
    {
        (this.view, this.mask, seen) = (view, mask, window);
        look = Hash.Of(AsBytes(view));
        Span<SKPoint> corners = stackalloc SKPoint[4];
        for (var each = mask; each is not null; each = each.Outer)
        {
            if (each.Area is not { } area) continue;
            var world = area.WorldCorners();
            for (int i = 0; i < 4; i++) corners[i] = new SKPoint(world[i].X, world[i].Y);
            look = Hash.Join(look, Hash.Of(MemoryMarshal.AsBytes(corners)));
            seen = Common(seen, Around(corners));
        }
    }

    public void Add(in StillPicture picture)
    {
        var place = Common(SKRectI.Ceiling(SKRect.Inflate(picture.Place, 1, 1), outwards: true), window);
        if (place.IsEmpty) return;
        pieces.Add(new Piece { Picture = picture, Bounds = place, Hidden = picture.Blend == SKBlendMode.Src ? Inside(picture.Place) : default });
        ulong hash = Hash.Join(Id(picture.Image), (ulong)picture.Alpha << 8 | (uint)picture.Blend);
        Note(place, Hash.Join(hash, Hash.Of(AsBytes((picture.Drawn, picture.Place)))));
    }

    /// <param name="shader">That of the texture with or without mipmaps. Which of them depends on neighbours and can't be seen.</param>
    public void Add(ReadOnlySpan<SKPoint> positions, ReadOnlySpan<SKPoint> textures, ReadOnlySpan<SKColor> colors, Texture texture, SKShader shader, SKBlendMode blend)
    {
        bool hides = texture is RenderTexture { Opaque: true } && blend == SKBlendMode.SrcOver && mask is null && positions.Length == 4 && colors[..4].IndexOfAnyExcept(SKColors.White) < 0;
        Add(positions, textures, colors, new Piece { Shader = shader, Blend = blend, Hidden = hides ? Within(positions) : default }, Id(texture.Image));
    }

    /// <summary>Coloured by the material's program, which is prepared when it is painted.</summary>
    public void Add(ReadOnlySpan<SKPoint> positions, ReadOnlySpan<SKPoint> textures, ReadOnlySpan<SKColor> colors, Material material, Texture texture, in QuadPlace place)
    {
        ulong hash = Hash.Join(Id(material), (ulong)material.Version);
        hash = Hash.Join(Hash.Join(hash, Id(texture.Image)), Hash.Of(AsBytes(place)));
        foreach (var (_, used) in material.Textures) hash = Hash.Join(hash, Id(used?.Image));
        Add(positions, textures, colors, new Piece { Material = material, Texture = texture, Place = place, Blend = material.Effect.Blend }, hash);
    }

    /// <summary>The parts of the window to paint, on whole pixels.</summary>
    public List<SKRectI> Compare()
    {
        changes.Clear();
        if (!known) changes.Add(window);
        else
            for (int at = 0; at < squares.Length; at++)
                if (squares[at] != before[at]) changes.Add(Grow(at));
        known = true;
        Join();
        return changes;
    }

    /// <summary>The last piece that covers all of a part: whatever lies below can't be seen there. Null without one.</summary>
    public int? FirstSeen(SKRectI part)
    {
        for (int i = pieces.Count - 1; i >= 0; i--)
            if (pieces[i].Hidden.Contains(part)) return i;
        return null;
    }

    /// <summary>Makes one part of two that lie near each other. The more pieces there are, the more it costs to go through them for another part.</summary>
    private void Join()
    {
        int worthPart = WorthPiece * pieces.Count;
        for (int i = 0; i < changes.Count; i++)
            for (int j = i + 1; j < changes.Count; j++)
            {
                var both = SKRectI.Union(changes[i], changes[j]);
                if (Area(both) > Area(changes[i]) + Area(changes[j]) + worthPart) continue;
                changes[i] = both;
                changes[j] = changes[^1];
                changes.RemoveAt(changes.Count - 1);
                j = i; // it may reach others now
            }

        static int Area(SKRectI part) => part.Width * part.Height;
    }

    /// <summary>Copies those quads of a piece that touch a part of the window, and tells how many they are.</summary>
    public int Copy(in Piece piece, SKRectI part, SKPoint[] positions, SKPoint[] textures, SKColor[] colors)
    {
        int count = 0;
        for (int i = piece.First, left = piece.Count; left > 0; i = following[i], left--)
        {
            if (!places[i].IntersectsWith(part)) continue;
            this.positions.AsSpan(i * 4, 4).CopyTo(positions.AsSpan(count * 4));
            this.textures.AsSpan(i * 4, 4).CopyTo(textures.AsSpan(count * 4));
            this.colors.AsSpan(i * 4, 4).CopyTo(colors.AsSpan(count * 4));
            count++;
        }
        return count;
    }

    private void Add(ReadOnlySpan<SKPoint> positions, ReadOnlySpan<SKPoint> textures, ReadOnlySpan<SKColor> colors, Piece piece, ulong hash)
    {
        hash = Hash.Join(Hash.Join(look, hash), (ulong)piece.Blend);
        int first = quads;
        for (int i = 0; i < positions.Length; i += 4)
        {
            var corners = positions.Slice(i, 4);
            var place = Common(Around(corners), seen);
            if (place.IsEmpty) continue;
            MakeRoom();
            corners.CopyTo(this.positions.AsSpan(quads * 4));
            textures.Slice(i, 4).CopyTo(this.textures.AsSpan(quads * 4));
            colors.Slice(i, 4).CopyTo(this.colors.AsSpan(quads * 4));
            (places[quads], following[quads]) = (place, quads + 1);
            quads++;
            piece.Bounds = piece.Bounds.IsEmpty ? place : SKRectI.Union(piece.Bounds, place);
            ulong quad = Hash.Join(Hash.Of(MemoryMarshal.AsBytes(corners)), Hash.Of(MemoryMarshal.AsBytes(textures.Slice(i, 4))));
            Note(place, Hash.Join(hash, Hash.Join(quad, Hash.Of(MemoryMarshal.AsBytes(colors.Slice(i, 4))))));
        }
        if (quads == first) return;
        (piece.First, piece.Last, piece.Count, piece.View, piece.Mask) = (first, quads - 1, quads - first, view, mask);
        if (!JoinEarlier(piece)) pieces.Add(piece);
    }

    /// <summary>
    /// Makes one piece of two that are painted in the same way, if the later one touches nothing that came between. Each call of the canvas costs
    /// more than its pixels: the many small effects of a cascade need half as many so.
    /// </summary>
    private bool JoinEarlier(in Piece piece)
    {
        if (piece.Shader is null || !piece.Hidden.IsEmpty) return false;
        var all = CollectionsMarshal.AsSpan(pieces);
        for (int i = all.Length - 1; i >= 0 && i >= all.Length - Farthest; i--)
        {
            ref var earlier = ref all[i];
            if (earlier.LooksLike(piece) && earlier.Count + piece.Count <= QuadBatch.MostQuads)
            {
                following[earlier.Last] = piece.First;
                (earlier.Last, earlier.Count, earlier.Bounds) = (piece.Last, earlier.Count + piece.Count, SKRectI.Union(earlier.Bounds, piece.Bounds));
                return true;
            }
            if (earlier.Bounds.IntersectsWith(piece.Bounds)) return false;
        }
        return false;
    }

    private void Note(SKRectI place, ulong hash)
    {
        int left = (place.Left - window.Left) / Side, right = (place.Right - 1 - window.Left) / Side;
        int top = (place.Top - window.Top) / Side, bottom = (place.Bottom - 1 - window.Top) / Side;
        for (int row = top; row <= bottom; row++)
            foreach (ref ulong square in squares.AsSpan(row * columns + left, right - left + 1)) square = Hash.Join(square, hash);
    }

    /// <summary>The changed squares to the right of this one, with as many rows below as have changed over the whole width. They count as done.</summary>
    private SKRectI Grow(int at)
    {
        int row = at / columns, width = 1, height = 1;
        while (at % columns + width < columns && squares[at + width] != before[at + width]) width++;
        while (at + height * columns < squares.Length && AllDiffer(at + height * columns, width)) height++;
        for (int i = 0; i < height; i++) squares.AsSpan(at + i * columns, width).CopyTo(before.AsSpan(at + i * columns));
        return Common(SKRectI.Create(window.Left + at % columns * Side, window.Top + row * Side, width * Side, height * Side), window);
    }

    private bool AllDiffer(int at, int width)
    {
        for (int i = at; i < at + width; i++)
            if (squares[i] == before[i]) return false;
        return true;
    }

    private void MakeRoom()
    {
        if (quads < places.Length) return;
        Array.Resize(ref places, quads * 2);
        Array.Resize(ref following, quads * 2);
        Array.Resize(ref positions, quads * 8);
        Array.Resize(ref textures, quads * 8);
        Array.Resize(ref colors, quads * 8);
    }

    /// <summary>All pixels of the canvas that corners in the world may touch.</summary>
    private SKRectI Around(ReadOnlySpan<SKPoint> corners)
    {
        Vector2 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var corner in corners)
        {
            var place = Vector2.Transform(new Vector2(corner.X, corner.Y), view);
            least = Vector2.Min(least, place);
            most = Vector2.Max(most, place);
        }
        (least, most) = (least - Vector2.One, most + Vector2.One);
        return new SKRectI((int)MathF.Floor(least.X), (int)MathF.Floor(least.Y), (int)MathF.Ceiling(most.X), (int)MathF.Ceiling(most.Y));
    }

    /// <summary>The pixels of the canvas that an upright quad covers.</summary>
    private SKRectI Within(ReadOnlySpan<SKPoint> corners)
    {
        var one = Vector2.Transform(new Vector2(corners[0].X, corners[0].Y), view);
        var side = Vector2.Transform(new Vector2(corners[1].X, corners[1].Y), view);
        var other = Vector2.Transform(new Vector2(corners[2].X, corners[2].Y), view);
        bool upright = MathF.Min(MathF.Abs(side.X - one.X), MathF.Abs(side.Y - one.Y)) < 0.01f;
        var (least, most) = (Vector2.Min(one, other), Vector2.Max(one, other));
        return upright ? Inside(new SKRect(least.X, least.Y, most.X, most.Y)) : SKRectI.Empty;
    }

    private static SKRectI Inside(SKRect place)
    {
        const float almost = 0.05f; // of a pixel: its middle is covered all the same
        return new SKRectI((int)MathF.Ceiling(place.Left - almost), (int)MathF.Ceiling(place.Top - almost), (int)MathF.Floor(place.Right + almost), (int)MathF.Floor(place.Bottom + almost));
    }

    private static SKRectI Common(SKRectI one, SKRectI other) => one.IntersectsWith(other) ? SKRectI.Intersect(one, other) : SKRectI.Empty;

    /// <summary>Pixels that are made anew are another object.</summary>
    private static ulong Id(object? item) => (ulong)RuntimeHelpers.GetHashCode(item);

    private static ReadOnlySpan<byte> AsBytes<T>(in T value) where T : unmanaged => MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in value));

    /// <summary>Quads that are painted in one call, or an off-screen picture.</summary>
    public struct Piece
    {
        public StillPicture? Picture;
        public SKShader? Shader;
        public Material? Material;
        public Texture? Texture;
        public QuadPlace Place;
        public SKBlendMode Blend;
        public Matrix3x2 View;
        public RectMask? Mask;
        public int First, Last, Count;
        public SKRectI Bounds;

        /// <summary>All pixels here are its own, whatever lies below.</summary>
        public SKRectI Hidden;

        public readonly bool LooksLike(in Piece other) => Shader == other.Shader && Blend == other.Blend && Mask == other.Mask && View == other.View;
    }
}
