namespace Engine;

/// <summary>What a skin changes, by the index of the part.</summary>
internal sealed record SkeletonSkin(string Name, Dictionary<int, string> Sprites, Dictionary<int, Color> Tints);
