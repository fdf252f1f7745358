using Engine;

namespace EliminateModule;

/// <summary>Off-screen pictures, most of them of one layer of objects at this moment, and what texts measure.</summary>
public static partial class EliminateUtility
{
    /// <summary>The cells: what a level's background is cut out by.</summary>
    public static void CreateGridsMaskTexture(Camera baseCamera, Camera maskCamera, ref RenderTexture? maskTexture) =>
        Render(maskCamera, EliminateConstant.LAYER_GRID, ref maskTexture);

    /// <summary>Pieces that merge into one shape, or holes.</summary>
    public static void CreateItemMergeTexture(Camera baseCamera, Camera maskCamera, ref RenderTexture? mergeTexture) =>
        Render(maskCamera, EliminateConstant.LAYER_HOLE, ref mergeTexture);

    /// <summary>What a dark screen leaves bright: holes over cells and over parts of the interface.</summary>
    public static void CreateTutoralMask(Camera maskCamera, ref RenderTexture? tutoralMask)
    {
        tutoralMask ??= new RenderTexture(Screen.Width, Screen.Height) { Colorless = true };
        Render(maskCamera, EliminateConstant.LAYER_HOLE, ref tutoralMask);
    }

    public static RenderTexture CreateRenderTexture(int width, int height) => new(width, height);

    /// <summary>How wide the text is on one line, in units of its canvas.</summary>
    public static int CountTextPixelLength(Text text) => (int)text.PreferredWidth;

    private static void Render(Camera camera, string layer, ref RenderTexture? texture)
    {
        texture ??= CreateRenderTexture(Screen.Width, Screen.Height);
        (camera.Target, camera.Layers) = (texture, [layer]);
        camera.Render();
        (camera.Target, camera.Layers) = (null, []);
    }
}
