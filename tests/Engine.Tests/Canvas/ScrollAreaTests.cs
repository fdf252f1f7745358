using System.Numerics;

namespace Engine.Tests;

/// <summary>A list of 1000 units under a viewport of 200; its content hangs by its upper edge.</summary>
public sealed class ScrollAreaTests
{
    private readonly Scene scene = new();
    private readonly ScrollArea list;
    private readonly RectArea content;

    public ScrollAreaTests()
    {
        new SceneObject("camera", scene.Root).Add<Camera>().Size = 6.4f;
        var item = new SceneObject("list", Canvas.CreateRoot("canvas", scene.Root).Object);
        item.Add<RectArea>().SizeDelta = new Vector2(200);
        item.Add<Image>();
        content = new SceneObject("content", item).Add<RectArea>();
        (content.AnchorMin, content.AnchorMax, content.Pivot, content.SizeDelta) = (new(0, 1), Vector2.One, new(0.5f, 1), new(0, 1000));
        list = item.Add<ScrollArea>();
        list.Content = content;
        scene.Step();
    }

    private float Offset => content.AnchoredPosition.Y;

    /// <summary>Set from code the content is back in its bounds in the next step; 0 is the top, 800 the bottom.</summary>
    [Theory]
    [InlineData(-50, 0)]
    [InlineData(300, 300)]
    [InlineData(5000, 800)]
    public void Code_may_put_the_content_anywhere(float set, float kept)
    {
        content.AnchoredPosition = new Vector2(0, set);
        scene.Step();
        Assert.Equal(kept, Offset, 2);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    public void It_keeps_its_place_while_its_form_grows_from_nothing(float scale)
    {
        content.AnchoredPosition = new Vector2(0, 300);
        list.Object.LocalScale = new Vector3(scale, scale, 1);
        scene.Step();
        Assert.Equal(300, Offset, 1);
    }

    [Fact]
    public void A_short_content_stays_at_its_pivot()
    {
        content.SetHeight(50);
        content.AnchoredPosition = new Vector2(0, 70);
        scene.Step();
        Assert.Equal(0, Offset, 2);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.25f, 600)]
    [InlineData(0, 800)]
    public void Normalised_position_counts_from_the_lower_end(float position, float offset)
    {
        list.VerticalPosition = position;
        Assert.Equal(offset, Offset, 2);
        Assert.Equal(position, list.VerticalPosition, 4);
    }

    [Fact]
    public void The_content_follows_the_finger_even_when_events_come_twice()
    {
        var pointer = new PointerEvent { Camera = scene.Root.GetAll<Camera>()[0], Position = new Vector2(540, 960) };
        list.OnDragBegin(pointer);
        pointer.Position += new Vector2(40, 150);
        list.OnDrag(pointer);
        list.OnDrag(pointer);
        Assert.Equal((0, 100), (content.AnchoredPosition.X, MathF.Round(Offset, 2)));
    }

    [Fact]
    public void Pulled_over_its_end_it_gives_way_and_swings_back()
    {
        Drag(-300, steps: 5);
        Assert.InRange(Offset, -150, -20);
        scene.Input.PointerUp(1, scene.Input.PointerPosition);
        scene.Step();
        Assert.InRange(Offset, -150, -10); // no jump
        for (int i = 0; i < 60; i++) scene.Step();
        Assert.Equal(0, Offset, 2);
    }

    [Fact]
    public void Thrown_it_goes_on_and_comes_to_rest_inside()
    {
        Drag(300, steps: 5);
        scene.Input.PointerUp(1, scene.Input.PointerPosition);
        scene.Step();
        float released = Offset;
        Assert.True(list.Velocity.Y > 500);
        for (int i = 0; i < 300; i++) scene.Step();
        Assert.InRange(Offset, released + 50, 800);
        Assert.Equal(Vector2.Zero, list.Velocity);
    }

    [Fact]
    public void A_press_stops_it_also_on_a_button_in_it()
    {
        Row().Add<Button>();
        list.Velocity = new Vector2(0, 1000);
        scene.Input.PointerDown(1, new Vector2(540, 960));
        scene.Step();
        Assert.Equal((0, Vector2.Zero), (Offset, list.Velocity));
    }

    [Fact]
    public void It_scrolls_from_a_progress_bar_in_it()
    {
        Row().Add<Slider>().Interactable = false;
        Drag(150, steps: 3);
        Assert.True(Offset > 50);
    }

    private SceneObject Row()
    {
        var row = new SceneObject("row", content.Object);
        row.Add<RectArea>().Fill();
        row.Add<Image>();
        return row;
    }

    private void Drag(float pixels, int steps)
    {
        scene.Input.PointerDown(1, new Vector2(540, 960));
        scene.Step();
        for (int i = 1; i <= steps; i++)
        {
            scene.Input.PointerMoved(1, new Vector2(540, 960 + pixels * i / steps));
            scene.Step();
        }
    }
}
