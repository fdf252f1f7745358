/*
 * Turns a TextLayout into letter quads, has GlyphSheets supply their shapes and hands them to a
 * QuadBatch. Build fills the letter list first; Write and Read are a round trip through a
 * GraphicMesh whose picture coordinates carry each letter's index, so Read needs a mesh written
 * from the list as it stands. Prepare and Draw then run the same passes through a Brush, Prepare
 * without a batch so that only the sheets are filled.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The letters of a text where they stand on a rectangle, and how they are drawn: the same in the interface and in the world.</summary>
internal sealed class TextBody
{
    /// <summary>Each letter has a square of this side in the mesh's picture coordinates, with its own from 1 to 2 in the middle.</summary>
    private const int Square = 3;
    private readonly List<LetterQuad> letters = [];
    /// <summary>
    /// Density the letters were last prepared for. Build sets it to 0, which Prepare never accepts
    /// as a density, so new letters are looked up again.
    /// </summary>
    private float readyFor;

    public void Build(TextLayout layout, Rect rect, TextAlignment alignment, Color color)
    {
        letters.Clear();
        readyFor = 0;
        foreach (var line in layout.Lines)
        {
            var (x, top) = layout.Place(line, rect, alignment);
            foreach (var letter in CollectionsMarshal.AsSpan(layout.Letters).Slice(line.First, line.Count))
            {
                // Glyphs without ink are left out, so an index in this list is not an index in the
                // layout.
                if (letter.Glyph.Ink.Width <= 0) continue;
                // A tag's alpha is multiplied by that of the whole text: 0.5 in a text at 0.5
                // gives 0.25.
                var own = letter.Color is { } tagged ? tagged.WithAlpha(tagged.A * color.A) : color;
                letters.Add(new LetterQuad
                {
                    Glyph = letter.Glyph,
                    Pen = new Vector2(x + letter.X, top - line.Baseline),
                    Right = new Vector2(letter.Size, 0),
                    Up = new Vector2(0, letter.Size),
                    TopColor = own,
                    BottomColor = own,
                });
            }
        }
    }

    /// <summary>
    /// Adds four corners a letter, clockwise from the upper left, the order Read expects. Letter 2
    /// spans 7 to 8 in Uv0.X (2 * 3 + 1), with one free unit on either side for a widened quad.
    /// </summary>
    public void Write(GraphicMesh mesh)
    {
        for (int i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            var ink = letter.Glyph.Ink;
            Corner(ink.X, ink.Top, 1, 2, letter.TopColor);
            Corner(ink.Right, ink.Top, 2, 2, letter.TopColor);
            Corner(ink.Right, ink.Y, 2, 1, letter.BottomColor);
            Corner(ink.X, ink.Y, 1, 1, letter.BottomColor);

            void Corner(float x, float y, int u, int v, Color color) => mesh.Quads.Add(new MeshVertex
            {
                Position = new Vector3(letter.Pen + letter.Right * x + letter.Up * y, 0),
                Color = color,
                Uv0 = new Vector4(i * Square + u, v, 0, 0),
            });
        }
    }

    /// <summary>Takes the letters back from a mesh whose quads may have been moved, turned, coloured, copied or widened.</summary>
    public void Read(GraphicMesh mesh, Material? material)
    {
        // Copied because the list is refilled below while the mesh's indices still mean the old
        // letters; one letter may come back in several quads.
        var source = letters.ToArray();
        letters.Clear();
        var corners = CollectionsMarshal.AsSpan(mesh.Quads);
        for (int i = 0; i + 4 <= corners.Length; i += 4)
        {
            var (first, second, third, last) = (corners[i], corners[i + 1], corners[i + 2], corners[i + 3]);
            // The middle of opposite corners stays put when a quad widens evenly: letter 2 at 7 to
            // 8 or at 6 to 9 gives 7.5 / 3 = 2.5, cut to 2.
            int index = (int)((first.Uv0.X + third.Uv0.X) / 2 / Square);
            float width = second.Uv0.X - first.Uv0.X, height = first.Uv0.Y - last.Uv0.Y;
            if (index < 0 || index >= source.Length || width == 0 || height == 0) continue;

            var glyph = source[index].Glyph;
            // Dividing by the coordinate span undoes widening: 10 units over a span of 1, or 30
            // over 3, with ink 0.5 wide, both give length 20.
            var right = Flat(second.Position - first.Position) / width / glyph.Ink.Width;
            var up = Flat(first.Position - last.Position) / height / glyph.Ink.Height;
            // The lower left corner of the letter's ink in its square, from there to the pen.
            var corner = Flat(last.Position) + right * (index * Square + 1 - last.Uv0.X) * glyph.Ink.Width + up * (1 - last.Uv0.Y) * glyph.Ink.Height;
            var letter = new LetterQuad
            {
                Glyph = glyph,
                Pen = corner - right * glyph.Ink.X - up * glyph.Ink.Y,
                Right = right,
                Up = up,
                TopColor = first.Color,
                BottomColor = last.Color,
                Shadow = first.Uv3.X == -1,
                EdgeWidth = first.Normal.Z,
                EdgeColor = new Color(first.Uv3.X, first.Uv3.Y, first.Uv3.Z, first.Uv3.W),
            };
            // With this shader the material's width and colour replace those read from the
            // corners.
            if (material?.Shader == OutlineShader)
            {
                letter.EdgeWidth = material.GetFloat(letter.Shadow ? "_ShadowOutlineWidth" : "_OutlineWidth");
                var color = material.GetVector(letter.Shadow ? "_ShadowOutlineColor" : "_OutlineColor");
                letter.EdgeColor = new Color(color.X, color.Y, color.Z, color.W);
            }
            letters.Add(letter);
        }

        static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
    }

    private const string OutlineShader = "TextEffect/Text2DOutline";

    /// <summary>
    /// Makes the letters that are not on the sheets yet. Done for all texts before the first quad of a picture is drawn, a sheet
    /// changes once; done between them, it would change with each text.
    /// </summary>
    public void Prepare(float density, SceneObject item, in LetterStyle style)
    {
        density *= Scale(item.WorldMatrix);
        // Written as a negation so that NaN is turned down along with 0.
        if (density == readyFor || !(density > 0)) return;
        readyFor = density;
        Draw(new Brush(null, Sheets(item.Scene!), null, default, density, 1, style.Fat > 0), style);
    }

    public void Draw(QuadBatch batch, SceneObject item, Material? material, in LetterStyle style, float fade) =>
        Draw(batch, item.Scene!, item.WorldMatrix, material, style, fade);

    public void Draw(QuadBatch batch, Scene scene, in Matrix3x2 world, Material? material, in LetterStyle style, float fade)
    {
        float density = batch.Density * Scale(world);
        if (density > 0) Draw(new Brush(batch, Sheets(scene), material, world, density, fade, style.Fat > 0), style);
    }

    private static GlyphSheets Sheets(Scene scene) => scene.Singleton<GlyphSheets>();

    /// <summary>
    /// Square root of the change in area, one number even for uneven scaling: 2 by 8 gives 4.
    /// Mirroring makes the determinant negative, hence Abs before the root.
    /// </summary>
    private static float Scale(in Matrix3x2 world) => MathF.Sqrt(MathF.Abs(world.GetDeterminant()));

    /// <summary>
    /// Splits the list, in its order, into runs of shadow and other letters. Each run is drawn with
    /// edges and faces before the next, so a later run covers the edges of an earlier one.
    /// </summary>
    private void Draw(in Brush brush, in LetterStyle style)
    {
        var all = CollectionsMarshal.AsSpan(letters);
        for (int start = 0; start < all.Length;)
        {
            int end = start;
            while (end < all.Length && all[end].Shadow == all[start].Shadow) end++;
            Draw(brush, all[start..end], style);
            start = end;
        }
    }

    /// <summary>First all outlines, so that none covers its neighbour.</summary>
    private static void Draw(in Brush brush, ReadOnlySpan<LetterQuad> letters, in LetterStyle style)
    {
        if (style.Edge > 0)
        {
            foreach (ref readonly var letter in letters)
            {
                float growth = style.FatOf(letter.Glyph) + style.Edge * 2;
                brush.DrawEdge(letter, growth, letter.Pen - letter.Up * style.Drop, style.EdgeColor, twice: true);
                brush.DrawEdge(letter, growth, letter.Pen, style.EdgeColor, twice: true);
            }
        }
        // EdgeWidth is in the object's units but growth is a part of the letter's size, hence the
        // division: width 1 at size 20 adds 0.1.
        foreach (ref readonly var letter in letters)
            if (letter.EdgeWidth > 0)
                brush.DrawEdge(letter, style.FatOf(letter.Glyph) + letter.EdgeWidth * 2 / letter.Up.Length(), letter.Pen, letter.EdgeColor, twice: false);
        foreach (ref readonly var letter in letters) brush.Draw(letter, style.FatOf(letter.Glyph), letter.TopColor * style.Top, letter.BottomColor * style.Bottom);
    }

    /// <summary>Without a batch it only sees to it that the letters are there.</summary>
    private readonly struct Brush(QuadBatch? batch, GlyphSheets sheets, Material? material, Matrix3x2 world, float density, float fade, bool round)
    {
        /// <param name="twice">Two edges lie on each other and together should be as dense as the letter.</param>
        public void DrawEdge(in LetterQuad letter, float growth, Vector2 pen, Color color, bool twice)
        {
            float alpha = color.A * letter.TopColor.A * fade;
            // Two layers of alpha a together cover 1 - (1 - a) * (1 - a), so 0.75 needs 0.5 each.
            // Capped at 1 because the root of a negative number is NaN.
            if (twice) alpha = 1 - MathF.Sqrt(1 - Math.Min(alpha, 1));
            Write(letter, growth, pen, color.WithAlpha(alpha), color.WithAlpha(alpha));
        }

        public void Draw(in LetterQuad letter, float growth, Color top, Color bottom) =>
            Write(letter, growth, letter.Pen, top.WithAlpha(top.A * fade), bottom.WithAlpha(bottom.A * fade));

        private void Write(in LetterQuad letter, float growth, Vector2 pen, Color top, Color bottom)
        {
            if (top.A <= 0 && bottom.A <= 0) return;
            // Find must come before the test for a batch: Prepare has none and needs just this
            // call.
            if (sheets.Find(letter.Glyph, letter.Up.Length() * density, growth, round) is not { } shape || batch is null) return;
            var (place, area) = (shape.Place, shape.Area);
            var left = pen + letter.Right * place.X;
            var right = pen + letter.Right * place.Right;
            Vector2 high = letter.Up * place.Top, low = letter.Up * place.Y;
            // Area.Y goes with the letter's upper edge and Area.Top with its lower one, the
            // reverse of Place, where y runs up.
            batch.Add(shape.Texture, material, world,
                new Vertex(left + high, new Vector2(area.X, area.Y), top),
                new Vertex(right + high, new Vector2(area.Right, area.Y), top),
                new Vertex(right + low, new Vector2(area.Right, area.Top), bottom),
                new Vertex(left + low, new Vector2(area.X, area.Top), bottom));
        }
    }
}
