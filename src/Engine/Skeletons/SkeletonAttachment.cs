namespace Engine;

/// <summary>What hangs on one part of a skeleton. The picture brings its own size and turning point.</summary>
/// <param name="Sprite">Null shows nothing.</param>
/// <param name="Material">Null is the skeleton's.</param>
public sealed record SkeletonAttachment(Sprite? Sprite, Material? Material = null);
