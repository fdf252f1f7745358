using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>
/// The events of a move, of which each item's obstacle hears. They reach a controller once through every cell that it covers.
/// </summary>
public sealed partial class EliminateItem
{
    /// <summary>A move was accepted.</summary>
    public void OnOneInteractionDoneBeforeReaction()
    {
        for (var item = this; item is not null; item = item.itemController)
        {
            item.oneInteractionRoundDestroyed = item.itemDestroyedOneRound = false;
            item.obstacle?.OnMoveBegun();
        }
    }

    /// <summary>Its reactions have been started.</summary>
    public void OnOneInteractionDoneAfterReaction()
    {
        for (var item = this; item is not null; item = item.itemController) item.obstacle?.OnMoveAccepted();
    }

    /// <summary>They have completed.</summary>
    public void OnOneInteractionReactionDone()
    {
        for (var item = this; item is not null; item = item.itemController) item.obstacle?.OnReactionsDone();
    }

    /// <summary>The board is still again, or the next move comes before it is.</summary>
    public void OnOneInteractionDone()
    {
        for (var item = this; item is { dying: false, Object.ActiveSelf: true }; item = item.itemController)
        {
            item.obstacle?.OnMoveDone();
            item.BubbleChangeItem();
            item.oneRoundControllerDestroyReactionMap.Clear();
            item.itemDestroyedOneRound = false;
        }
    }

    /// <summary>The level needs no more of a target. The manager tells those that asked for it.</summary>
    public void OnTargetCollectDone(EliminateItemType collectItemType)
    {
        if (Object.Exists() && Object.ActiveSelf && collectItemType == itemType) obstacle?.OnTargetMet();
    }

    /// <summary>The level needs no more of what it makes.</summary>
    public void OnItemGenerateEnough() => obstacle?.OnMadeEnough();

    // Announced by the clip of a gingerbread that shows itself from time to time.
    public void OnGingerBreadShow() => SetHittable(All);

    public void OnGingerBreadHide() => SetHittable(None);

    private void SetHittable(EliminateItemType by) => (destroyRestrictType[0], matchInfluence[0]) = (by, by);
}
