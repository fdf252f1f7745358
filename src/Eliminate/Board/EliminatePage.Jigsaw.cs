namespace EliminateModule;

/// <summary>The jigsaws that lie on the page.</summary>
public sealed partial class EliminatePage
{
    private EliminateJigsaw? jigsaw;

    /// <inheritdoc cref="EliminateJigsaw.InitializeOneJigsaw"/>
    public void InitilizeOneJigSaw(EliminateItemData itemData)
    {
        if (jigsaw is null)
        {
            var item = manager.GetInstance(EliminateConstant.JIGSAW_CONTROLLER);
            item?.SetParent(gridLayerRoots[(int)EliminateLayer.Up2], keepWorld: false);
            jigsaw = item?.Get<EliminateJigsaw>();
            jigsaw?.Initialize(manager, this);
        }
        jigsaw?.InitializeOneJigsaw(itemData);
    }

    /// <summary>A jigsaw box was destroyed.</summary>
    public void CollectOneJigsawPiece(EliminateItem jigsawItem) => jigsaw?.CollectOneJigsawPiece(jigsawItem);

    /// <summary>The boxes that are still wanted.</summary>
    public int GetJigsawLeftCount() => jigsaw?.GetJigsawLeftCount() ?? 0;

    /// <summary>A piece is on its way, or a picture on its way out. Clears the flag.</summary>
    public bool IsSomethingFlying() => jigsaw?.IsSomethingFlying() ?? false;
}
