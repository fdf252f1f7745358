namespace Engine;

/// <summary>Keys for properties of named children, and events that call a method by name on the components of the animated object.</summary>
public sealed class AnimationClip : ISharedData
{
    public string Name { get; init; } = "";

    public float Length { get; init; }

    public bool Loop { get; init; }

    /// <summary>By their time.</summary>
    public IReadOnlyList<AnimationEvent> Events { get; init; } = [];

    internal AnimationTrack[] Tracks { get; init; } = [];
}
