namespace Engine;

/// <summary>An exception that escapes a callback is logged with its stack and ends that callback only.</summary>
public static class Guard
{
    public static void Run(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
