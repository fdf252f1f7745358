namespace Engine;

/// <summary>The parts, clips and skins that skeletons of one kind share.</summary>
public sealed class SkeletonData
{
    public string Name { get; init; } = "";

    /// <summary>In their order in the file; the length is in seconds.</summary>
    public IReadOnlyList<(string Name, float Length)> Clips { get; init; } = [];

    public IReadOnlyList<string> Skins { get; init; } = [];
}
