using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>How a run gets from the arrays to the canvas.</summary>
public sealed partial class QuadBatch
{
    private readonly Buffers?[] buffers = new Buffers?[32];

    private void Flush()
    {
        if (count == 0) return;
        if (Recording is not null) Record();
        if (effect.HasProgram) ShowByProgram(effect.NeedsPlace ? LastPlace() : default);
        else
        {
            int split = fullSize > WorthRun ? shrunk : count;
            if (shrunk > 0) Show(0, split, texture!.Shader);
            if (shrunk == 0 || split < count) Show(shrunk, count - shrunk, texture!.FlatShader);
        }
        count = shrunk = 0;
        fullSize = 0;
    }

    private void ShowByProgram(in QuadPlace place)
    {
        if (Gathered is null) Draw(0, count, material!.Prepare(texture!, place), effect.Blend);
        else Gathered.Add(positions.AsSpan(0, count * 4), textures, colors, material!, texture!, place);
    }

    private void Show(int first, int quads, SKShader? shader)
    {
        if (Gathered is null) Draw(first, quads, shader, effect.Blend);
        else if (shader is not null) Gathered.Add(positions.AsSpan(first * 4, quads * 4), textures.AsSpan(first * 4), colors.AsSpan(first * 4), texture!, shader, effect.Blend);
    }

    private void Draw(in StillPicture picture)
    {
        still.Color = SKColors.White.WithAlpha(picture.Alpha);
        still.BlendMode = picture.Blend;
        canvas.DrawImage(picture.Image, picture.Drawn, picture.Place, picture.OwnSize ? SKSamplingOptions.Default : new SKSamplingOptions(SKFilterMode.Linear), still);
        Runs++;
        Quads++;
    }

    private void Draw(int first, int quads, SKShader? shader, SKBlendMode blend)
    {
        if (shader is null) return;
        paint.Shader = shader;
        paint.BlendMode = blend;
        using var vertices = Fitting(quads).Copy(this, first, quads);
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
        if (Measures) Bounds = Bounds.IsEmpty ? Extent(first, quads) : SKRect.Union(Bounds, Extent(first, quads));
        Runs++;
        Quads += quads;
    }

    /// <summary>The place of the last quad, from three of its corners.</summary>
    private QuadPlace LastPlace()
    {
        int at = (count - 1) * 4;
        var toWorld = Between(Corner(textures, 0), Corner(textures, 1), Corner(textures, 3), Corner(positions, 0), Corner(positions, 1), Corner(positions, 3));
        var toScreen = toWorld * view * Matrix3x2.CreateTranslation(-screen.Left, -screen.Top) * Matrix3x2.CreateScale(1 / screen.Width, 1 / screen.Height);
        return new QuadPlace(toScreen, Matrix3x2.Invert(objectWorld, out var toObject) ? toWorld * toObject : default, Area);

        Vector2 Corner(SKPoint[] points, int corner) => new(points[at + corner].X, points[at + corner].Y);
    }

    /// <summary>The matrix that leads each of three points to its partner.</summary>
    private static Matrix3x2 Between(Vector2 a, Vector2 b, Vector2 c, Vector2 toA, Vector2 toB, Vector2 toC)
    {
        var from = new Matrix3x2(b.X - a.X, b.Y - a.Y, c.X - a.X, c.Y - a.Y, a.X, a.Y);
        var to = new Matrix3x2(toB.X - toA.X, toB.Y - toA.Y, toC.X - toA.X, toC.Y - toA.Y, toA.X, toA.Y);
        return Matrix3x2.Invert(from, out var back) ? back * to : default;
    }

    private SKRect Extent(int first, int quads)
    {
        Vector2 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var point in positions.AsSpan(first * 4, quads * 4))
        {
            var place = Vector2.Transform(new Vector2(point.X, point.Y), view);
            least = Vector2.Min(least, place);
            most = Vector2.Max(most, place);
        }
        return new SKRect(least.X, least.Y, most.X, most.Y);
    }

    /// <summary>The canvas takes whole arrays only, so there is a set for each power of two.</summary>
    private Buffers Fitting(int quads)
    {
        int size = Math.Max(4, (int)BitOperations.RoundUpToPowerOf2((uint)quads));
        return buffers[BitOperations.Log2((uint)size)] ??= new Buffers(size);
    }

    private sealed class Buffers
    {
        private readonly SKPoint[] positions;
        private readonly SKPoint[] textures;
        private readonly SKColor[] colors;
        private readonly ushort[] indices;

        public Buffers(int quads)
        {
            positions = new SKPoint[quads * 4];
            textures = new SKPoint[quads * 4];
            colors = new SKColor[quads * 4];
            indices = new ushort[quads * 6];
            ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
            for (int i = 0; i < indices.Length; i++) indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        }

        public SKVertices Copy(QuadBatch batch, int first, int quads)
        {
            int start = first * 4, used = quads * 4;
            batch.positions.AsSpan(start, used).CopyTo(positions);
            batch.textures.AsSpan(start, used).CopyTo(textures);
            batch.colors.AsSpan(start, used).CopyTo(colors);
            positions.AsSpan(used).Fill(positions[0]); // the rest are quads without area
            return SKVertices.CreateCopy(SKVertexMode.Triangles, positions, textures, colors, indices);
        }
    }
}
