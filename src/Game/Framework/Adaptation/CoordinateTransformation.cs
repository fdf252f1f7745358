using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Where one rectangle of the interface stands for another, and how far it sticks out of the screen.</summary>
public static class CoordinateTransformation
{
    private static Vector2 Half => CanvasScreen.GetInstance().CanvasSize / 2;

    /// <summary>The place of <paramref name="from"/> in the coordinates of <paramref name="at"/>, as it is seen.</summary>
    public static Vector2 CalPositionAt(RectArea from, RectArea at)
    {
        var view = CanvasScreen.GetInstance().View;
        return at.FromScreen(view.WorldToScreen(from.Object.Position), view);
    }

    public static bool IsVisibleFrom(RectArea from)
    {
        var point = CanvasScreen.GetInstance().View.WorldToScreen(from.Object.Position);
        return point.X >= 0 && point.X <= Screen.Width && point.Y >= 0 && point.Y <= Screen.Height;
    }

    /// <summary>How far it must go to the right to be on the screen with its whole width; below 0 to the left.</summary>
    public static float DeviationOutViewHorizontal(RectArea from, RectArea at)
    {
        float left = CalPositionAt(from, at).X - from.Pivot.X * from.SizeDelta.X, right = left + from.SizeDelta.X;
        return left < -Half.X ? -Half.X - left : right > Half.X ? Half.X - right : 0;
    }

    /// <param name="v2">More room that it needs above and, below 0, below it before it has to move at all.</param>
    public static float DeviationOutViewVertical(RectArea from, RectArea at, Vector2 v2)
    {
        float bottom = CalPositionAt(from, at).Y - from.Pivot.Y * from.SizeDelta.Y, top = bottom + from.SizeDelta.Y;
        return v2.X + top > Half.Y ? Half.Y - top : v2.Y + bottom < -Half.Y ? -Half.Y - bottom : 0;
    }

    public static void Distance(RectArea from, RectArea at, out float width, out float height) =>
        (width, height) = (MathF.Abs(from.SizeDelta.X), MathF.Abs(from.SizeDelta.Y));

    /// <summary>Its lower edge, from the upper edge of <paramref name="at"/>.</summary>
    public static float DistanceBottom(RectArea from, RectArea at) =>
        CalPositionAt(from, at).Y - from.Pivot.Y * from.SizeDelta.Y + at.Height * (1 - at.Pivot.Y);
}
