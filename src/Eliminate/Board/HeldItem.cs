using Engine;

namespace EliminateModule;

/// <summary>An item as a waiting step remembers it: by the time the step goes on, its object may have been pooled and be another piece.</summary>
internal readonly struct HeldItem(EliminateItem item)
{
    private readonly int generation = item.Generation;

    public EliminateItem Item { get; } = item;

    /// <summary>Still that piece, in play or on its way out.</summary>
    public bool Same => Item.Object.Exists() && Item.Generation == generation;

    public bool Alive => Same && !Item.dying && Item.Object.ActiveSelf;
}
