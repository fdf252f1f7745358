using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>Moves its object down by what its parent loses at the top of the screen.</summary>
public sealed class ScreenBottomSafeArea : Component
{
    protected override void OnStart()
    {
        float kept = MathF.Abs(Object.Area!.OffsetMax.Y), safe = ServiceMgr.Get<ScreenSafeAreaServices>().GetTopSafeArea(Object.Parent!.Area!, 1);
        if (safe > kept) Object.LocalPosition += new Vector3(0, kept - safe, 0);
    }
}
