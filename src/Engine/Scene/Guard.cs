namespace Engine;

/// <summary>An exception that escapes a callback is logged with its stack and ends that callback only.</summary>
public static class Guard
{
    public static void Run(Action callback) => Run(callback, static call => call());

    /// <summary>With a static callback nothing is allocated for the call.</summary>
    public static void Run<T>(T target, Action<T> callback)
    {
        try
        {
            callback(target);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
