namespace EliminateModule;

/// <summary>What may happen in the cell now, and the locks that reactions set.</summary>
public sealed partial class EliminateGrid
{
    public bool CanDoubleTap() => CouldDoubleTap() && !GetMatchItem()!.IsItemBusy();

    public bool CanSwitch() => CouldSwitch() && !GetMatchItem()!.IsItemBusy();

    /// <summary>Now, or as soon as its piece rests.</summary>
    public bool CouldDoubleTap() => enableDoubleTap && GetMatchItem() is { enableDoubleTap: true, dying: false } && !SomeCover(cover => cover.freezeDoubleTap);

    /// <summary>Now, or as soon as its piece rests.</summary>
    public bool CouldSwitch() => enableSwitch && GetMatchItem() is { enableSwitch: true, dying: false } && !SomeCover(cover => cover.freezeSwitch);

    public bool CanMatch() => GetMatchItem() is { enableMatch: true } piece && !piece.IsItemBusy() && !generateLock && !SomeCover(cover => cover.freezeMatch);

    public bool CanMatchWithNoBusyInfor() => GetMatchItem() is { enableMatch: true } && !SomeCover(cover => cover.freezeMatch);

    public bool CanBorn() => GetTopCoverItem() is null;

    public bool EnableGenerateItem() => GetTopCoverItem() is null && GetMatchItem() is null or { enableGenerateItem: true };

    /// <summary>Answers from the last scan of <see cref="IsGridBusyWithNoMissleInfo"/>, which comes first in every step.</summary>
    public bool IsGridBusy() => isGridBusyWithNoMissleInfo || missleLock || fallLockCountDown > 0;

    public bool IsGridBusyWithNoMissleInfo()
    {
        isGridBusyWithNoMissleInfo = false;
        foreach (var item in items)
            if (item is not null && item.IsItemBusy()) isGridBusyWithNoMissleInfo = true;
        return isGridBusyWithNoMissleInfo;
    }

    public void SetEnableDoubleTap(bool enable) => enableDoubleTap = enable;

    public void SetEnableSwitch(bool enable) => enableSwitch = enable;

    public void SetEnableInDisableOut(bool enable) => enableInDisableOut = enable;

    public bool EnableInDisableOut() => enableInDisableOut;

    public void SetConveryBelt(bool exist) => existConveyBelt = exist;

    public bool ExistConveyBelt() => existConveyBelt;

    /// <summary>Keeps other missiles off while one is bound for the cell; recorded locks are counted for their choice of targets.</summary>
    public void MissleLock(bool shouldLock, bool record)
    {
        missleLock = shouldLock;
        manager.MissleLockChanged();
        if (record) missleLockCount += shouldLock ? 1 : -1;
    }

    public bool IsMissleLock() => missleLock;

    public int MissleLockCount() => missleLockCount;

    /// <summary>What stands here stays until all missiles that are bound for it have landed.</summary>
    public bool AwaitsMissle() => missleLockCount > 0;

    /// <summary>Whether a missile that lands here now would do anything.</summary>
    public bool HasSomethingForMissle() => TryPropDestroy(EliminateItemType.Missle).Count > 0;

    public void GenerateLock(bool shouldLock) => generateLock = shouldLock;

    public bool IsGenerateLock() => generateLock;

    private bool SomeCover(Func<EliminateItem, bool> question)
    {
        foreach (var layer in coverLayers)
            if (items[(int)layer] is { } cover && question(cover)) return true;
        return false;
    }
}
