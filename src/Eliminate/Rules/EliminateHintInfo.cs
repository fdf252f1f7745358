namespace EliminateModule;

/// <summary>A move worth showing. Without cells to swap it is a double tap on the first of the other cells.</summary>
public sealed class EliminateHintInfo
{
    public bool isMatch;
    public EliminateGrid? switchFromGrid;
    public EliminateGrid? switchToGrid;
    public EliminateGrid[]? otherGrids;

    /// <summary>How far the hand of a lesson has come that drags the piece, from 0 to 1. The pieces go with it.</summary>
    public Func<float>? hand;
}
