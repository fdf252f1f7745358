using Engine;

namespace UIFramework;

/// <summary>Calls that any thread may leave for the game's own.</summary>
public static class Loom
{
    /// <summary>Runs the action in the next step, or once that many seconds of game time have passed.</summary>
    public static void QueueOnMainThread(Action<object?> action, object? param, float time = 0)
    {
        var scene = Scene.WorksFor;
        double due = scene.Clock.Elapsed + time;
        scene.Post(Run);

        void Run()
        {
            if (time == 0 || scene.Clock.Elapsed >= due) action(param);
            else scene.Post(Run);
        }
    }
}
