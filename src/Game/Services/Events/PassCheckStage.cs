namespace MatchGame;

/// <summary>How far a number of badges reaches.</summary>
/// <param name="Index">The step under way, counted from 0; <see cref="Bank"/> behind the last one.</param>
/// <param name="Start">Badges in it.</param>
/// <param name="Size">Badges that fill it.</param>
/// <param name="Coins">In the bank.</param>
public readonly record struct PassCheckStage(int Index, int Start, int Size, int Coins)
{
    /// <summary>Behind the last step badges turn into coins.</summary>
    public const int Bank = -1;

    public float Fill => (float)Start / Size;
}
