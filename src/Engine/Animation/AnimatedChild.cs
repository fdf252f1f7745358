namespace Engine;

/// <summary>A child that the clips of a controller move, and everything that any of them touches on it.</summary>
/// <param name="Path">From the animator's object; empty for that itself.</param>
/// <param name="Place">Where it is first named.</param>
internal sealed record AnimatedChild(string Path, string Place)
{
    public AnimatedProperty Touched { get; set; }

    public List<string> Values { get; } = [];

    public HashSet<string> Sprites { get; } = [];

    /// <summary>The index of a value that the file names.</summary>
    public int IndexOf(string value)
    {
        if (!Values.Contains(value)) Values.Add(value);
        return Values.IndexOf(value);
    }

    public SceneObject? FindOn(SceneObject target) => Path == "" ? target : target.Find(Path);
}
