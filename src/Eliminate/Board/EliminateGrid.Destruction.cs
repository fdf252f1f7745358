using System.Numerics;

namespace EliminateModule;

/// <summary>
/// Which items of the cell an effect reaches. From the top down: a cover shields what lies under it, unless that ignores covers.
/// </summary>
public sealed partial class EliminateGrid
{
    /// <summary>A match. What is dying already shields no more.</summary>
    public List<EliminateItem> TryNormalDestroy(EliminateItemType destroyItemType) =>
        Reached(item => item.CanDestroy(destroyItemType), dyingShields: false);

    /// <summary>A special, which also reaches items that a reaction holds.</summary>
    public List<EliminateItem> TryPropDestroy(EliminateItemType destroyItemType) =>
        Reached(item => item.CanPropDestroyWithNoLock(destroyItemType), dyingShields: false);

    /// <summary>The splash of a match beside the cell. Even a dying cover still shields.</summary>
    public List<EliminateItem> TryEliminateInfluenceDestroy(EliminateItemType itemTpye) =>
        Reached(item => item.CanDestroy(itemTpye) && item.MatchInfluence(itemTpye), dyingShields: true);

    public List<EliminateItem> TryPropInfluenceDestroy(EliminateItemType itemType) =>
        Reached(item => item.CanDestroy(itemType) && item.PropInfluence(itemType), dyingShields: true);

    private List<EliminateItem> Reached(Func<EliminateItem, bool> accepts, bool dyingShields)
    {
        var reached = new List<EliminateItem>();
        bool shielded = enableInDisableOut;
        for (int i = items.Length - 1; i >= 0; i--)
        {
            if (items[i] is not { } item) continue;
            if ((!shielded || item.ignoreCover) && accepts(item)) reached.Add(item);
            shielded |= dyingShields || !item.dying;
        }
        return reached;
    }

    /// <summary>What reacts to the destruction of a neighbouring item, from the bottom up and whatever covers it.</summary>
    public List<EliminateItem> TryItemDestroyInfluence(EliminateItemType itemType)
    {
        var reached = new List<EliminateItem>();
        foreach (var item in items)
            if (item is not null && !item.IsItemBusy() && item.ItemDestroyInfluence(itemType)) reached.Add(item);
        return reached;
    }

    public bool ExistLineStopper() => Array.Exists(items, item => item is not null && item.StopLineInfluence());

    public bool ExistOverMiddleDestroyItem()
    {
        for (int i = (int)EliminateLayer.Middle; i < items.Length; i++)
            if (items[i]?.CanDestroy(EliminateItemType.All) == true) return true;
        return false;
    }

    /// <summary>The piece that a colour ball of that colour may light up.</summary>
    public EliminateItem? TryExchangeShine(EliminateItemType itemType) =>
        GetMatchItem() is { } piece && !SomeCover(cover => Obstacles.Of(cover.itemType).HidesCell)
        && piece.CanDestroy(EliminateItemType.Exchange) && piece.GetItemType() == itemType ? piece : null;

    public bool EnableDye() => varyType != EliminateItemType.None;

    /// <summary>The piece that the cell's dye takes now. Locks and ice keep it off.</summary>
    public EliminateItem? DyeItem() =>
        EnableDye() && GetMatchItem() is { dying: false } piece && piece.itemType == varyType
        && (GetTopCoverItem() is not { } cover || !Obstacles.Of(cover.itemType).KeepsDyeOff) ? piece : null;

    /// <summary>Pushes the cell's items away from a blast.</summary>
    public void Wave(Vector3 influenceCenter, float influenceFactor, float delay)
    {
        foreach (var item in items)
            if (item is { freezeWave: true }) return;
        Object.Position = Object.Position with { Z = 0 };
        var away = Object.Position - influenceCenter;
        if (away != Vector3.Zero) away = Vector3.Normalize(away);
        foreach (var item in items)
            if (item is { enableWave: true }) item.Wave(away * influenceFactor * EliminateMoveConfig.Instance.waveScale, delay);
    }

    /// <summary>A drag that leads nowhere nudges the piece, unless the neighbour's piece could be swapped.</summary>
    public void SwitchFail(Vector3 endPosition, EliminateGrid? neighborGrid)
    {
        if (neighborGrid?.GetMatchItem() is not { enableSwitch: true }) GetMatchItem()?.SwitchFailed(Object.Position, endPosition);
    }

    /// <summary>What is held back, or never moves, rattles. False for a piece that is free, and for an empty cell.</summary>
    public bool TryRattle()
    {
        if (GetMatchItem() is not { } piece || (piece.enableSwitch && enableSwitch && !SomeCover(cover => cover.freezeSwitch))) return false;
        Refused?.Invoke();
        Rattle();
        return true;
    }

    public void Rattle()
    {
        foreach (var item in items) item?.Rattle();
    }

    public void Clicked() => Array.FindLast(items, item => item is not null)?.Clicked();
}
