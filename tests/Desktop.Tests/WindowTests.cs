using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using Engine.Desktop;
using SDL;

namespace Desktop.Tests;

[Collection("SDL")]
public sealed class WindowTests
{
    private const uint Off = 0xFF0000, On = 0x00FF00, Ground = 0x0000FF;

    /// <summary>Lamps in a real window, switched on by real clicks. Their edges must stand where the game's screen says, to the pixel.</summary>
    [LinuxFact]
    public void Pictures_and_clicks_meet_at_any_size()
    {
        using var screen = new VirtualScreen(1400, 2000);
        var lamps = new Vector2[] { new(100, 100), new(980, 1820), new(540, 960), new(100, 1820), new(980, 100) }; // from the lower left corner
        var sizes = new[] { (540, 960), (270, 480), (1080, 1920), (1300, 700), (400, 1500) };
        var scene = new Scene();
        int saved = 0;
        Exception? fault = null;
        var program = new Thread(() =>
        {
            try
            {
                Run(scene, lamps, () => saved++);
            }
            catch (Exception caught)
            {
                fault = caught;
            }
        });
        program.Start();
        try
        {
            WaitFor(() => fault is not null || scene.Clock.Steps > 0, "the window does not open");
            Assert.Null(fault);
            foreach (var ((width, height), lamp) in sizes.Zip(lamps)) Check(screen, lamp, width, height);
            CheckCovered(screen, scene);
            CheckLostRelease(screen, scene);
            Assert.Equal(0, saved);
        }
        finally
        {
            // Before the screen goes, which would end the whole process.
            scene.Application.Quit();
            program.Join(10_000);
        }
        Assert.Equal(1, saved);
    }

    /// <summary>A question keeps the window open. Nobody is asked in a minimised one, and a question that fails holds nobody up.</summary>
    [LinuxFact]
    public void The_game_may_ask_before_its_window_closes()
    {
        Close(static press => press == 1, presses: 2);
        Close(static _ => true, presses: 1, minimised: true);
        Close(static _ => throw new InvalidOperationException("The question fails."), presses: 1);

        static void Close(Func<int, bool> asks, int presses, bool minimised = false)
        {
            using var screen = new VirtualScreen(700, 1000);
            var scene = new Scene();
            int asked = 0;
            bool paused = false;
            scene.Application.AsksBeforeClosing = () => asks(++asked);
            scene.Application.Paused += () => paused = true;
            var program = new Thread(() => Run(scene, [], static () => { }));
            program.Start();
            try
            {
                WaitFor(() => scene.Clock.Steps > 0, "the window does not open");
                for (int press = 1; press < presses; press++)
                {
                    screen.CloseWindow();
                    WaitFor(() => asked == press, "the game is not asked");
                    long steps = scene.Clock.Steps;
                    WaitFor(() => scene.Clock.Steps > steps + 5, "the game doesn't go on with its question");
                }
                if (minimised) screen.ShowWindow(false);
                WaitFor(() => paused == minimised, "the game goes on unseen");
                screen.CloseWindow();
                Assert.True(program.Join(10_000), "the window does not close");
            }
            finally
            {
                scene.Application.Quit();
                program.Join(10_000);
            }
        }
    }

    private static void Check(VirtualScreen screen, Vector2 lamp, int width, int height)
    {
        screen.PlaceWindow(20, 30, width, height);
        float scale = Math.Min(width / 1080f, height / 1920f);
        float inside = 50 - 1.5f / scale, outside = 50 + 1.5f / scale;
        WaitFor(() => Look(0, 0) == Off && Look(-inside, inside) == Off && Look(inside, -inside) == Off
            && Look(-outside, 0) == Ground && Look(0, -outside) == Ground, $"the lamp is not in its place at {width} x {height}");

        var (x, y) = At(inside, inside);
        screen.Click(x, y);
        WaitFor(() => Look(0, 0) == On, $"the click missed at {width} x {height}");

        // From pixels of the game's screen about the lamp to pixels of the virtual one, which count from the upper left corner.
        (int X, int Y) At(float right, float up) => (
            (int)MathF.Floor(20 + width / 2f + (lamp.X + right - 540) * scale),
            (int)MathF.Floor(30 + height / 2f - (lamp.Y + up - 960) * scale));
        uint Look(float right, float up) => At(right, up) is var place ? screen.Pixel(place.X, place.Y) : 0;
    }

