namespace Engine;

/// <summary>What the keys of a clip can change on an object.</summary>
[Flags]
internal enum AnimatedProperty
{
    Position = 1,
    Angles = 2,
    Scale = 4,
    Color = 8,
    Alpha = 16,
    Active = 32,
    Sprite = 64,
    Order = 128,
    Value = 256,
}
