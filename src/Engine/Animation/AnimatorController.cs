namespace Engine;

/// <summary>Named states, each with a clip, and the transitions between them.</summary>
public sealed class AnimatorController
{
    public string Name { get; init; } = "";
}
