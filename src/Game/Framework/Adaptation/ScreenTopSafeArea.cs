using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>Keeps its object below what covers the top of the screen.</summary>
public sealed class ScreenTopSafeArea : Component
{
    /// <summary>How much of the way down it is spared; 0 for none.</summary>
    public float move;

    public void UpdateSafeArea()
    {
        var (area, canvas) = (Object.Area!, CanvasScreen.GetInstance().MainCanvas!.Object.Area!);
        float below = CoordinateTransformation.CalPositionAt(area, canvas).Y - canvas.Height * canvas.Pivot.Y;
        float safe = MathF.Abs(ServiceMgr.Get<ScreenSafeAreaServices>().GetTopSafeArea(area, 1));
        if (below >= safe) return;
        Object.LocalPosition += new Vector3(0, MathF.Abs(below) - (move != 0 && safe > move ? move : safe), 0);
    }

    protected override void OnStart()
    {
        Object.Area!.RebuildLayout();
        UpdateSafeArea();
    }
}
