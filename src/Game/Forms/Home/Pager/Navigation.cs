using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The bar at the bottom of the main screen: a button for each page and a light behind the chosen one.</summary>
public sealed class Navigation : BaseItem
{
    internal const float SlideTime = 0.2f;

    private float moverdelta;

    public ScrollRectBase scrollRectBase = null!;
    public SceneObject dragBar = null!;

    /// <summary>In the order of the pages.</summary>
    public NavigationBtn[] btnIconList = [];

    internal static float ButtonWidth => Canvas.Size.X / 6;

    protected override void OnStart()
    {
        for (int i = 0; i < btnIconList.Length; i++)
        {
            int page = i + 1;
            RigisterButtonObjectEvent(btnIconList[i].Object, _ =>
            {
                SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
                scrollRectBase.SetPage(page);
            });
        }
        dragBar.Area!.SetWidth(2 * ButtonWidth);
    }

    /// <summary>The light gives way against the finger, as if it hung on a spring.</summary>
    public void Drag(PointerEvent pointer)
    {
        moverdelta = (moverdelta + pointer.Delta.X) / 6;
        dragBar.KillTweens();
        var place = dragBar.LocalPosition;
        dragBar.LocalPosition = new(place.X - moverdelta, place.Y, 0);
    }

    /// <param name="page">Counted from 1.</param>
    public void EndDragItem(int page)
    {
        dragBar.KillTweens();
        dragBar.LocalMoveXTo(page * ButtonWidth - Canvas.Size.X / 2, SlideTime).Ease(Ease.OutCubic);
        for (int i = 0; i < btnIconList.Length; i++)
        {
            if (i == page - 1) btnIconList[i].Selected();
            else btnIconList[i].Unselected();
        }
        SendMessage(ProConst.MESSAGE_MAIN_END_DRAG_ITEM, page - 1);
    }
}
