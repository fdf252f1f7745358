// Mechanics that come later: others may call these members already, and the board plays on without them.
#pragma warning disable IDE0060, CA1822
namespace EliminateModule;

public sealed partial class EliminateItem
{
    // Items that span several cells, collectors
    public EliminateItemType CollectType { get; set; }
    public bool CollectDestroy(bool isTarget) => false;
    public void FromListenerDestroy(EliminateItemType type, EliminateItem listener, int reactionIndex) { }
    public EliminateGrid[] GetListenerGrids() => [];
    public void PreMinusCollectCount() { }

    // What items do at the end of a move
    public void OnOneInteractionDoneBeforeReaction() { }
    public void OnOneInteractionDoneAfterReaction() { }
    public void OnOneInteractionReactionDone() { }
    public void OnOneInteractionDone(Dictionary<EliminateItemType, bool> destroyTypes) { }
    public void OnBelongedGridRemoveItem() { }
    public void OnTargetCollectDone(EliminateItemType collectItemType) { }
    public void OnItemGenerateEnough() { }
    public bool ExistBubbleItem() => false;

    // Announced by clips
    public void OnSlotTargetScrollDone() { }
    public void OnSlotScrollToOriginDone() { }
    public void OnGingerBreadShow() { }
    public void OnGingerBreadHide() { }
}
