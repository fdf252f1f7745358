using System.Numerics;

namespace Engine.Tests;

public class DrawingOrderTests
{
    private sealed class Panel : Graphic
    {
        protected internal override void Draw(QuadBatch batch) =>
            batch.Add(Texture.White, null, Object.WorldMatrix, new Rect(-1, -1, 2, 2), new Rect(0, 0, 1, 1), Color);
    }

    private static string Order(Scene scene) => string.Join(' ', scene.DrawList.Renderers.Select(renderer => renderer.Object.Name));

    private static SceneObject Add<T>(string name, SceneObject? parent = null, int order = 0, float z = 0) where T : Renderer, new()
    {
        var item = new SceneObject(name, parent) { LocalPosition = new Vector3(0, 0, z) };
        item.Add<T>().SortingOrder = order;
        return item;
    }

    private static SceneObject Group(string name, int order, SceneObject? parent = null)
    {
        var item = new SceneObject(name, parent);
        item.Add<SortingGroup>().SortingOrder = order;
        return item;
    }

    [Fact]
    public void Orders_inside_a_group_never_leak_out()
    {
        var scene = new Scene();
        var upper = Group("upper", 20);
        var lower = Group("lower", 10);
        Add<SpriteRenderer>("wall", lower, 3800);
        Add<SpriteRenderer>("cover", upper, -5);
        var piece = Group("piece", 7, lower);
        Add<SpriteRenderer>("glow", piece, 9000);
        Add<SpriteRenderer>("body", piece, 1);
        Add<SpriteRenderer>("flying", null, 9000);
        Add<SpriteRenderer>("ground", null, -10);
        Assert.Equal("ground body glow wall cover flying", Order(scene));

        piece.Get<SortingGroup>()!.SortingOrder = 4000;
        Assert.Equal("ground wall body glow cover flying", Order(scene));

        piece.Get<SortingGroup>()!.AtRoot = true;
        Assert.Equal("ground wall cover body glow flying", Order(scene));

        piece.SetParent(null);
        piece.Get<SortingGroup>()!.SortingOrder = 5;
        Assert.Equal("ground body glow wall cover flying", Order(scene));
    }

    [Fact]
    public void Equal_orders_go_by_depth_and_then_by_age()
    {
        var scene = new Scene();
        var first = Add<SpriteRenderer>("first");
        Add<SpriteRenderer>("second");
        var merged = Add<SpriteRenderer>("merged", z: 1);
        var near = Add<SpriteRenderer>("near", z: -0.5f);
        first.SetAsLastSibling();
        Assert.Equal("merged first second near", Order(scene));

        near.LocalPosition = new Vector3(0, 0, 2);
        merged.SetActive(false);
        Assert.Equal("near first second", Order(scene));
    }

    [Fact]
    public void Canvases_take_their_place_among_sprites_and_draw_their_tree()
    {
        var scene = new Scene();
        var form = new SceneObject("form");
        form.Add<Canvas>().SortingOrder = 100;
        var back = Add<Panel>("back", form, 50);
        Add<Panel>("title", back);
        Add<SpriteRenderer>("sparks", back, 105);
        var popup = new SceneObject("popup", back);
        popup.Add<Canvas>().SortingOrder = 110;
        Add<Panel>("message", popup);
        Add<Panel>("button", form);
        Add<SpriteRenderer>("world", null, 99);
        Assert.Equal("world back title button sparks message", Order(scene));

        back.SetAsLastSibling();
        Assert.Equal("world button back title sparks message", Order(scene));
        form.Get<Canvas>()!.SortingOrder = 106;
        Assert.Equal("world sparks button back title message", Order(scene));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(200)] // as the form's manager leaves what had no order of its own
    public void What_has_no_order_of_its_own_lies_at_its_place_in_the_form(int order)
    {
        var scene = new Scene();
        var form = new SceneObject("form");
        form.Add<Canvas>().SortingOrder = 200;
        Add<Panel>("ground", form);
        var page = new SceneObject("page", form);
        page.Add<Canvas>().SortingOrder = order;
        Add<Panel>("list", page);
        Add<SpriteRenderer>("bear", page, order, z: 5);
        var group = Group("group", order, page);
        Add<SpriteRenderer>("hat", group, 9);
        Add<SpriteRenderer>("head", group);
        Add<Panel>("close", form);
        Add<SpriteRenderer>("glow", page, 201);
        Assert.Equal("ground list bear head hat close glow", Order(scene));
    }

    [Fact]
    public void Touches_meet_the_highest_camera_and_the_last_drawn_first()
    {
        var scene = new Scene();
        foreach (var (layer, depth) in new[] { ("UI", 5f), ("Board", 1f) })
        {
            var camera = new SceneObject(layer + " camera").Add<Camera>();
            camera.Layers = [layer];
            camera.Depth = depth;
            Add<SpriteRenderer>(layer + "1").Layer = layer;
            Add<SpriteRenderer>(layer + "2").Layer = layer;
        }
        Assert.Equal(["UI2", "UI1", "Board2", "Board1"], scene.DrawList.TopDown().Select(seen => seen.Renderer.Object.Name));
    }

    // A turned square loses a corner, three of them, or all, and keeps its colours in what is left.
    [Theory]
    [InlineData(-1f, "#00ff00 #00ff00 #000000")]
    [InlineData(0.5f, "#000000 #00ff00 #000000")]
    [InlineData(2f, "#000000 #000000 #000000")]
    public void A_group_is_seen_on_one_side_of_its_edge(float edge, string seen)
    {
        using var picture = new Picture();
        var group = Group("group", 0);
        picture.Square("#00ff00", 2, group).Object.Angles = new Vector3(0, 0, 45);
        group.Get<SortingGroup>()!.Seen = HalfPlane.Beyond(new Vector2(0, edge), Vector2.UnitY);
        Assert.Equal(seen, $"{picture.At(0, -0.8f)} {picture.At(0, 0.9f)} {picture.At(0, -1.2f)}");
    }
}
