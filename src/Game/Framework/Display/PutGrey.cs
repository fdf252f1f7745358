using Engine;

namespace UIFramework;

/// <summary>Takes the colour out of every picture on an object, or gives it back.</summary>
public static class PutGrey
{
    /// <summary>Of the letters on a grey button: the material leaves texts as they are.</summary>
    public static readonly Color LetterEdge = Color.Parse("#2f264f");

    public static void SetImagesToGray(SceneObject? imagesParent, bool includeInactive = true) =>
        SetMaterial(imagesParent, includeInactive, ResourcesMgr.GetInstance().LoadResource<Material>("Material/ImageGreyShader"));

    public static void SetImagesToNormal(SceneObject? imagesParent, bool includeInactive = true) => SetMaterial(imagesParent, includeInactive, null);

    private static void SetMaterial(SceneObject? parent, bool includeInactive, Material? material)
    {
        foreach (var image in parent?.GetAll<Image>(includeInactive) ?? []) image.Material = material;
    }
}
