using Engine;

namespace UIFramework;

/// <summary>What is being played. Callbacks add and remove during a pass: places stay until its end, and new ones wait for the next.</summary>
internal sealed class RunningList<T> where T : class
{
    private readonly List<T?> items = [];

    public void Add(T item) => items.Add(item);

    public bool Contains(T item) => items.Contains(item);

    public void Remove(T item)
    {
        int place = items.IndexOf(item);
        if (place >= 0) items[place] = null;
    }

    public void Clear()
    {
        for (int i = 0; i < items.Count; i++) items[i] = null;
    }

    /// <summary>The youngest goes first. What does not go on, or fails, is dropped.</summary>
    public void Advance(Func<T, bool> goesOn)
    {
        for (int i = items.Count - 1; i >= 0; i--)
        {
            if (items[i] is not { } item) continue;
            try
            {
                if (goesOn(item)) continue;
            }
            catch (Exception fault)
            {
                Log.Error(fault);
            }
            items[i] = null;
        }
        items.RemoveAll(static item => item is null);
    }
}
