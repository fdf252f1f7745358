using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>Fits a panel into this frame, below what covers the top of the screen.</summary>
public sealed class Adapter : Component
{
    /// <summary>What becomes of room that is left.</summary>
    public enum WidthAdaptationMode
    {
        /// <summary>It stays free.</summary>
        Scale,

        /// <summary>The panel grows into it.</summary>
        SizeDelta,
    }

    private Vector3 _PosV3;

    public RectArea obj = null!;

    /// <summary>For a frame that is wider than the panel's shape.</summary>
    public WidthAdaptationMode _WidthAdaptationMode;

    /// <summary>For one that is taller.</summary>
    public WidthAdaptationMode _HighAdaptationMode;

    /// <summary>When it first appears.</summary>
    public bool automatic = true;

    /// <summary>The furthest that it moves down; 0 sets no limit.</summary>
    public float move = 45;

    public void StartAdapter()
    {
        var frame = Object.Area!;
        obj.RebuildLayout();
        frame.RebuildLayout();
        float kx = frame.Width / obj.Width, ky = frame.Height / obj.Height, shrunk = 1;
        bool wide = kx >= ky;
        obj.Object.LocalScale = new Vector3(wide ? ky : kx);
        if (wide && _WidthAdaptationMode == WidthAdaptationMode.SizeDelta)
        {
            obj.SetWidth(frame.Width / ky);
        }
        else if (!wide && _HighAdaptationMode == WidthAdaptationMode.SizeDelta)
        {
            obj.SetHeight(frame.Height / kx);
            shrunk = kx;
        }

        float covered = ServiceMgr.Get<ScreenSafeAreaServices>().GetTopSafeAreaYMax() / shrunk;
        if (covered <= 0) return;
        if (move != 0) covered = Math.Min(covered, move);
        obj.SetHeight(obj.Height - covered / kx);
        Object.LocalPosition = _PosV3 - new Vector3(0, covered / 2, 0);
    }

    protected override void OnCreate() => _PosV3 = Object.LocalPosition;

    protected override void OnStart()
    {
        if (automatic) StartAdapter();
    }
}
