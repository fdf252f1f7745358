using Engine;

namespace EliminateModule;

/// <summary>Pictures of one layer of objects, taken at this moment in the size of the screen.</summary>
public static partial class EliminateUtility
{
    /// <summary>The cells: what a level's background is cut out by.</summary>
    public static void CreateGridsMaskTexture(Camera baseCamera, Camera maskCamera, ref RenderTexture? maskTexture) =>
        Render(maskCamera, EliminateConstant.LAYER_GRID, ref maskTexture);

    /// <summary>Pieces that merge into one shape, or holes.</summary>
    public static void CreateItemMergeTexture(Camera baseCamera, Camera maskCamera, ref RenderTexture? mergeTexture) =>
        Render(maskCamera, EliminateConstant.LAYER_HOLE, ref mergeTexture);

    /// <summary>What a dark screen leaves bright: holes over cells and over parts of the interface.</summary>
    public static void CreateTutoralMask(Camera maskCamera, ref RenderTexture? tutoralMask) =>
        Render(maskCamera, EliminateConstant.LAYER_HOLE, ref tutoralMask);

    private static void Render(Camera camera, string layer, ref RenderTexture? texture)
    {
        texture ??= new RenderTexture(Screen.Width, Screen.Height);
        (camera.Target, camera.Layers) = (texture, [layer]);
        camera.Render();
        (camera.Target, camera.Layers) = (null, []);
    }
}
