using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>A row of a <see cref="ScrollView"/>. It says when it has left the viewport, and when there is room beside it.</summary>
public class ScrollViewItem : BaseItem
{
    /// <summary>How far beyond the viewport, in the world, rows are kept ready.</summary>
    private const float Margin = 1;

    private RectArea rect = null!;
    private RectArea viewRect = null!;

    internal Action? onAddHead, onRemoveHead, onAddEnd, onRemoveEnd;

    /// <summary>Tells it from the other views of its list.</summary>
    public int UniqueTag { get; internal set; }

    /// <summary>It shows a record.</summary>
    public new bool Show { get; internal set; }

    /// <summary>What its record brought.</summary>
    public object? obj { get; internal set; }

    internal ScrollView List { get; set; } = null!;

    internal float Height => rect.Height * Object.LocalScale.Y;

    public override void Init()
    {
        rect = Object.Area!;
        viewRect = Object.Parent!.Parent!.Area!;
    }

    /// <summary>Shows <see cref="obj"/>.</summary>
    public virtual void RefreshData() { }

    /// <summary>Lets go of all that it shows: timers, tweens, subscriptions.</summary>
    public virtual void LogOff() { }

    public bool IsFirst() => List.FirstView == this;

    public bool IsLast() => List.LastView == this;

    public void OnRecyclingItem()
    {
        if (!Show || !IsFirst() && !IsLast()) return;
        Vector3[] view = viewRect.WorldCorners(), own = rect.WorldCorners();
        float viewStart = view[1].Y, viewEnd = view[0].Y, top = own[1].Y, bottom = own[0].Y;
        float leaves = Margin + List.spacing * viewRect.Object.WorldScale.Y; // a row that has just come in must not leave again
        if (IsFirst())
        {
            if (bottom > viewStart + leaves + 0.001f) onRemoveHead?.Invoke();
            if (viewStart >= top - Margin) onAddHead?.Invoke();
        }
        if (IsLast())
        {
            if (viewEnd <= bottom + Margin) onAddEnd?.Invoke();
            if (top < viewEnd - leaves - 0.001f) onRemoveEnd?.Invoke();
        }
    }
}
