/*
 * Hands each stage of a move to the items through ForEachItem, and ends the running routines of
 * the cell and its items.
 */
namespace EliminateModule;

/// <summary>The events of a move, passed on to the items from the lowest layer up.</summary>
public sealed partial class EliminateGrid
{
    public void OnOneInteractionDoneBeforeReaction() => ForEachItem(item => item.OnOneInteractionDoneBeforeReaction());

    public void OnOneInteractionDoneAfterReaction() => ForEachItem(item => item.OnOneInteractionDoneAfterReaction());

    public void OnOneInteractionReactionDone() => ForEachItem(item => item.OnOneInteractionReactionDone());

    public void OnOneInteractionDone() => ForEachItem(item => item.OnOneInteractionDone());

    public void StopTimedSequences()
    {
        StopAllRoutines();
        ForEachItem(item => item.StopAllRoutines());
    }

    private void ForEachItem(Action<EliminateItem> call)
    {
        // Slots are read as the loop reaches them, so a call that fills or clears a higher slot
        // changes who is still told.
        for (int i = 0; i < items.Length; i++)
            if (items[i] is { } item) call(item);
    }
}
