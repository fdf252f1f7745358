namespace EliminateModule;

/// <summary>Where pieces fall from and to, and what holds them.</summary>
public sealed partial class EliminateGrid
{
    /// <summary>Refreshes the answers that gravity reads. After several changes at once it is enough to call it after the last.</summary>
    public void OnItemChanged()
    {
        isFallFreezed = false;
        foreach (var item in items) isFallFreezed |= item is { freezeFall: true };

        bool fed = ExistSpawner() && !ExistClapBoard(EliminateUtility.OppositeDirection(direction));
        canFallFrom = !isFallFreezed && (GetMatchItem() is { enableFall: true } || fed);
        for (int i = 0; i < items.Length; i++) canFallTo[i] = items[i] is null && !isFallFreezed;
        GetMatchItem()?.ShowInSize(GetItemInLayer(EliminateLayer.Up1) is { } cover ? Obstacles.Of(cover.itemType).PieceSize : 1);
    }

    public bool IsFallFreezed() => isFallFreezed;

    public bool CanFallFrom() => canFallFrom;

    public bool CanFallTo(EliminateLayer layer) => fallLockCountDown <= 0 && canFallTo[(int)layer];

    public bool CanFallToWithNoFallLock(EliminateLayer layer) => canFallTo[(int)layer];

    /// <summary>The cells to which a piece may fall next, straight ones marked.</summary>
    public void GetNextGrids(out EliminateGrid[] nextGrids, out bool[] nextStraights)
    {
        bool none = enableInDisableOut || direction == EliminateDirection.None;
        nextGrids = none ? [] : enabledDirGrids[(int)direction];
        nextStraights = none ? [] : enabledDirGridsIsStraight[(int)direction];
    }

    /// <summary>Finds for every direction the next cells that no wall cuts off.</summary>
    public void FrushEnabledNextGrids()
    {
        enabledDirGrids = [];
        enabledDirGridsIsStraight = [];
        for (int side = 0; side < 4; side++)
        {
            var nexts = new List<EliminateGrid>();
            for (int next = 0; next < 3; next++)
                if (directionGrids[side, next] is { } grid && !clapBoardStopedGrids[grid.hIndex - hIndex + 1, grid.wIndex - wIndex + 1])
                    nexts.Add(grid);
            enabledDirGrids.Add([.. nexts]);
            enabledDirGridsIsStraight.Add([.. nexts.Select(grid => grid.wIndex == wIndex || grid.hIndex == hIndex)]);
        }
    }

    /// <summary>Pieces fall that way from now on.</summary>
    public void ChangeDirection(EliminateDirection direction)
    {
        this.direction = direction;
        OnItemChanged(); // other spawners feed it now
    }

    public EliminateDirection GetCurrentDirection() => direction;

    /// <summary>
    /// Above 0 it raises the lock; an endless lock gives way to any other. At 0 or below it counts the lock down by a step:
    /// true when it ran out in this one.
    /// </summary>
    public bool FallLockCountDown(float newCountDown)
    {
        if (newCountDown > 0)
        {
            if (fallLockCountDown < newCountDown || fallLockCountDown > EliminateConstant.FLOAT_MAXVALUE_HALF) fallLockCountDown = newCountDown;
            return false;
        }
        if (fallLockCountDown <= 0) return false;
        float step = Scene.Clock.StepTime;
        bool runsOut = fallLockCountDown < step;
        fallLockCountDown -= step;
        return runsOut;
    }

    public void ForceSetFallLockCountDown(float newCountDown) => fallLockCountDown = newCountDown;

    public float GetFallLockCountDown() => fallLockCountDown;

    public bool IsFallLocked() => fallLockCountDown > 0;

    public EliminateItem[]? Spawn(EliminateGrid spawnedToGrid)
    {
        if (GetSpawner() is not { } spawner) return null;
        var pieces = spawner.Spawn(spawnedToGrid);
        if (pieces.Length > 0) spawner.Spout?.Play("open");
        return pieces;
    }

    public bool CanSpawn(EliminateItemType itemType) => GetSpawner()?.CanSpawn(itemType) ?? false;

    public bool ExistSpawner() => ExistSpawner(direction);

    public bool ExistSpawner(EliminateDirection direction) => direction != EliminateDirection.None && spawners[(int)direction] is not null;

    public EliminateSpawn? GetSpawner() => direction == EliminateDirection.None ? null : spawners[(int)direction];

    public void AddPrePageItems(List<EliminateSpawn.OneGridItems> prePageItems, EliminateDirection direction) =>
        spawners[(int)direction]!.AddPrePageItems(prePageItems);
}
