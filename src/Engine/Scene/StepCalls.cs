/*
 * Keeps the components that want calls in three lists, one for each kind of call, and a queue of
 * those still to be started. Add writes the index in each list into the component's Slots, and
 * Remove uses it to blank the entry without a search. Update and LateUpdate pass over whoever has
 * not started, so Start has to run before them.
 */
namespace Engine;

/// <summary>
/// The components that want calls every step, oldest first. Callbacks may add, remove and destroy freely:
/// who is added during a walk gets its first call in the next one, who is removed gets none any more. Nobody is updated before its
/// start call.
/// </summary>
internal sealed class StepCalls
{
    private readonly CallList<IUpdate> updates = new((slots, at) => slots.Update = at);
    private readonly CallList<ILateUpdate> lates = new((slots, at) => slots.Late = at);
    private readonly CallList<IAnimated> animated = new((slots, at) => slots.Animated = at);
    private List<Component> starting = [];
    private List<Component> startingNow = [];

    public void Add(Component component)
    {
        if (!component.Started) starting.Add(component);
        if (component is IUpdate update) updates.Add(component, update);
        if (component is ILateUpdate late) lates.Add(component, late);
        if (component is IAnimated moving) animated.Add(component, moving);
    }

    public void Remove(Component component)
    {
        updates.Remove(component.Slots.Update);
        lates.Remove(component.Slots.Late);
        animated.Remove(component.Slots.Animated);
        component.Slots.Update = component.Slots.Late = component.Slots.Animated = -1;
    }

    /// <summary>
    /// The lists change places first, so a component added by a start call lands in the other one
    /// and waits for the next Start, while this walk goes on undisturbed.
    /// </summary>
    public void Start()
    {
        (starting, startingNow) = (startingNow, starting);
        foreach (var component in startingNow) component.Start();
        startingNow.Clear();
    }

    public void Update() => updates.Walk(static (item, _) => item.Update(), 0, needStart: true);

    /// <summary>
    /// Does not ask for the start call, so a component may be advanced before it has started.
    /// </summary>
    public void Animate(float step) => animated.Walk(static (item, time) => item.Advance(time), step);

    public void LateUpdate() => lates.Walk(static (item, _) => item.LateUpdate(), 0, needStart: true);

    private sealed class CallList<T>(Action<StepSlots, int> place) where T : class
    {
        private readonly List<(Component Owner, T Item)?> items = [];
        private int gaps;

        public void Add(Component owner, T item)
        {
            place(owner.Slots, items.Count);
            items.Add((owner, item));
        }

        /// <summary>
        /// Only blanks the entry: taking it out would shift the indices in other components' slots
        /// and under a running walk.
        /// </summary>
        public void Remove(int at)
        {
            if (at < 0) return;
            items[at] = null;
            gaps++;
        }

        public void Walk(Action<T, float> call, float step, bool needStart = false)
        {
            int count = items.Count;
            for (int i = 0; i < count; i++)
            {
                if (items[i] is not { } entry || needStart && !entry.Owner.Started) continue;
                // An error in one callback is logged, and the rest still get their calls.
                try
                {
                    call(entry.Item, step);
                }
                catch (Exception error)
                {
                    Log.Error(error);
                }
            }
            // With 33 gaps, a list of 65 entries is compacted and one of 66 is not.
            if (gaps > 32 && gaps * 2 > items.Count) Compact();
        }

        /// <summary>
        /// Keeps the order of age, and rewrites the slots because the indices have moved.
        /// </summary>
        private void Compact()
        {
            items.RemoveAll(entry => entry is null);
            for (int i = 0; i < items.Count; i++) place(items[i]!.Value.Owner.Slots, i);
            gaps = 0;
        }
    }
}
