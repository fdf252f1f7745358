using Engine;

namespace EliminateModule;

/// <summary>
/// Moves everything on the board: pieces fall cell by cell, copies fly to counters and targets, hints nudge. The template sets the
/// curves; each maps a way from 0 to 1 to a value.
/// </summary>
public sealed partial class EliminateMove : Component
{
    /// <summary>How far two swapped pieces are on their ways.</summary>
    public Curve switchCurve = Curve.Line(0, 1);

    private EliminateManager manager = null!;
    private bool isSomethingFalling;

    public EliminateMove InitialMove(EliminateManager manager)
    {
        this.manager = manager;
        pascalTriangleMap.Clear();
        ResetSortingOrderCount();
        return this;
    }

    /// <summary>Whether anything fell or left the board since the flag was last cleared.</summary>
    public bool IsSomethingFalling(bool shouldReset)
    {
        bool falling = isSomethingFalling;
        if (shouldReset) isSomethingFalling = false;
        return falling;
    }
}
