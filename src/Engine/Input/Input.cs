using System.Numerics;

namespace Engine;

/// <summary>Touches and keys as the game sees them, one state a step. The host reports what happens through the three Pointer calls and <see cref="Press"/>.</summary>
public sealed class Input
{
    private readonly List<Touch> touches = [];

    /// <summary>This step's touches in the order in which they began.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    public void PointerDown(int id, Vector2 position) { }

    public void PointerMoved(int id, Vector2 position) { }

    public void PointerUp(int id, Vector2 position, bool cancelled = false) { }

    internal void BeginStep() { }
}
