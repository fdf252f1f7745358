namespace Engine;

/// <summary>The handle of a running routine.</summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator<Wait>> bodies = new(1);
    private Wait wait;
    private float left;

    internal Routine(Component owner, IEnumerator<Wait> body, long startedIn)
    {
        Owner = owner;
        StartedIn = startedIn;
        bodies.Push(body);
    }

    internal Component Owner { get; }

    internal long StartedIn { get; }

    internal bool WaitsForEnd => wait.What == Wait.Kind.EndOfStep;

    public bool Ended { get; private set; }

    /// <summary>It has ended, and so have its finally blocks.</summary>
    internal bool Closed => Ended && bodies.Count == 0;

    /// <summary>Also from inside the routine: it still runs to its next wait. Its finally blocks run at the end of the step.</summary>
    public void Stop() => Ended = true;

    internal void Step(float stepTime)
    {
        switch (wait.What)
        {
            case Wait.Kind.Seconds:
                left -= stepTime;
                if (left > 0) return;
                break;
            case Wait.Kind.Until:
                try
                {
                    if (!wait.Done!()) return;
                }
                catch (Exception error)
                {
                    Fail(error);
                    return;
                }
                break;
        }
        Run();
    }

    internal void Run()
    {
        try
        {
            while (!Ended)
            {
                if (!bodies.Peek().MoveNext())
                {
                    bodies.Pop().Dispose();
                    if (bodies.Count > 0) continue;
                    Ended = true;
                    return;
                }
                wait = bodies.Peek().Current;
                if (wait.What != Wait.Kind.Inner)
                {
                    left = wait.Time;
                    return;
                }
                bodies.Push(wait.Body!);
            }
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    /// <summary>Runs what a stopped routine has in its finally blocks.</summary>
    internal void Close()
    {
        while (bodies.TryPop(out var body)) Guard.Run(body, static stopped => stopped.Dispose());
    }

    private void Fail(Exception error)
    {
        Log.Error(error);
        Ended = true;
    }
}
