using Engine;

namespace EliminateModule;

/// <summary>Reaches the material that all blankets of the collectors share.</summary>
public sealed class EliminateMaterialHook : Component
{
    public Material? collectorBlanketMaterial;

    public void SetCollectBlanketMaterialCover(RenderTexture? cover) => collectorBlanketMaterial?.SetTexture("_CoverTex", cover);
}
