using System.Globalization;
using System.Numerics;

namespace Engine.Tests;

public sealed class RectAreaTests
{
    private readonly Scene scene = new();
    private readonly RectArea ground;

    public RectAreaTests()
    {
        ground = new SceneObject("ground", scene.Root).Add<RectArea>();
        ground.SizeDelta = new Vector2(200, 100);
    }

    /// <summary>Anchors, pivot, anchored position and size delta on a ground of 200 × 100; then the local position and the rectangle about it.</summary>
    [Theory]
    [InlineData("0.5 0.5 0.5 0.5", "0.5 0.5", "10 20", "40 30", "10 20", "-20 -15 40 30")]
    [InlineData("0 0 0 0", "0 0", "10 20", "40 30", "-90 -30", "0 0 40 30")]
    [InlineData("1 1 1 1", "1 0.5", "-5 -5", "40 30", "95 45", "-40 -15 40 30")]
    [InlineData("0 0 1 1", "0.5 0.5", "0 0", "0 0", "0 0", "-100 -50 200 100")]
    [InlineData("0 0 1 1", "0 1", "10 -10", "-20 -20", "-90 40", "0 -80 180 80")]
    [InlineData("0 1 1 1", "0.5 1", "0 0", "0 25", "0 50", "-100 -25 200 25")]
    public void Anchors_place_and_stretch(string anchors, string pivot, string anchored, string delta, string position, string rect)
    {
        var area = Child(anchors, pivot, anchored, delta);
        var at = Read(position);
        Assert.Equal(new Vector3(at[0], at[1], 0), area.Object.LocalPosition);
        var r = Read(rect);
        Assert.Equal(new Rect(r[0], r[1], r[2], r[3]), area.Rect);
    }

    [Fact]
    public void Position_and_anchors_follow_each_other()
    {
        var area = Child("0 0 0 0", "0.5 0.5", "10 10", "20 20");
        area.Object.LocalPosition = new Vector3(0, 0, 3);
        Assert.Equal(new Vector2(100, 50), area.AnchoredPosition);
        area.AnchorMin = area.AnchorMax = Vector2.One;
        Assert.Equal(new Vector2(100, 50), area.AnchoredPosition);
        Assert.Equal(new Vector3(200, 100, 3), area.Object.LocalPosition);
        area.Pivot = Vector2.Zero;
        Assert.Equal((new Vector2(100, 50), new Vector3(200, 100, 3)), (area.AnchoredPosition, area.Object.LocalPosition));
        area.OffsetMax = new Vector2(5, 5);
        Assert.Equal((new Vector2(100, 50), new Vector2(-95, -45)), (area.OffsetMin, area.SizeDelta));
    }

    [Fact]
    public void A_grown_parent_stretches_what_is_below_it_at_once()
    {
        var frame = Child("0 0 1 1", "0.5 0.5", "0 0", "-20 -20");
        var inner = new SceneObject("inner", frame.Object).Add<RectArea>();
        (inner.AnchorMin, inner.AnchorMax, inner.SizeDelta) = (new Vector2(1, 0), Vector2.One, new Vector2(10, 0));
        ground.SetHeight(300);
        Assert.Equal((180, 280), (frame.Width, frame.Height));
        Assert.Equal(280, inner.Height);
        Assert.Equal(90, inner.Object.Position.X);
    }

    [Fact]
    public void A_copied_template_fits_the_parent_it_is_hung_into()
    {
        var template = SceneObject.Template("form");
        template.Add<RectArea>().Fill();
        var side = new SceneObject("side", template).Add<RectArea>();
        (side.AnchorMin, side.AnchorMax, side.AnchoredPosition) = (new Vector2(1, 0.5f), new Vector2(1, 0.5f), new Vector2(-7, 0));
        var copy = template.Copy(ground.Object);
        Assert.Equal(200, copy.Area!.Width);
        Assert.Equal(93, copy.Find("side")!.LocalPosition.X);
    }

    [Fact]
    public void Corners_run_from_the_lower_left_by_the_upper_left()
    {
        ground.Object.LocalScale = new Vector3(0.01f);
        Assert.Equal([new(-1, -0.5f, 0), new(-1, 0.5f, 0), new(1, 0.5f, 0), new(1, -0.5f, 0)], ground.WorldCorners());
    }

    private RectArea Child(string anchors, string pivot, string anchored, string delta)
    {
        var (a, p, at, d) = (Read(anchors), Read(pivot), Read(anchored), Read(delta));
        var area = new SceneObject("child", ground.Object).Add<RectArea>();
        (area.AnchorMin, area.AnchorMax) = (new Vector2(a[0], a[1]), new Vector2(a[2], a[3]));
        (area.Pivot, area.AnchoredPosition, area.SizeDelta) = (new Vector2(p[0], p[1]), new Vector2(at[0], at[1]), new Vector2(d[0], d[1]));
        return area;
    }

    private static float[] Read(string numbers) => [.. numbers.Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
}
