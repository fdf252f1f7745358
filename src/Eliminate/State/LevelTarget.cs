namespace EliminateModule;

/// <summary>One of the things that a level asks for. Several kinds of piece may count for it.</summary>
public sealed class LevelTarget(EliminateTargetData data)
{
    public EliminateItemType Type { get; } = Obstacles.CountedAs(data.targetType);

    /// <summary>Still to collect; of coins those collected.</summary>
    public int Count { get; private set; } = data.Count;

    /// <summary>Of these, as many are on their way to the status bar.</summary>
    public int Flying { get; internal set; }

    /// <summary>All are collected, and the player has heard of it.</summary>
    public bool Done { get; private set; }

    public int Needed => Count - Flying;

    /// <summary>Coins have no number to reach: theirs is what the player has.</summary>
    internal bool IsCoins => Type == EliminateItemType.Coin;

    internal bool IsWanted => IsCoins || Count > 0;

    /// <summary>False when it was done before and still is.</summary>
    internal bool Add(int count)
    {
        Count = IsCoins ? Count - count : Math.Max(Count + count, 0);
        bool wasDone = Done;
        Done = Count == 0 && !IsCoins;
        return !(Done && wasDone);
    }
}
