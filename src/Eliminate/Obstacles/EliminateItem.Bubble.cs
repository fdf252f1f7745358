using Engine;

namespace EliminateModule;

/// <summary>
/// A piece in a bubble has a second one behind it: at the end of every turn they change places. The hidden one stands in no cell.
/// </summary>
public sealed partial class EliminateItem
{
    private SceneObject? bubbleGO;
    private bool isBubbleSetRound;

    /// <summary>The other piece of the pair.</summary>
    public EliminateItem? BubbleItem { get; private set; }

    /// <summary>Puts the piece into a bubble.</summary>
    /// <param name="bubbleGO">The bubble's picture.</param>
    /// <param name="bubbleChangeItem">The other piece of the pair.</param>
    /// <param name="isSetRound">It has been put there in this turn, whose end then changes nothing.</param>
    public void SetBubbleItem(SceneObject? bubbleGO, EliminateItem bubbleChangeItem, bool isSetRound)
    {
        (this.bubbleGO, BubbleItem, isBubbleSetRound) = (bubbleGO, bubbleChangeItem, isSetRound);
        if (bubbleGO is null) return;
        bubbleGO.SetParent(waveTransform, keepWorld: false);
        bubbleGO.Rest();
    }

    public bool ExistBubbleItem() => BubbleItem is not null;

    private void BubbleChangeItem()
    {
        if (BubbleItem is not { } other) return;
        if (isBubbleSetRound)
        {
            isBubbleSetRound = false;
            return;
        }
        var (grid, manager) = (parentGrid!, Manager);
        other.Object.SetActive(true);
        grid.RemoveItem(this, false);
        grid.ReplaceItem(other, shouldReset: false);
        EliminateMove.HandOverFall(this, other);
        bubbleGO?.SetActive(false);
        other.bubbleGO?.SetActive(true);
        animator?.BubbleChangeHide();
        other.animator?.BubbleChangeShow();
        manager.PlaySound(EliminateSoundType.BubbleMachineBubbleDrop, Object.Position);
    }

    /// <summary>The piece is destroyed: its bubble bursts, and the hidden piece goes too.</summary>
    private void GenerateBubbleItem()
    {
        if (BubbleItem is null) return;
        Manager.GenerateBubbleTargetFly(this);
        bubbleGO?.SetActive(false);
        ReleaseBubbleItem(Manager);
    }

    private void ReleaseBubbleItem(EliminateManager manager)
    {
        if (BubbleItem is not { } other) return;
        other.parentGrid!.RemoveItem(other, true); // a match that was made before they changed places hits the hidden one
        foreach (var bubble in new[] { bubbleGO, other.bubbleGO })
            if (bubble.Exists()) manager.ReleaseInstance(bubble, true);
        (BubbleItem, bubbleGO, other.BubbleItem, other.bubbleGO) = (null, null, null, null);
        manager.ReleaseItemInstance(other.Object, other, other.itemType);
    }
}
