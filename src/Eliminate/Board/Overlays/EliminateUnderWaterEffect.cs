using Engine;

namespace EliminateModule;

/// <summary>Particles below the water, seen only where the mask lets them.</summary>
public sealed class EliminateUnderWaterEffect : Component
{
    private Renderer[]? particleRenderers;

    public void UpdateScreenTexture(RenderTexture screenMaskTexture)
    {
        particleRenderers ??= Object.Find("effect")?.GetAll<Renderer>().ToArray() ?? [];
        foreach (var renderer in particleRenderers) renderer.Material?.SetTexture("_MaskTex", screenMaskTexture);
    }
}
