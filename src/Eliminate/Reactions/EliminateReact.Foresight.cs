namespace EliminateModule;

public sealed partial class EliminateReact
{
    /// <summary>Whether one more move might still clear every target. An estimate: nothing on the board changes.</summary>
    public bool ExistSomeReactionClearAllTarget() =>
        manager.GetCurrentGrids() is { } grids && new Foresight(grids, manager).ExistsClearingReaction();
}
