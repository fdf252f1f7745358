namespace Engine;

/// <summary>What parts show instead of their own pictures. A skeleton's file has some; code may put others together.</summary>
public sealed class SkeletonSkin(string name)
{
    private readonly Dictionary<string, SkeletonAttachment> attachments = [];

    public string Name { get; } = name;

    /// <summary>Keys of pictures, by the index of the part.</summary>
    internal Dictionary<int, string> Sprites { get; } = [];

    internal Dictionary<int, Color> Tints { get; } = [];

    public void Set(string part, SkeletonAttachment attachment) => attachments[part] = attachment;

    internal SkeletonAttachment? Find(string part) => attachments.GetValueOrDefault(part);
}
