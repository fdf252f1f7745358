namespace Engine;

/// <summary>The keys of one step. A press and release between two steps show in two steps, so that nobody misses the press.</summary>
internal sealed class KeyStates
{
    private static readonly int count = Enum.GetValues<Key>().Length;
    private readonly bool[] held = new bool[count];
    private readonly bool[] pressed = new bool[count];
    private readonly bool[] released = new bool[count];
    private readonly bool[] struck = new bool[count];
    private List<(Key Key, bool Down)> reported = [];
    private List<(Key Key, bool Down)> waiting = [];

    public bool Held(Key key) => held[(int)key];

    public bool Pressed(Key key) => pressed[(int)key];

    public bool Released(Key key) => released[(int)key];

    public bool Struck(Key key) => struck[(int)key];

    public void Use(Key key) => pressed[(int)key] = struck[(int)key] = false;

    public void Report(Key key, bool down) => reported.Add((key, down));

    public void BeginStep()
    {
        Array.Clear(pressed);
        Array.Clear(released);
        Array.Clear(struck);
        (reported, waiting) = (waiting, reported);
        foreach (var (key, down) in waiting)
        {
            int i = (int)key;
            // Once a key has changed in this step, or one of its changes was put off, the rest waits in its order.
            if (pressed[i] && !down || released[i] || reported.Exists(later => later.Key == key))
            {
                reported.Add((key, down));
                continue;
            }
            if (down) struck[i] = true;
            if (held[i] == down) continue;
            held[i] = down;
            (down ? pressed : released)[i] = true;
        }
        waiting.Clear();
    }
}
