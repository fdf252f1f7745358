/*
 * Draws the crowd through scene objects, where each sprite has a Dancer that sets its pose on
 * every scene step. Measure gives the time per frame for the full crowd; CountBytes gives the
 * memory allocated per batch for a smaller one with mixed blending. Both open a window, fill a
 * scene, and run untimed or uncounted warm-up frames before frame 0.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using Engine.Desktop;
using SDL;

/// <summary>Each sprite is a scene object with a renderer and a component that moves it.</summary>
static class SceneCrowd
{
    /// <summary>
    /// 7.2 units span the 540 pixels, so the 960 pixels of height make 12.8 units, twice the
    /// camera's size of 6.4.
    /// </summary>
    private const float UnitsPerPixel = 7.2f / Crowd.Width;

    public static double Measure(SpriteSheets sheets)
    {
        using var window = Open();
        using var painter = new Painter();
        var scene = Fill(sheets, Crowd.Count, 1);
        var watch = new Stopwatch();
        for (int frame = -Crowd.WarmUp; frame < Crowd.Frames; frame++)
        {
            if (frame == 0) watch.Start();
            scene.Step();
            window.Show(scene, painter);
        }
        return watch.Elapsed.TotalMilliseconds / Crowd.Frames;
    }

    /// <summary>For a scene whose sprites change their way of blending every few places, so that it takes many batches.</summary>
    public static double CountBytes(SpriteSheets sheets, out int runs)
    {
        using var window = Open();
        using var painter = new Painter();
        var scene = Fill(sheets, 600, 20);
        runs = 0;
        long before = 0;
        for (int frame = -Crowd.WarmUp; frame < 600; frame++)
        {
            // Read after the warm-up, so that what is allocated once at the start stays out; the
            // batches are counted from the same frame.
            if (frame == 0) before = GC.GetAllocatedBytesForCurrentThread();
            scene.Step();
            window.Show(scene, painter);
            if (frame >= 0) runs += painter.Runs;
        }
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)runs;
    }

    private static GameWindow Open()
    {
        var window = new GameWindow("Scene objects", (Crowd.Width, Crowd.Height));
        // Without this, showing a picture could wait for the screen's refresh, and the time would
        // measure that.
        SDL3.SDL_GL_SetSwapInterval(0);
        return window;
    }

    private static Scene Fill(SpriteSheets sheets, int count, int groups)
    {
        var scene = new Scene();
        new SceneObject("camera").Add<Camera>().Size = 6.4f;
        var additive = new Material("additive");
        for (int i = 0; i < count; i++)
        {
            var item = new SceneObject("sprite");
            var renderer = item.Add<SpriteRenderer>();
            renderer.Sprite = sheets.Find("art/pieces/" + Crowd.Pieces[i % Crowd.Pieces.Length]);
            // With 600 sprites in 20 groups the material changes every 30: 0 to 29 plain, 30 to 59
            // additive. With one group the quotient stays 0, so none is additive.
            if (i * groups / count % 2 == 1) renderer.Material = additive;
            item.Add<Dancer>().Number = i;
        }
        return scene;
    }

    private sealed class Dancer : Component, IUpdate
    {
        private int frame;

        public int Number { get; set; }

        public void Update()
        {
            var (place, angle, size) = Crowd.Pose(Number, frame++);
            // Poses count from the upper left corner with y downwards; the scene has its origin in
            // the middle and y upwards. That flip also reverses the sense of turning, hence the
            // negative angle.
            Object.LocalPosition = new Vector3((place.X - Crowd.Width / 2f) * UnitsPerPixel, (Crowd.Height / 2f - place.Y) * UnitsPerPixel, 0);
            Object.LocalAngle = -angle;
            Object.LocalScale = new Vector3(size * (24 * UnitsPerPixel / 0.76f), 1);
        }
    }
}
