using Engine;

namespace UIFramework;

/// <summary>A row of a list once more, at the list's lower edge as long as the row itself is further down. The list ends behind it.</summary>
public sealed class PinnedRow : Component
{
    public ScrollView list = null!;

    /// <summary>What is seen of the list.</summary>
    public RectArea window = null!;

    /// <summary>Whenever the list or this row has moved.</summary>
    /// <param name="record">The row's place in the list, -1 when it is in none.</param>
    public void Follow(int record)
    {
        var content = list.Get<ScrollArea>()!.Content!;
        bool below = record >= 0 && content.Object.ToLocal(Object.Position).Y - content.Rect.Top >= -list.AppointItemH(record);
        Object.SetActive(below);
        var corners = Object.Area!.WorldCorners();
        var view = list.Object.Area!;
        window.OffsetMin = window.OffsetMin with { Y = below ? list.Object.ToLocal((corners[0] + corners[1]) / 2).Y - view.Rect.Y : 0 };
    }
}
