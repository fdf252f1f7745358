using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Hangs at the upper edge of a form that springs open, and keeps its place on the screen meanwhile: what lay there before seems to stay.</summary>
public sealed class Steady : Component, ILateUpdate
{
    private float scale = 1;

    void ILateUpdate.LateUpdate()
    {
        var form = Object.Parent!;
        if (form.LocalScale.Y == scale) return;
        scale = form.LocalScale.Y;
        Object.LocalScale = new Vector3(1 / scale, 1 / scale, 1);
        Object.Area!.AnchoredPosition = new Vector2(0, form.Area!.Rect.Top * (1 / scale - 1));
    }
}
