using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>Decides with the first step of a drag whether it belongs to the list inside a page or turns the page.</summary>
public sealed class MainUIScrollRectInsideCtrl : Component, IDragBegin, IDrag, IDragEnd, IPointerClick
{
    private bool bFirstDrag = true;

    /// <summary>The pager.</summary>
    public ScrollRectBase? anotherScrollRect;

    /// <summary>The list inside the page.</summary>
    public ScrollRectBase thisScrollRect = null!;

    /// <summary>The list scrolls up and down.</summary>
    public bool thisIsUpAndDown = true;

    /// <summary>A tap, no drag.</summary>
    public event Action? Event_OnClick;

    private bool Works => anotherScrollRect is { UseDrag: true };

    public void OnDragBegin(PointerEvent pointer)
    {
        if (Works) anotherScrollRect!.Enabled = false;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!Works) return;
        if (bFirstDrag)
        {
            bool list = Sideways(pointer.Delta) != thisIsUpAndDown;
            (thisScrollRect.Enabled, anotherScrollRect!.Enabled) = (list, !list);
        }
        var chosen = Chosen;
        if (bFirstDrag) chosen.OnBeginDragInternal(pointer);
        bFirstDrag = false;
        chosen.OnDragInternal(pointer);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (!Works) return;
        Chosen.OnEndDragInternal(pointer);
        thisScrollRect.Enabled = anotherScrollRect!.Enabled = bFirstDrag = true;
    }

    public void OnPointerClick(PointerEvent pointer) => Event_OnClick?.Invoke();

    private ScrollRectBase Chosen => thisScrollRect.Enabled ? thisScrollRect : anotherScrollRect!;

    /// <summary>Closer to the horizontal than to the vertical.</summary>
    private static bool Sideways(Vector2 step) => MathF.Abs(step.X) > MathF.Abs(step.Y);
}
