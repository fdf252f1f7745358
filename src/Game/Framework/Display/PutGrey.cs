using Engine;

namespace UIFramework;

/// <summary>Takes the colour out of everything on an object, or gives it back.</summary>
public static class PutGrey
{
    public static void SetImagesToGray(SceneObject? imagesParent, bool includeInactive = true) =>
        SetMaterial(imagesParent, includeInactive, ResourcesMgr.GetInstance().LoadResource<Material>("Material/ImageGreyShader"));

    public static void SetImagesToNormal(SceneObject? imagesParent, bool includeInactive = true) => SetMaterial(imagesParent, includeInactive, null);

    private static void SetMaterial(SceneObject? parent, bool includeInactive, Material? material)
    {
        foreach (var image in parent?.GetAll<Image>(includeInactive) ?? []) image.Material = material;
    }
}
