using Engine;

namespace EliminateModule;

public sealed partial class EliminatePage
{
    private RenderTexture? collectorDecal;

    /// <summary>Lays one large cloth under the page, from which all its blankets are cut. Taken once, while the page stands in the middle of the view.</summary>
    public void SetCollectorDecal()
    {
        if (collectorDecal is not null || manager.maskCamera is not { } camera || manager.GetInstance(EliminateConstant.ITEM_COLLECTOR_DECAL) is not { } decal) return;
        decal.Position = gridsRoot.Position;
        decal.SetActive(true);
        EliminateUtility.CreateItemMergeTexture(manager.baseCamera!, camera, ref collectorDecal);
        decal.Get<EliminateMaterialHook>()?.SetCollectBlanketMaterialCover(collectorDecal);
        decal.SetActive(false);
        decal.Destroy();
    }
}
