using System.Numerics;

namespace Engine.Desktop;

/// <summary>Where the game's screen lies in the window: as large as fits, in the middle. In pixels of the window.</summary>
public readonly record struct Viewport(int X, int Y, int Width, int Height)
{
    public static Viewport Fit(int windowWidth, int windowHeight)
    {
        float scale = Math.Min(windowWidth / (float)Screen.Width, windowHeight / (float)Screen.Height);
        int width = Math.Max(1, (int)MathF.Round(Screen.Width * scale));
        int height = Math.Max(1, (int)MathF.Round(Screen.Height * scale));
        return new Viewport((windowWidth - width) / 2, (windowHeight - height) / 2, width, height);
    }

    /// <summary>From pixels of the window, y down, to pixels of the game's screen, y up.</summary>
    public Vector2 ToScreen(float x, float y) =>
        new((x - X) * Screen.Width / Width, Screen.Height - (y - Y) * Screen.Height / Height);
}
