using System.Numerics;

namespace Engine.Tests;

public sealed class LayoutTests
{
    private readonly Scene scene = new();

    [Fact]
    public void A_frame_takes_the_height_of_the_wrapped_text_in_it()
    {
        var frame = Box("frame", scene.Root, 200, 10);
        var stack = frame.Object.Add<VerticalLayout>();
        (stack.SizesChildren, stack.Spacing, stack.Padding) = (true, 5, new Vector4(10, 20, 10, 30));
        frame.Object.Add<SizeFitter>();
        var text = Box("text", frame.Object, 1, 1).Object.Add<Text>();
        text.Content = "a text that needs more lines than one";
        var picture = Box("picture", frame.Object, 1, 1);
        picture.Object.Add<LayoutItem>().Height = 40;

        frame.RebuildLayout();

        Assert.True(text.Lines.Count > 1);
        Assert.Equal(180, text.Object.Area!.Width);
        Assert.Equal(20 + text.PreferredHeight + 5 + 40 + 30, frame.Height, 2);
        Assert.Equal(frame.Rect.Y + 20, picture.Place.Y, 2);
        float before = frame.Height;
        text.Content = "short";
        scene.Step();
        Assert.True(frame.Height < before);
    }

    /// <summary>Two boxes of 20 × 10 and 40 × 30 in 100 × 50, 10 apart: their lower left corners from that of the ground.</summary>
    [Theory]
    [InlineData(TextAlignment.UpperLeft, "0,40 30,20")]
    [InlineData(TextAlignment.MiddleCenter, "15,20 45,10")]
    [InlineData(TextAlignment.LowerRight, "30,0 60,0")]
    public void A_row_stands_where_it_is_aligned(TextAlignment alignment, string places)
    {
        var ground = Box("ground", scene.Root, 100, 50);
        var row = ground.Object.Add<HorizontalLayout>();
        (row.Spacing, row.Alignment) = (10, alignment);
        var first = Box("first", ground.Object, 20, 10);
        Box("hidden", ground.Object, 500, 500).Object.SetActive(false);
        var second = Box("second", ground.Object, 40, 30);
        scene.Step();
        Assert.Equal(places, string.Join(' ', new[] { first, second }.Select(box => $"{box.Place.X + 50:0},{box.Place.Y + 25:0}")));
    }

    [Fact]
    public void A_child_may_be_moved_about_until_its_place_changes()
    {
        var ground = Box("ground", scene.Root, 100, 50);
        ground.Object.Add<HorizontalLayout>();
        var child = Box("child", ground.Object, 20, 10);
        scene.Step();
        Assert.Equal(-40, child.Object.LocalPosition.X);
        child.Object.LocalMoveXTo(60, 0.1f).Ease("linear");
        for (int i = 0; i < 3; i++) scene.Step();
        Assert.Equal(10, child.Object.LocalPosition.X, 2);
        child.Object.KillTweens();
        ground.SetWidth(200);
        scene.Step();
        Assert.Equal(-90, child.Object.LocalPosition.X);

        child.AnchoredPosition = default; // as a pool does it
        child.Object.SetActive(false);
        child.Object.SetActive(true);
        scene.Step();
        Assert.Equal(-90, child.Object.LocalPosition.X);
    }

    [Theory]
    [InlineData(typeof(HorizontalLayout))]
    [InlineData(typeof(VerticalLayout))]
    [InlineData(typeof(GridLayout))]
    public void Neighbours_stay_where_they_are_while_a_cell_grows(Type kind)
    {
        var ground = Box("ground", scene.Root, 200, 300);
        ground.Object.Add(ComponentValues.New(kind));
        var cells = Enumerable.Range(0, 3).Select(i => Box($"{i}", ground.Object, 50, 50)).ToArray();
        scene.Step();
        var before = cells.Select(cell => cell.Object.LocalPosition).ToArray();
        cells[0].Object.LocalScale = new Vector3(0, 0, 1);
        cells[1].Object.LocalScale = new Vector3(1.2f, 1.2f, 1);
        scene.Step();
        Assert.Equal(before, cells.Select(cell => cell.Object.LocalPosition));
    }

    /// <summary>Places that are no numbers would take everything else on their sheet from the picture.</summary>
    [Theory]
    [InlineData(typeof(HorizontalLayout))]
    [InlineData(typeof(VerticalLayout))]
    public void A_child_scaled_to_nothing_has_a_place(Type kind)
    {
        var ground = Box("ground", scene.Root, 100, 50);
        ((StackLayout)ground.Object.Add(ComponentValues.New(kind))).SizesChildren = true;
        var child = Box("child", ground.Object, 20, 10);
        child.Object.LocalScale = new Vector3(0, 0, 1);
        scene.Step();
        Assert.True(float.IsFinite(child.Place.X + child.Place.Y + child.Width + child.Height));
    }

    [Fact]
    public void A_grid_fills_rows_from_the_upper_left()
    {
        var ground = Box("ground", scene.Root, 100, 100);
        var grid = ground.Object.Add<GridLayout>();
        (grid.CellSize, grid.Spacing) = (new Vector2(30, 20), new Vector2(5));
        var cells = Enumerable.Range(0, 4).Select(i => Box($"{i}", ground.Object, 1, 1)).ToArray();
        scene.Step();
        Assert.Equal(new Rect(-50, 5, 30, 20), cells[3].Place);
        Assert.Equal(new Rect(20, 30, 30, 20), cells[2].Place);
        Assert.Equal(45, grid.HeightAt(100));
    }

    private static RectArea Box(string name, SceneObject parent, float width, float height)
    {
        var area = new SceneObject(name, parent).Add<RectArea>();
        area.SizeDelta = new Vector2(width, height);
        return area;
    }
}