    /// <summary>The game goes on behind another window, but draws nothing until it is seen again.</summary>
    private static void CheckCovered(VirtualScreen screen, Scene scene)
    {
        screen.Cover(true);
        Thread.Sleep(200); // until the window has heard of it
        scene.Post(() => scene.FindByName("square")!.Get<SpriteRenderer>()!.Color = Color.Parse($"#{On:x6}"));
        long steps = scene.Clock.Steps;
        WaitFor(() => scene.Clock.Steps > steps + 20, "the game stands still behind another window");
        Assert.True(scene.NeedsDrawing, "a window that nobody sees was drawn");
        screen.Cover(false);
        WaitFor(() => !scene.NeedsDrawing && screen.Pixel(300, 780) == On, "the window is not drawn again");
    }

    /// <summary>A button that was released over another window is held no more, and the next click counts, or the next drag.</summary>
    private static void CheckLostRelease(VirtualScreen screen, Scene scene)
    {
        var phases = new ConcurrentQueue<TouchPhase>();
        scene.Post(Listen);
        LoseRelease();
        screen.Click(200, 800);
        WaitFor(() => phases.LastOrDefault() == TouchPhase.Ended, "the next click is lost");

        LoseRelease();
        screen.DragSlowly(200, 800, 260, 800);
        WaitFor(() => phases.LastOrDefault() == TouchPhase.Ended, "the next drag is lost");
        Assert.Contains(TouchPhase.Moved, phases.SkipWhile(static phase => phase != TouchPhase.Cancelled));

        void LoseRelease()
        {
            phases.Clear();
            screen.DragOutOfFocus(200, 800, 1000, 800);
            WaitFor(() => phases.LastOrDefault() == TouchPhase.Cancelled, "the mouse is held without its button");
            var left = scene.Input.PointerPosition;
            screen.MoveTo(230, 800);
            WaitFor(() => scene.Input.PointerPosition != left, "the mouse has come back unseen");
        }

        void Listen()
        {
            foreach (var touch in scene.Input.Touches) phases.Enqueue(touch.Phase);
            scene.Post(Listen);
        }
    }

    private static void Run(Scene scene, Vector2[] lamps, Action save)
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "x11");
        using var window = new GameWindow("Lamps", (540, 960));
        var host = new Host(scene, window);
        scene.Application.Quitting += save;
        var camera = new SceneObject("camera", scene.Root).Add(new Camera { Size = 9.6f });
        Square(scene, new Vector2(540, 960), 20, Ground, -1);
        foreach (var lamp in lamps) Square(scene, lamp, 1, Off, 0).Object.Add<Lamp>().Camera = camera;
        host.Run(HostOptions.Parse(["--mute"]));
    }

    private static SpriteRenderer Square(Scene scene, Vector2 place, float size, uint color, int order)
    {
        var item = new SceneObject("square", scene.Root) { LocalPosition = new Vector3((place.X - 540) / 100, (place.Y - 960) / 100, 0) };
        var sprite = new Sprite { Name = "white", Texture = Texture.White, Area = new Rect(0, 0, 1, 1), Size = new Vector2(size) };
        return item.Add(new SpriteRenderer { Sprite = sprite, Color = Color.Parse($"#{color:x6}"), SortingOrder = order });
    }

    private static void WaitFor(Func<bool> condition, string otherwise) => Assert.True(SpinWait.SpinUntil(condition, 20_000), otherwise);

    private sealed class Lamp : Component, IUpdate
    {
        public Camera Camera { get; set; } = null!;

        public void Update()
        {
            foreach (var touch in Scene.Input.Touches)
            {
                var distance = Camera.ScreenToWorld(touch.Position) - Object.Position;
                if (touch.Phase == TouchPhase.Began && Math.Max(Math.Abs(distance.X), Math.Abs(distance.Y)) < 0.5f)
                    Object.Get<SpriteRenderer>()!.Color = Color.Parse($"#{On:x6}");
            }
        }
    }
}
