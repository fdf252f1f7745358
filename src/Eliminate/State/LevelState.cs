namespace EliminateModule;

/// <summary>
/// What the running level has reached: moves, targets and bonus, and whether they win or lose it. It counts, decides and tells; who shows
/// it, it doesn't know.
/// </summary>
public sealed class LevelState(EliminateTargetData[]? targets = null, int moves = 0, int bonus = 0)
{
    /// <summary>The moves were set, even if to the same number. Tells whether there are more now.</summary>
    public event Action<bool>? MovesSet;

    /// <summary>Pieces of a target were collected, or more of them came.</summary>
    public event Action<LevelTarget>? Counted;

    public event Action? BonusChanged;

    /// <summary>After each of the others, and when a piece sets out for the status bar.</summary>
    public event Action? Changed;

    /// <summary>Null when the level has no list of them.</summary>
    public LevelTarget[]? Targets { get; } = targets is null ? null : Array.ConvertAll(targets, target => new LevelTarget(target));

    /// <summary>All that was to collect at the start.</summary>
    public int TotalCount { get; } = targets?.Sum(target => target.Count) ?? 0;

    public int NeededCount => Targets?.Sum(target => target.Needed) ?? 0;

    /// <summary>Such a level ends with its moves and can't be lost: what was collected is the prize.</summary>
    public bool CollectsCoins => Find(EliminateItemType.Coin) is not null;

    public int Moves
    {
        get;
        set
        {
            bool more = value > field;
            field = value;
            MovesSet?.Invoke(more);
            Changed?.Invoke();
        }
    } = moves;

    /// <summary>What a win is worth to the player.</summary>
    public int Bonus
    {
        get;
        set
        {
            field = value;
            BonusChanged?.Invoke();
        }
    } = bonus;

    /// <summary>All targets are met, but pieces may still be on their way to the status bar.</summary>
    public bool IsAsGoodAsWon => Targets is not null && (CollectsCoins ? Moves <= 0 : Array.TrueForAll(Targets, target => target.Needed <= 0));

    public bool IsWon => Targets is not null && (CollectsCoins ? Moves <= 0 : Array.TrueForAll(Targets, target => target.Count <= 0));

    public bool IsLost => Moves <= 0 && !CollectsCoins;

    /// <summary>Whether more of it is wanted.</summary>
    public bool IsTarget(EliminateItemType type)
    {
        type = Obstacles.CountedAs(type);
        return Targets is not null && Array.Exists(Targets, target => target.Type == type && target.IsWanted);
    }

    /// <summary>What is left of a target, without the pieces that are on their way.</summary>
    public int Needed(EliminateItemType type) => Find(type)?.Needed ?? 0;

    /// <summary>What is left of a target until the pieces on their way have landed.</summary>
    public int Left(EliminateItemType type) => Find(type)?.Count ?? 0;

    /// <summary>So many more pieces fly to the status bar; when one lands, the promise is taken back and the piece counted.</summary>
    public void Promise(EliminateItemType type, int count)
    {
        if (Find(type) is { IsCoins: false } target) target.Flying += count;
        Changed?.Invoke();
    }

    /// <summary>−1 is one piece done, a positive count more to do.</summary>
    public void Count(EliminateItemType type, int count)
    {
        type = Obstacles.CountedAs(type);
        foreach (var target in Targets ?? [])
        {
            if (target.Type != type || !target.Add(count)) continue;
            Counted?.Invoke(target);
            if (target.IsCoins) Bonus = target.Count;
        }
        Changed?.Invoke();
    }

    private LevelTarget? Find(EliminateItemType type)
    {
        type = Obstacles.CountedAs(type);
        return Targets is null ? null : Array.Find(Targets, target => target.Type == type);
    }
}
