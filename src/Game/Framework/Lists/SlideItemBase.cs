/*
 * Keeps a few pooled rows over a long list; the base class moves them as the content scrolls.
 * SetCount starts afresh, on creation too.
 */
using Engine;

namespace UIFramework;

/// <summary>Shows its entries by copies from the pool of leaderboard rows, in their own size.</summary>
public sealed class SlideItemBase : SlideViews
{
    private const float MoreViews = 10;

    /// <summary>Tells the entries' size.</summary>
    public RectArea Item = null!;

    private protected override float Length => Sideways ? Item.Width : Item.Height;

    private protected override (float Least, float Most) Hidden => (3, 5);

    public void SetCount(uint count)
    {
        // Returned before the list is cleared, or the pool would never get them back.
        foreach (var view in mList) ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.LeaderboardItem, view.Object);
        mList.Clear();
        (mMinIndex, mMaxIndex, mCount) = (0, 0, count);
        mScrollRect = Object.GetInParents<ScrollArea>()!;
        mRect = Object.Area!;
        // Needs both areas set above, and gives the interval that GetPos multiplies.
        LayOut();
        // A viewport of 1000 with entries of 100 gives 20 views.
        mMaxShowCount = (uint)((Sideways ? View.X : View.Y) / Length + MoreViews);
        for (uint i = 0; i < mMaxShowCount && i < mCount; i++)
            if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.LeaderboardItem, Object, GetPos(i))?.Get<BaseSliderItem>() is { } view) Append(view, i);
    }

    protected override void OnCreate() => SetCount(mCount);
}
