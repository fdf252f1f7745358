namespace Engine;

/// <summary>A picture in memory, in pixels.</summary>
public abstract class Texture
{
    public string Name { get; init; } = "";

    public abstract int Width { get; }

    public abstract int Height { get; }
}
