/*
 * Tests how touches reported to the scene's Input become presses, clicks, drags and hovers on
 * canvas objects. Panel makes an object that can be hit, Listen puts a Listener on it that writes
 * each call to the shared list, and Tap or direct reports to Input followed by scene.Step play the
 * fingers. Panels lie at the middle of the screen, pixel (540, 960), unless moved, so later ones
 * cover earlier ones. Input gives a touch one phase a step, so a press and its release need two
 * steps, and a tap soon after another may be held back as a double click.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>Presses on objects of 100 × 100 units; the screen has 1.5 pixels to a unit of the canvas.</summary>
public sealed class PointersTests
{
    private readonly Scene scene = new();
    private readonly SceneObject canvas;
    private readonly List<string> calls = [];

    public PointersTests()
    {
        new SceneObject("camera", scene.Root).Add<Camera>().Size = 6.4f;
        canvas = Canvas.CreateRoot("canvas", scene.Root).Object;
    }

    /// <summary>
    /// Tells of the call before it runs the test's reaction, so the list stays in order even when
    /// the reaction hides or destroys objects.
    /// </summary>
    private sealed class Listener : Component, IPointerDown, IPointerUp, IPointerClick
    {
        public Action<string> Tell = _ => { };
        public Action? Pressed, Clicked;

        public void OnPointerDown(PointerEvent pointer)
        {
            Tell($"down {Object.Name}");
            Pressed?.Invoke();
        }

        public void OnPointerUp(PointerEvent pointer) => Tell($"up {Object.Name}");

        public void OnPointerClick(PointerEvent pointer)
        {
            Tell($"click {Object.Name}");
            Clicked?.Invoke();
        }
    }

    /// <summary>
    /// Takes drags but neither presses nor clicks, so those go on to other handlers. Without a Tell
    /// it stays silent and only stands in the way.
    /// </summary>
    private sealed class Puller : Component, IDragBegin, IDrag, IDragEnd
    {
        public Action<string> Tell = _ => { };

        public void OnDragBegin(PointerEvent pointer) => Tell("begin");
        public void OnDrag(PointerEvent pointer) => Tell($"drag {pointer.Delta.X}");
        public void OnDragEnd(PointerEvent pointer) => Tell("end");
    }

    private sealed class Hovered : Component, IPointerHover
    {
        public Action<string> Tell = _ => { };

        public void OnPointerEnter() => Tell("enter");
        public void OnPointerExit() => Tell("exit");
    }

    private sealed class Hole : Component, IPointerFilter
    {
        /// <summary>
        /// Lets through what lies left of the middle of the screen.
        /// </summary>
        public bool Accepts(Vector2 screenPoint, Camera camera) => screenPoint.X >= 540;
    }

    [Fact]
    public void A_tap_between_two_steps_clicks()
    {
        Listen(Panel("a"));
        Tap(0);
        Assert.Equal(["down a", "up a", "click a"], calls);
    }

    [Fact]
    public void A_swipe_over_a_button_is_no_click()
    {
        Listen(Panel("a"));
        scene.Input.PointerDown(1, new(500, 960));
        scene.Step();
        // The finger moves 80 pixels but stays on the button, which reaches from 465 to 615. So it
        // is the distance that prevents the click, not leaving the object.
        scene.Input.PointerMoved(1, new(580, 960));
        scene.Step();
        scene.Input.PointerUp(1, new(580, 960));
        scene.Step();
        Assert.Equal(["down a", "up a"], calls);
    }

    [Fact]
    public void The_nearest_handler_above_gets_the_event_and_a_transparent_picture_catches()
    {
        var form = Listen(Panel("form"));
        // The icon lies on top and has no handler; it is hit all the same and its parent gets the
        // event.
        Panel("icon", form).Get<Image>()!.Color = Color.Clear;
        Tap(0);
        Assert.Equal("click form", calls[^1]);
        form.Get<Listener>()!.Enabled = false;
        calls.Clear();
        Tap(0);
        Assert.Empty(calls);
    }

    [Fact]
    public void What_is_scaled_to_nothing_catches_nothing()
    {
        Listen(Panel("behind"));
        // As the later sibling it lies on top and would take the tap if it had any size.
        Listen(Panel("grows later")).LocalScale = new Vector3(0, 0, 1);
        Tap(10);
        Assert.Equal("click behind", calls[^1]);
    }

    /// <summary>Canvases and groups decide by their orders what is on top, later siblings by their place.</summary>
    [Fact]
    public void The_topmost_is_hit_through_nested_canvases()
    {
        var low = Listen(Panel("low"));
        var high = Listen(Panel("high"));
        // Expected in turn: high as the later sibling, low through its order 5, high through 6,
        // and low again once high lets pointers pass.
        Tap(0);
        low.Add<Canvas>().SortingOrder = 5; // a canvas of its own, above the one it hangs in
        TapAgain();
        high.Add<Canvas>().SortingOrder = 6;
        TapAgain();
        high.Add<CanvasGroup>().CatchesPointer = false;
        TapAgain();
        Assert.Equal(["click high", "click low", "click high", "click low"], calls.Where(call => call.StartsWith("click")));
    }

    [Fact]
    public void Cameras_find_all_of_a_canvas_on_its_layer()
    {
        canvas.Layer = "EUI";
        Listen(Panel("form"));
        var other = Listen(Panel("other"));
        // The later sibling would be hit first, but the camera is limited to EUI, so the form
        // below gets the tap.
        other.Layer = "EGrid";
        scene.Root.GetAll<Camera>()[0].Layers = ["EUI"];
        Tap(0);
        Assert.Equal("click form", calls[^1]);
        other.Layer = "";
        TapAgain();
        Assert.Equal("click other", calls[^1]);
    }

    [Fact]
    public void A_drag_cancels_the_click_and_goes_to_the_list_behind()
    {
        var list = Panel("list");
        list.Add<Puller>().Tell = calls.Add;
        Listen(Panel("row", list));
        var input = scene.Input;
        input.PointerDown(1, new Vector2(540, 960));
        scene.Step();
        // Five pixels are still no drag; the next move, 35 from the start, is one. The row is then
        // told up without a click, and the list gets the 30 pixels since the last step.
        input.PointerMoved(1, new Vector2(545, 960));
        scene.Step();
        input.PointerMoved(1, new Vector2(575, 960));
        scene.Step();
        // Released 35 pixels back from the last place, which is told as one more drag before the
        // end.
        input.PointerUp(1, new Vector2(540, 960));
        scene.Step();
        Assert.Equal(["down row", "up row", "begin", "drag 30", "drag -35", "end"], calls);
    }

    [Fact]
    public void A_filter_lets_points_fall_through_its_object_and_all_below_it()
    {
        Listen(Panel("behind"));
        var mask = Panel("mask");
        mask.Add<Hole>();
        Listen(Panel("inner", mask));
        // Pixel 510 is refused by the mask and with it by its child, which has no filter of its
        // own. The second tap, at 570, is accepted and reaches the child.
        Tap(-20);
        Tap(20);
        Assert.Equal(["click behind", "click inner"], calls.Where(call => call.StartsWith("click")));
    }

    /// <summary>A wide window has room there, in which nothing of it is seen but a cover of the whole screen.</summary>
    [Fact]
    public void Beside_the_screen_only_covers_are_met()
    {
        var cover = Listen(Panel("cover"));
        cover.Area!.Fill();
        // Lies right under the tap at pixel 540 - 750 = -210 and above the cover, but does not
        // fill the screen, so it is passed over.
        Listen(Panel("next page")).LocalPosition = new Vector3(-500, 0, 0);
        Tap(-500);
        cover.SetActive(false);
        TapAgain(-500);
        Assert.Equal(["down cover", "up cover", "click cover"], calls);
    }

    [Fact]
    public void What_a_press_uncovers_is_not_clicked()
    {
        Listen(Panel("behind"));
        var preview = Listen(Panel("preview"));
        preview.Get<Listener>()!.Tell = call =>
        {
            calls.Add(call);
            // Hidden during its own press, the preview hears neither up nor click. The object
            // behind gets nothing either, as the press was not its own.
            preview.SetActive(false);
        };
        Tap(0);
        Assert.Equal(["down preview"], calls);
    }

    [Theory]
    [InlineData(true, true, "down preview, down behind, up behind, click behind")]
    [InlineData(false, true, "down preview, up preview, click preview, click behind")]
    [InlineData(true, false, "down preview, up preview, click preview")]
    public void Unless_it_is_passed_on_by_what_has_gone(bool atPress, bool goes, string told)
    {
        Listen(Panel("behind"));
        var preview = Listen(Panel("preview"));
        Action leave = () =>
        {
            // Must come before PassOn, which does nothing while the object is still there, as the
            // third case shows. Passed on at the press, the object behind gets the whole tap;
            // passed on at the click, it gets only the click.
            preview.SetActive(!goes);
            scene.Pointers.PassOn();
        };
        var listener = preview.Get<Listener>()!;
        if (atPress) listener.Pressed = leave;
        else listener.Clicked = leave;
        Tap(0);
        Assert.Equal(told, string.Join(", ", calls));
    }

    [Fact]
    public void A_handler_may_destroy_its_form_and_open_another()
    {
        var form = Panel("form");
        Listen(Panel("button", form)).Get<Listener>()!.Clicked = () =>
        {
            form.Destroy();
            Listen(Panel("next"));
        };
        Tap(0);
        calls.Clear();
        // Tap and not TapAgain: the new form lies at the same place, and without steps between
        // them this tap counts to the first.
        Tap(0); // a double click: the second half isn't meant for the next form
        Assert.Empty(calls);
        TapAgain();
        Assert.Equal("click next", calls[^1]);
    }

    [Fact]
    public void Only_touches_that_the_interface_takes_are_marked()
    {
        Panel("picture");
        scene.Input.PointerDown(1, new Vector2(540, 960));
        scene.Step();
        // A picture without a handler does not take the touch.
        Assert.False(scene.Input.Touches[0].OnInterface);
        Panel("button").Add<Button>();
        scene.Input.PointerUp(1, new Vector2(540, 960));
        scene.Input.PointerDown(1, new Vector2(540, 960));
        // The first step ends the old touch and the second begins the new one; only then is there
        // a mark to read.
        scene.Step();
        scene.Step();
        Assert.True(scene.Input.Touches[0].OnInterface);
        scene.Input.PointerMoved(1, Vector2.Zero);
        scene.Step();
        // The mark is set at the press and stays with the touch, even when it has left the button.
        Assert.True(scene.Input.Touches[0].OnInterface);
    }

    [Fact]
    public void A_second_finger_waits_until_the_first_has_let_go()
    {
        var (left, right) = (new Vector2(390, 960), new Vector2(690, 960));
        Listen(Panel("left")).LocalPosition = new Vector3(-100, 0, 0);
        Listen(Panel("right")).LocalPosition = new Vector3(100, 0, 0);
        scene.Input.PointerDown(1, left);
        scene.Input.PointerDown(2, right);
        scene.Step();
        // The second touch is kept from the game though its panel is told nothing; only its next
        // press, after the first finger has gone, is.
        Assert.True(scene.Input.Touches[1].OnInterface);
        scene.Input.PointerUp(1, left);
        scene.Input.PointerUp(2, right);
        scene.Step();
        scene.Input.PointerDown(2, right);
        scene.Input.PointerUp(2, right);
        for (int i = 0; i < 2; i++) scene.Step();
        Assert.Equal(["down left", "up left", "click left", "down right", "up right", "click right"], calls);
    }

    [Fact]
    public void A_button_feels_the_press_and_comes_back_whatever_else_moves_it()
    {
        var button = Panel("button");
        button.Add<Button>();
        scene.Input.PointerDown(1, new Vector2(540, 960));
        for (int i = 0; i < 6; i++) scene.Step();
        Assert.Equal((0.94f, -4), Seen());
        (button.LocalPosition, button.LocalScale) = (new Vector3(0, 30, 0), new Vector3(2, 2, 1)); // by a tween or a clip
        // The press is laid over whatever values the button has: its scale is multiplied, 2 × 0.94
        // = 1.88, and its height shifted, 30 - 4 = 26.
        Assert.Equal((1.88f, 26), Seen());
        scene.Input.PointerUp(1, new Vector2(540, 990));
        scene.Step();
        // On the way back it swings a little beyond its own scale of 2 before it settles.
        Assert.InRange(Seen().Scale, 2.06f, 2.1f);
        for (int i = 0; i < 10; i++) scene.Step();
        Assert.Equal((2, 30), Seen());

        (float Scale, float Height) Seen() =>
            (MathF.Round(button.WorldMatrix.M11 / Canvas.Unit, 3), MathF.Round(button.WorldMatrix.M32 / Canvas.Unit, 3));
    }

    [Theory]
    [InlineData(0, 49)]
    [InlineData(49, 0)]
    [InlineData(-49, 0)]
    public void A_short_tap_on_the_rim_of_a_button_clicks(float x, float y)
    {
        int clicks = 0;
        var button = Panel("button").Add<Button>();
        button.Clicked += () => clicks++;
        var place = new Vector2(540 + x * 1.5f, 960 + y * 1.5f);
        scene.Input.PointerDown(1, place);
        // Six steps let the press take full effect: the half width shrinks from 50 to 47 and the
        // upper edge sinks to 47 - 4 = 43. A point 49 out is then off the visible button and must
        // still click.
        for (int i = 0; i < 6; i++) scene.Step();
        scene.Input.PointerUp(1, place);
        scene.Step();
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(600, "")]
    [InlineData(60, "down row, up row, click row")]
    public void A_tap_on_a_running_list_only_stops_it(float speed, string told)
    {
        var list = Panel("list").Add<ScrollArea>();
        list.Content = Panel("content", list.Object).Area;
        list.Content!.SetSize(new Vector2(100, 5000));
        var row = Listen(Panel("row", list.Content.Object));
        // The search for a running list must not end at the nearest object that takes drags.
        row.Add<Puller>(); // rows that hand drags on stand between
        list.Velocity = new Vector2(0, speed);
        Tap(0);
        Assert.Equal(told, string.Join(", ", calls));
        // The tap stops the list at either speed; only the fast one also loses its click.
        Assert.Equal(Vector2.Zero, list.Velocity);
    }

    [Fact]
    public void A_cover_of_the_whole_screen_keeps_touches_from_the_game_also_under_a_window()
    {
        var cover = Panel("cover");
        cover.Area!.Fill();
        // Lies above the cover and has no handler, so by itself it would leave the touch to the
        // game, as the last check shows.
        Panel("window");
        Assert.True(IsTaken());
        cover.SetActive(false);
        Assert.True(IsTaken()); // a double click on what has gone
        for (int i = 0; i < 30; i++) scene.Step();
        Assert.False(IsTaken());

        bool IsTaken()
        {
            scene.Input.PointerDown(1, new Vector2(540, 960));
            scene.Step();
            bool taken = scene.Input.Touches[0].OnInterface;
            // The release and its step end the touch, so that the next call starts with a new one.
            scene.Input.PointerUp(1, new Vector2(540, 960));
            scene.Step();
            return taken;
        }
    }

    [Fact]
    public void What_is_hidden_while_it_is_dragged_is_told_the_end()
    {
        var list = Panel("list");
        list.Add<Puller>().Tell = calls.Add;
        scene.Input.PointerDown(1, new Vector2(540, 960));
        scene.Step();
        scene.Input.PointerMoved(1, new Vector2(580, 960));
        scene.Step();
        list.SetActive(false);
        // Told at once by the hiding, without a step in between.
        Assert.Equal("end", calls[^1]);
        scene.Input.PointerUp(1, new Vector2(580, 960));
        scene.Step();
        // The later release of the finger must not tell the end a second time.
        Assert.Single(calls, "end");
    }

    [Theory]
    [InlineData(1, "enter exit")]
    [InlineData(Input.Mouse, "enter")]
    public void A_lifted_finger_leaves_but_the_mouse_stays(int pointer, string told)
    {
        Panel("button").Add<Hovered>().Tell = calls.Add;
        scene.Input.PointerDown(pointer, new Vector2(540, 960));
        scene.Step();
        scene.Input.PointerUp(pointer, new Vector2(540, 960));
        // The touch ends in the first of these steps and is gone in the next; the mouse still
        // points at the button after that.
        for (int i = 0; i < 3; i++) scene.Step();
        Assert.Equal(told, string.Join(' ', calls));
    }

    /// <summary>
    /// The Image is what makes the object hittable, even without a handler.
    /// </summary>
    private SceneObject Panel(string name, SceneObject? parent = null)
    {
        var item = new SceneObject(name, parent ?? canvas);
        item.Add<RectArea>();
        item.Add<Image>();
        return item;
    }

    private SceneObject Listen(SceneObject item)
    {
        item.Add<Listener>().Tell = calls.Add;
        return item;
    }

    /// <summary>Too late for a double click.</summary>
    private void TapAgain(float x = 0)
    {
        for (int i = 0; i < 30; i++) scene.Step();
        Tap(x);
    }

    /// <param name="x">Canvas units from the middle.</param>
    private void Tap(float x)
    {
        var place = new Vector2(540 + x * 1.5f, 960);
        scene.Input.PointerDown(1, place);
        scene.Input.PointerUp(1, place);
        // The press is told in the first step, the release and the click in the second, although
        // both were reported before.
        scene.Step();
        scene.Step();
    }
}
