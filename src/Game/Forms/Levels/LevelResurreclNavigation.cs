/*
 * Ties a row of dots to a paged scroll view: a tap asks the view for a page, and EndDragItem,
 * which the view calls back, lights that page's dot.
 */
using UIFramework;

namespace MatchGame;

/// <summary>The dots below the offers.</summary>
public sealed class LevelResurreclNavigation : BaseItem
{
    public ScrollRectBase scrollRectBase = null!;

    /// <summary>In the order of the pages.</summary>
    public LevelResurreclNavigationBtn[] btnIconList = [];

    public void EndDragItem(int num, bool animation)
    {
        for (int i = 0; i < btnIconList.Length; i++)
        {
            if (i == num) btnIconList[i].Selected();
            else btnIconList[i].Unselected();
        }
    }

    protected override void OnCreate()
    {
        for (int i = 0; i < btnIconList.Length; i++)
        {
            // Each handler needs its own copy; the shared loop variable would equal the array's
            // length by the time of a tap.
            int page = i;
            RigisterButtonObjectEvent(btnIconList[i].Object, _ =>
            {
                SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
                scrollRectBase.SetPage(page);
            });
        }
    }
}
