using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The part of the screen that no notch and no system bar covers.</summary>
public sealed class ScreenSafeAreaServices
{
    /// <summary>In pixels, from the lower left corner. A desktop's window has no notch.</summary>
    public Rect SafeArea { get; set; } = Screen.SafeArea;

    public void Init() { }

    /// <summary>Where the safe area's upper end lies in that rectangle's own coordinates.</summary>
    public float GetTopSafeArea(RectArea area, float Scale) => ToLocal(area, (SafeArea.Height + SafeArea.Y + 0.5f * SafeArea.Y) / Scale);

    /// <summary>The height of the strip above the safe area, in pixels.</summary>
    public float GetTopSafeAreaYMax() => Screen.Height - (SafeArea.Height + SafeArea.Y);

    /// <summary>Where the safe area's lower end lies, from that rectangle's upper edge.</summary>
    public float GetBottomSafeArea(RectArea area) => ToLocal(area, 0.5f * SafeArea.Y) + area.Height * (1 - area.Pivot.Y);

    private static float ToLocal(RectArea area, float height) =>
        area.FromScreen(new Vector2(0, height), CanvasScreen.GetInstance().View).Y;
}
