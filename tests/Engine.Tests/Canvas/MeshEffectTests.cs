using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public sealed class MeshEffectTests
{
    private readonly Scene scene = new();

    private sealed class Recorder : Component, IMeshEffect
    {
        public int Triangles;
        public int Calls;

        public void Modify(GraphicMesh mesh)
        {
            var list = new List<MeshVertex>();
            mesh.AddTrianglesTo(list);
            (Triangles, Calls) = (list.Count, Calls + 1);
        }
    }

    /// <summary>Grows every quad by a width and asks for an outline in that room, as outline effects do.</summary>
    private sealed class Outline : Component, IMeshEffect
    {
        public void Modify(GraphicMesh mesh)
        {
            const float width = 3;
            for (int i = 0; i < mesh.Quads.Count; i += 4)
            {
                var (first, third) = (mesh.Quads[i], mesh.Quads[i + 2]);
                var (middle, size) = ((first.Position + third.Position) / 2, third.Position - first.Position);
                var picture = (third.Uv0 - first.Uv0) / new Vector4(size.X, size.Y, 1, 1);
                for (int corner = i; corner < i + 4; corner++)
                {
                    var vertex = mesh.Quads[corner];
                    var growth = new Vector3(vertex.Position.X > middle.X ? width : -width, vertex.Position.Y > middle.Y ? width : -width, 0);
                    vertex.Position += growth;
                    vertex.Uv0 += picture * new Vector4(growth, 0);
                    vertex.Normal.Z = width;
                    vertex.Uv3 = new Vector4(1, 0, 0, 1);
                    mesh.Quads[corner] = vertex;
                }
            }
        }
    }

    [Fact]
    public void Effects_run_in_order_and_again_after_changes()
    {
        var text = Text("ab c");
        text.Object.Add<Shadow>();
        var recorder = text.Object.Add<Recorder>();
        Paint();
        Paint();
        Assert.Equal((3 * 6 * 2, 1), (recorder.Triangles, recorder.Calls));
        text.Content = "a";
        Paint();
        Assert.Equal((1 * 6 * 2, 2), (recorder.Triangles, recorder.Calls));
    }

    [Fact]
    public void Letters_stay_in_place_under_an_effect_that_changes_nothing()
    {
        var text = Text("Jg\nx");
        var plain = Paint();
        text.Object.Add<Recorder>();
        text.Rebuild();
        var affected = Paint();
        for (int i = 0; i < plain.Length; i++) Assert.InRange(Math.Abs(plain[i].Red - affected[i].Red), 0, 8);
        Assert.Contains(plain, pixel => pixel.Red > 200);
    }

    [Fact]
    public void An_outline_is_drawn_round_the_letters()
    {
        var text = Text("l");
        int white = Paint().Count(pixel => pixel.Green > 200);
        text.Object.Add<Outline>();
        text.Rebuild();
        var outlined = Paint();
        Assert.InRange(outlined.Count(pixel => pixel.Green > 200), white - 5, white + 5);
        Assert.True(outlined.Count(pixel => pixel is { Red: > 200, Green: < 50 }) > white / 2);
    }

    [Fact]
    public void A_new_material_shows_its_outline_in_the_next_picture()
    {
        var text = Text("l");
        text.Object.Add<Recorder>();
        Assert.DoesNotContain(Paint(), IsRed);
        var material = new Material("TextEffect/Text2DOutline");
        material.SetFloat("_OutlineWidth", 3);
        material.SetColor("_OutlineColor", new Color(1, 0, 0));
        text.Material = material;
        Assert.Contains(Paint(), IsRed);

        static bool IsRed(SKColor pixel) => pixel is { Red: > 200, Green: < 50 };
    }

    private Text Text(string content)
    {
        new SceneObject("camera", scene.Root).Add<Camera>().Size = 0.64f;
        var item = new SceneObject("text", Canvas.CreateRoot("canvas", scene.Root).Object);
        item.Add<RectArea>();
        var text = item.Add<Text>();
        text.Content = content;
        text.FontSize = 50;
        return text;
    }

    private SKColor[] Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(72, 128));
        using var painter = new Painter();
        painter.Paint(scene, surface.Canvas, 72, 128);
        using var image = surface.Snapshot();
        using var bitmap = SKBitmap.FromImage(image);
        return bitmap.Pixels;
    }
}
