using System.Numerics;
using Engine;
using VertexEffect;

namespace UIFramework.Tests;

public class MeshEffectTests
{
    private static readonly ByteColor white = new(255, 255, 255, 255);

    // 10 wide and 20 high about the middle, with a picture of the same size.
    private static GraphicMesh Quads(int count, byte alpha = 255)
    {
        var mesh = new GraphicMesh();
        for (int i = 0; i < count; i++)
            foreach (var (x, y) in new[] { (-5f, 10f), (5f, 10f), (5f, -10f), (-5f, -10f) })
                mesh.Quads.Add(new MeshVertex { Position = new Vector3(x, y, 0), Color = white with { A = alpha }, Uv0 = new Vector4(x + 5, y + 10, 7, 7) });
        return mesh;
    }

    private static T On<T>() where T : Component, new() => new SceneObject("text").Add<T>();

    [Fact]
    public void An_outline_widens_the_quad_and_leaves_its_picture_in_place()
    {
        var mesh = Quads(1);
        new OutlineEx { OutlineWidth = 2, OutlineColor = Color.Parse("#ff0000") }.Modify(mesh);
        Assert.Equal([new(-7, 12, 0), new(7, 12, 0), new(7, -12, 0), new(-7, -12, 0)], mesh.Quads.Select(corner => corner.Position));
        Assert.All(mesh.Quads, corner =>
        {
            Assert.Equal(new Vector4(corner.Position.X + 5, corner.Position.Y + 10, 0, 0), corner.Uv0);
            Assert.Equal((new Vector4(0, 0, 10, 20), new Vector3(0, 0, 2), new Vector4(1, 0, 0, 1)), (corner.Uv1, corner.Normal, corner.Uv3));
        });
    }

    [Fact]
    public void A_shadow_lies_below_its_text_and_both_fade_with_it()
    {
        var outline = On<Text2DOutline>();
        outline.BUseShadow = outline.BUseTextGradient = true;
        outline.ShadowOutlineOffset = new Vector2(2, -2);
        outline.ShadowGradient = new Gradient([(0, Color.Parse("#000000"))], []);
        outline.TextGradient = new Gradient([(0, Color.Parse("#ff0000")), (1, Color.Parse("#0000ff"))], []);
        var mesh = Quads(3, alpha: 128);
        outline.Modify(mesh);
        Assert.Equal(24, mesh.Quads.Count);
        Assert.All(mesh.Quads.Take(12), corner => Assert.Equal((-1f, new ByteColor(0, 0, 0, 128)), (corner.Uv3.X, corner.Color)));
        Assert.Equal(new Vector3(-3, 8, 0), mesh.Quads[0].Position);
        Assert.Equal([new(255, 0, 0, 128), new(255, 0, 0, 128), new(0, 0, 255, 128), new(0, 0, 255, 128)], mesh.Quads.Skip(12).Take(4).Select(corner => corner.Color));
    }

    [Fact]
    public void A_gradient_keeps_half_of_the_texts_own_colour()
    {
        var mesh = Quads(1, alpha: 90);
        new TextGradient { topColor = new(255, 0, 0, 255), bottomColor = new(0, 0, 255, 255) }.Modify(mesh);
        Assert.Equal([new(255, 127, 127, 255), new(255, 127, 127, 255), new(127, 127, 255, 255), new(127, 127, 255, 255)], mesh.Quads.Select(corner => corner.Color));
    }

    public static TheoryData<ModifiedShadow, int, Vector3> Copies() => new()
    {
        { new Outline8 { EffectDistance = new(2, 3) }, 8, new(-7, 7, 0) },
        { new BoxOutline { EffectDistance = new(2, 2), halfSampleCountX = 2 }, 14, new(-7, 8, 0) },
        { new BoxOutline { halfSampleCountX = 0, halfSampleCountY = 25 }, 3 * 41 - 1, new(-6, 11, 0) },
        { new CircleOutline { EffectDistance = new(4, 4) }, 10, new(-5 + MathF.Sqrt(2), 10 + MathF.Sqrt(2), 0) },
        { new CircleOutline { circleCount = 1, firstSample = 1, EffectDistance = new(4, 4) }, 2, new(-5, 14, 0) },
    };

    [Theory, MemberData(nameof(Copies))]
    public void Copies_lie_below_the_graphic(ModifiedShadow outline, int copies, Vector3 first)
    {
        outline.EffectColor = new Color(0, 0, 0, 0.5f);
        var mesh = Quads(2, alpha: 100);
        var before = mesh.Quads.ToArray();
        outline.Modify(mesh);
        Assert.Equal((copies + 1) * 8, mesh.Quads.Count);
        Assert.True(Vector3.Distance(first, mesh.Quads[0].Position) < 0.001f, $"{mesh.Quads[0].Position}");
        Assert.All(mesh.Quads.SkipLast(8), corner => Assert.Equal(new ByteColor(0, 0, 0, 50), corner.Color));
        Assert.Equal(before, mesh.Quads.TakeLast(8));
    }

    [Theory]
    [InlineData(100, 0, 0, 0)]
    [InlineData(100, 100, 84.147f, -45.970f)] // a radian along the circle
    [InlineData(-100, 100, 84.147f, 45.970f)]
    [InlineData(0, 100, 100, 0)]
    public void A_bent_line_slides_down_its_circle(int radius, float x, float bentX, float bentY)
    {
        var mesh = Quads(1);
        for (int i = 0; i < 4; i++) mesh.Quads[i] = mesh.Quads[i] with { Position = mesh.Quads[i].Position + new Vector3(x, 0, 0) };
        new CircleText { radius = radius, spaceCoff = 1 }.Modify(mesh);
        var centre = (mesh.Quads[0].Position + mesh.Quads[2].Position) / 2;
        Assert.True(Vector3.Distance(new Vector3(bentX, bentY, 0), centre) < 0.01f, $"{centre}");
        Assert.Equal(10, Vector3.Distance(mesh.Quads[0].Position, mesh.Quads[1].Position), 3);
    }

    [Fact]
    public void A_light_runs_over_an_image_for_its_time_and_starts_anew_when_asked_again()
    {
        var scene = new Scene();
        var item = new SceneObject("image");
        item.Add<RectArea>();
        var image = item.Add(new Image
        {
            Sprite = new Sprite { Name = "right half", Texture = new ImageTexture(256, 64), Area = new Rect(128, 0, 128, 16), Size = Vector2.One },
        });
        var light = item.Add<FlowLight>();
        Assert.Equal((0.5f, 0.5f, 0.25f, 0.75f), (light.widthRate, light.xOffsetRate, light.heightRate, light.yOffsetRate));
        scene.Step();
        Assert.Null(image.Material);

        light.OnWaitAnim(1);
        Step(50);
        light.OnWaitAnim(1);
        Step(50);
        Assert.NotNull(image.Material);
        Step(12);
        Assert.Null(image.Material);

        void Step(int steps)
        {
            for (int i = 0; i < steps; i++) scene.Step();
        }
    }
}
