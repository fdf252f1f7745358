/*
 * Lets tests play EliminateDemo without a window. The constructor opens a level in its own scene
 * and preferences folder and runs 60 steps; after that time passes only through Step, WaitFor and
 * Press.
 */
using Engine;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>The driver in a scene without a window, and a finger that presses its buttons.</summary>
internal sealed class DemoPlayer : IDisposable
{
    /// <summary>Copies of a template share its materials, and games run side by side.</summary>
    private static readonly ThreadLocal<Assets> assets = new(() => new Assets());

    private readonly string folder = Directory.CreateTempSubdirectory("demo").FullName;

    public DemoPlayer(int level = 1, string language = "en")
    {
        Scene = new Scene(7) { Assets = assets.Value! };
        Scene.Application.Locale = (language, "");
        Device.Current.Preferences = new PreferencesFile(Path.Combine(folder, "preferences.json"));
        Demo = EliminateDemo.Open(Scene, level);
        Step(60);
    }

    public Scene Scene { get; }

    public EliminateDemo Demo { get; }

    public Eliminate Board => Eliminate.instance;

    public void Step(int count)
    {
        for (int i = 0; i < count; i++) Scene.Step();
    }

    public void WaitFor(DemoWindow window)
    {
        // Gives up after 3600 steps, so a window that never opens fails the test instead of
        // hanging it.
        for (int i = 0; i < 3600 && !window.IsOpen; i++) Scene.Step();
        Assert.True(window.IsOpen, $"'{window.Object.Name}' does not open");
        Step(30);
    }

    public void Press(Component button) => Press(button.Object);

    /// <summary>
    /// Touches the middle of the button, halfway between two opposite corners. A larger number of
    /// steps holds the finger down longer, and 30 more follow the release so that the game can
    /// react.
    /// </summary>
    public void Press(SceneObject button, int steps = 3)
    {
        var corners = button.Area!.WorldCorners();
        var place = Demo.view.WorldToScreen((corners[0] + corners[2]) / 2);
        Scene.Input.PointerDown(0, place);
        Step(steps);
        Scene.Input.PointerUp(0, place);
        Step(30);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
