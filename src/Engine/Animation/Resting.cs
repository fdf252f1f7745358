namespace Engine;

/// <summary>
/// A property that clips move relative to where it rests. Whoever else sets it meanwhile sets where it rests,
/// so layouts and game code need not know of the clip.
/// </summary>
internal struct Resting<T> where T : IEquatable<T>
{
    private T rest;
    private T shown;
    private bool known;

    public T From(T current)
    {
        if (!known || !current.Equals(shown)) rest = current;
        known = true;
        return rest;
    }

    public T Show(T value) => shown = value;
}
