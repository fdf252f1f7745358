namespace Levels.Playing;

/// <summary>
/// Shares work out to one thread a core, each of which stays to the end: the assets of a game belong to its thread, and reading them
/// takes longer than a game.
/// </summary>
internal static class Workers
{
    public static void ForEach<T>(IEnumerable<T> work, Action<T> act)
    {
        using var waiting = work.GetEnumerator();
        Task.WaitAll([.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => Task.Factory.StartNew(Work, TaskCreationOptions.LongRunning))]);

        void Work()
        {
            while (true)
            {
                T next;
                lock (waiting)
                {
                    if (!waiting.MoveNext()) return;
                    next = waiting.Current;
                }
                act(next);
            }
        }
    }
}
