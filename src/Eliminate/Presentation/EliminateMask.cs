using Engine;

namespace EliminateModule;

/// <summary>On the mask camera: how a picture of holes becomes a mask.</summary>
public sealed class EliminateMask : Component
{
    public Material? maskMaterial;
}
