using System.Numerics;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Bubbles that give a piece a second one, with which it changes places after every move.</summary>
public sealed partial class EliminateReact
{
    /// <summary>Bubbles fly to three pieces of the basic colours.</summary>
    public void GenerateBubbles(EliminateItem destroyedItem)
    {
        var cells = CanGenerateGrids(cell => cell.GetMatchItem() is { } piece && TakesBubble(piece) && !piece.ExistBubbleItem() && !AwaitsBubble(cell));
        for (int i = 0; i < Released; i++)
            if (TakeAny(cells) is { } cell)
                GenerateOneBubbleItemFly(DrawDyeColour(avoided: cell.GetMatchItem()!.GetItemType()), destroyedItem.Object.Position, cell);
    }

    private static bool TakesBubble(EliminateItem piece) => piece is { itemType: >= Match1 and <= Match5, dying: false, Object.ActiveSelf: true };

    /// <summary>The cell holds its piece until the bubble is there.</summary>
    private static bool AwaitsBubble(EliminateGrid cell) => cell.GetFallLockCountDown() > EliminateConstant.FLOAT_MAXVALUE_HALF;

    private void GenerateOneBubbleItemFly(EliminateItemType generateType, Vector3 startPosition, EliminateGrid generateGrid)
    {
        var end = generateGrid.Object.Position;
        if (manager.GetEffect(EliminateConstant.FLY_BUBBLE_MACHINE) is not { } copy)
        {
            Land();
            return;
        }
        generateGrid.FallLockCountDown(float.MaxValue);
        var onStep = Flight(copy, Land);
        Throw(copy, startPosition, end, isComplete =>
        {
            if (generateGrid.GetMatchItem() is not null) generateGrid.FallLockCountDown(float.MaxValue);
            else if (AwaitsBubble(generateGrid)) generateGrid.FallLockCountDown(LandedLock);
            onStep(isComplete);
        });

        void Land()
        {
            if (generateGrid.GetMatchItem() is not { } piece || !TakesBubble(piece)) GenerateBubbleTargetFly(end);
            else if (!piece.ExistBubbleItem()) PutIntoBubble(piece, generateType, generateGrid);
            generateGrid.FallLockCountDown(LandedLock);
        }
    }

    private void PutIntoBubble(EliminateItem piece, EliminateItemType hiddenType, EliminateGrid cell)
    {
        if (manager.TakeItem(hiddenType) is not { } hidden) return;
        hidden.InitialItem(cell);
        hidden.DynamicStrategyID = piece.DynamicStrategyID;
        piece.SetBubbleItem(manager.GetInstance(EliminateConstant.BUBBLE_MACHINE_BUBBLE, shouldCache: true), hidden, true);
        hidden.SetBubbleItem(manager.GetInstance(EliminateConstant.BUBBLE_MACHINE_BUBBLE, shouldCache: true), piece, false);
        hidden.Object.SetActive(false);
        manager.PlaySound(EliminateSoundType.BubbleMachineBubbleDrop, piece.Object.Position);
    }

    /// <summary>A bubble has burst.</summary>
    public void GenerateBubbleTargetFly(Vector3 itemPosition)
    {
        manager.FreshTarget(BubbleMachine, -1);
        ShowBaseParticle(EliminateConstant.PARTICLE_BUBBLE_BLAST, itemPosition);
        manager.PlaySound(EliminateSoundType.BubbleMachineBubbleBlast, itemPosition);
    }
}
