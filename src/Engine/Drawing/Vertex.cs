using System.Numerics;

namespace Engine;

/// <summary>A corner of a quad.</summary>
/// <param name="Position">In the world, or in the coordinates of the object that it is added for.</param>
/// <param name="Texture">In pixels of the texture, from its upper left corner.</param>
public readonly record struct Vertex(Vector2 Position, Vector2 Texture, Color Color);
