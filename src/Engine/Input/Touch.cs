using System.Numerics;

namespace Engine;

/// <summary>A finger or the pressed mouse button in this step.</summary>
/// <param name="Position">Pixels of the game's screen from its lower left corner.</param>
/// <param name="OnInterface">It began on a button or another part of the interface that takes it.</param>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase, bool OnInterface = false);
