namespace EliminateModule;

/// <summary>What happens to an item of several cells when one of its cells is hit.</summary>
public sealed partial class EliminateItem
{
    /// <summary>The reactions that have hit this controller in this turn. Most take one life each, however many of its cells they meet.</summary>
    private readonly HashSet<int> oneRoundControllerDestroyReactionMap = [];

    /// <summary>One of the controller's cells was hit.</summary>
    /// <param name="type">What hit it: a colour, a special, or All when it was removed by force.</param>
    /// <param name="listener">None when the controller itself is worn down.</param>
    /// <param name="reactionIndex">The reaction that hit it.</param>
    public void FromListenerDestroy(EliminateItemType type, EliminateItem? listener, int reactionIndex)
    {
        if (!CanInterrupt() && !IsOnTheMove) return;
        var kind = Obstacles.Of(itemType);
        bool isFirstHit = oneRoundControllerDestroyReactionMap.Add(reactionIndex);
        if (!isFirstHit && !kind.CountsEveryHit) return;
        var (countedType, flight, life, grids, page) = (TargetType(), FlyType(), lifeIndex, listenerGrids, parentGrid!.GetParentPage());
        var flavour = EliminateItemType.None;
        if (obstacle?.TakesHit(type, listener, out flavour) == false) return;

        StartItemDestroy(false, false, StandardDelay);
        if (dying) HoldListeners();
        bool jumps = !dying && kind.JumpsWhenHit;
        obstacle?.ShowHit(listener);
        if (jumps) animator?.Jump();
        Manager.OnItemControllerDestroy(this, countedType, flavour, flight, life);
        foreach (var grid in grids) page.OnGridDestroy(grid.hIndex, grid.wIndex);
    }

    /// <summary>The board is not still before the item has left its cells.</summary>
    private void HoldListeners()
    {
        foreach (var listener in GetListeners())
            if (Owns(listener)) listener.animating = true;
    }
}
