/*
 * Holds values only and does nothing with them: an outline, shadow and gradient setting, and lists
 * of colours and sizes to pick from.
 */
using Engine;

namespace UIFramework;

/// <summary>Outlines and shadows to choose from when a text is designed.</summary>
public sealed class ChooseColorTools : Component
{
    public Color outLineColor = Color.White;
    public Color shadowColor = Color.White;
    public Gradient gradientColor = new([(0, Color.White)], []);
    public int outLineSize;
    public float shadowSizeX, shadowSizeY;
    /// <summary>
    /// Each instance gets lists of its own, so changing one leaves other components as they were.
    /// </summary>
    public List<Color> outLineAndShadowColors = [Color.Parse("#0a3382"), Color.Parse("#38811b"), Color.Parse("#c50f03"), Color.Parse("#ab580c")];
    public List<Color> gradients = [Color.Parse("#f8e7aa"), Color.Parse("#ffb0a0"), Color.Parse("#ffffff")];
    public List<int> outLineSizes = [5, 4, 3, 2, 1];
    public List<float> shadowSizes = [4, 3, 2, 1];
    public float shadowYAdd = 0.5f;
    public float[] set = [1, 0, 2, 2];
}
