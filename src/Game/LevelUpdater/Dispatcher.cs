using Engine;

namespace MatchGame;

/// <summary>Brings calls from worker threads to the game's own thread, in the order in which they were posted.</summary>
public static class Dispatcher
{
    public static void Run(Action? action)
    {
        if (action is not null) Scene.WorksFor.Post(action);
    }
}
