namespace EliminateModule;

/// <summary>One piece's move in a reshuffle. Without a start it enters the board, without an end it leaves.</summary>
public sealed class EliminateRefreshInfo
{
    public EliminateItem? item;
    public EliminateGrid? fromG;
    public EliminateGrid? toG;
}
