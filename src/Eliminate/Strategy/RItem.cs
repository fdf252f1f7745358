namespace EliminateModule;

/// <summary>A piece in the rehearsal: one that stands on the board, or one that a spawner is still to bring.</summary>
internal sealed class RItem
{
    /// <summary>By it the real piece will know its way.</summary>
    public readonly int ID;

    /// <summary>None while the colour of a new piece is open.</summary>
    public EliminateItemType itemType;

    /// <summary>The colours that a new piece may still take.</summary>
    public readonly List<EliminateItemType> spawnItemTypes = [];

    public readonly bool enableMatch = true;

    /// <summary>It is to become a special, or to wait for the swap that makes one: later matches leave it alone.</summary>
    public bool isReserved;

    public RGrid? finalFallToGrid;

    public RItem(int id, EliminateItem piece)
    {
        ID = piece.DynamicStrategyID = id;
        itemType = piece.GetItemType();
        enableMatch = piece.enableMatch && !Array.Exists(piece.parentGrid!.items, item => item is { freezeMatch: true, enableFall: true });
    }

    public RItem(int id, EliminateSpawn spawner)
    {
        ID = id;
        spawnItemTypes.AddRange(spawner.canDynamicSpawnTypes);
    }

    public bool IsUndecided => itemType == EliminateItemType.None;
}
