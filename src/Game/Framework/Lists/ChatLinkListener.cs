using Engine;

namespace MatchGame;

/// <summary>Stands on what lies in a list and would keep drags for itself: it hands them on to the list, and through the list's coordinator to the pager.</summary>
public sealed class ChatLinkListener : Component, IPointerClick, IDragBegin, IDrag, IDragEnd
{
    public ScrollArea? Scroll;

    private MainUIScrollRectInsideCtrl? mainUIScrollRectInsideCtrl => Scroll?.Get<MainUIScrollRectInsideCtrl>();

    public void OnPointerClick(PointerEvent pointer) => mainUIScrollRectInsideCtrl?.OnPointerClick(pointer);

    public void OnDragBegin(PointerEvent pointer)
    {
        Scroll?.OnDragBegin(pointer);
        mainUIScrollRectInsideCtrl?.OnDragBegin(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        Scroll?.OnDrag(pointer);
        mainUIScrollRectInsideCtrl?.OnDrag(pointer);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        Scroll?.OnDragEnd(pointer);
        mainUIScrollRectInsideCtrl?.OnDragEnd(pointer);
    }
}
