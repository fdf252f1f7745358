using System.Numerics;

namespace Engine.Tests;

/// <summary>Controls of 200 × 40 units in the middle of the screen, which has 1.5 pixels to a unit.</summary>
public sealed class ControlTests
{
    private readonly Scene scene = new();
    private readonly SceneObject template = SceneObject.Template("control");
    private readonly SceneObject canvas;

    public ControlTests()
    {
        new SceneObject("camera", scene.Root).Add<Camera>().Size = 6.4f;
        canvas = Canvas.CreateRoot("canvas", scene.Root).Object;
        template.Add<RectArea>().SizeDelta = new Vector2(200, 40);
        template.Add<Image>();
    }

    private RectArea Part()
    {
        var part = new SceneObject("part", template).Add<RectArea>();
        part.Fill();
        return part;
    }

    [Fact]
    public void A_slider_shows_its_value_in_every_copy_and_follows_the_finger()
    {
        var made = template.Add<Slider>();
        (made.Value, made.Fill) = (0.25f, Part());
        made.Fill!.AnchorMax = Vector2.One; // as a template may have it
        var slider = template.Copy(canvas).Get<Slider>()!;
        Assert.Equal(50, slider.Fill!.Width);

        var told = new List<float>();
        slider.Changed += told.Add;
        slider.Value = 0.5f;
        Drag(0, 50);
        Assert.Equal([0.75f], told);
        Assert.Equal(150, slider.Fill.Width, 2);
        slider.Interactable = false;
        Drag(0, 0);
        Assert.Single(told);
    }

    [Fact]
    public void A_scrollbar_is_held_where_its_handle_was_gripped()
    {
        var made = template.Add<Scrollbar>();
        (made.Size, made.Handle) = (0.5f, Part());
        var bar = template.Copy(canvas).Get<Scrollbar>()!;
        Drag(-90, -40); // the handle fills the left half
        Assert.Equal(0.5f, bar.Value, 3);
        Drag(95, 95); // beside it: it jumps under the finger
        Assert.Equal(1, bar.Value);
    }

    [Fact]
    public void A_toggle_tells_only_what_the_player_does()
    {
        template.Add<Toggle>().Mark = Part().Object;
        var toggle = template.Copy(canvas).Get<Toggle>()!;
        Assert.False(toggle.Mark!.ActiveSelf);
        var told = new List<bool>();
        toggle.Changed += told.Add;
        toggle.IsOn = true;
        Drag(0, 0);
        Assert.Equal([false], told);
    }

    [Fact]
    public void A_dropdown_opens_its_list_below_tells_the_choice_and_closes_at_a_press_elsewhere()
    {
        var text = Part().Object.Add<Text>();
        var made = template.Add<Dropdown>();
        (made.Options, made.Caption) = (["one", "two", "three"], text);
        var choice = template.Copy(canvas).Get<Dropdown>()!;
        int told = -1;
        choice.Changed += index => told = index;
        Drag(0, 0);
        Drag(0, 0, y: -120); // the third row
        Assert.Equal((2, "three"), (told, choice.Caption!.Content));
        told = -1;
        Drag(0, 0, y: -120); // the list is gone
        Assert.Equal(-1, told);
        Drag(0, 0);
        Drag(0, 0, y: 200);
        Drag(0, 0, y: -120);
        Assert.Equal(-1, told);
    }

    /// <summary>Places are canvas units from the middle.</summary>
    private void Drag(float from, float to, float y = 0)
    {
        scene.Input.PointerDown(1, new Vector2(540 + from * 1.5f, 960 + y * 1.5f));
        scene.Step();
        scene.Input.PointerMoved(1, new Vector2(540 + to * 1.5f, 960 + y * 1.5f));
        scene.Step();
        scene.Input.PointerUp(1, new Vector2(540 + to * 1.5f, 960 + y * 1.5f));
        scene.Step();
    }
}
