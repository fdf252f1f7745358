using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>
/// The content of a scroll area as a long row of equal entries, shown by a few views: one that falls out at one end moves to the other and
/// shows the next record there.
/// </summary>
public abstract class SlideViews : Component, IUpdate
{
    public enum Direction { Left, Right, Up, Down }

    private protected readonly List<BaseSliderItem> mList = [];
    private protected ScrollArea mScrollRect = null!;
    private protected RectArea mRect = null!;

    public Direction Dir;

    /// <summary>Records.</summary>
    public uint mCount;

    /// <summary>Between two entries.</summary>
    public float mItemInterval;

    /// <summary>The content is longer than the viewport, so views change their places.</summary>
    public bool mCalcul { get; private protected set; }

    /// <summary>From one entry to the next.</summary>
    public float mInterval { get; private protected set; }

    /// <summary>The record of the first view.</summary>
    public uint mMinIndex { get; private protected set; }

    /// <summary>The record after that of the last view.</summary>
    public uint mMaxIndex { get; private protected set; }

    /// <summary>Views.</summary>
    public uint mMaxShowCount { get; private protected set; }

    /// <summary>The entries' size along the list.</summary>
    private protected abstract float Length { get; }

    /// <summary>How many entries may lie hidden before the first visible one, at least and at most.</summary>
    private protected abstract (float Least, float Most) Hidden { get; }

    private protected bool Sideways => Dir is Direction.Left or Direction.Right;

    private protected Vector2 View => mScrollRect.Object.Area!.Rect.Size;

    /// <summary>Where the middle of a record's view lies on the content.</summary>
    public Vector3 GetPos(uint index)
    {
        float along = mInterval * (0.5f + index);
        return Dir switch
        {
            Direction.Left => new Vector3(-along, mRect.Height / 2, 0),
            Direction.Right => new Vector3(along, mRect.Height / 2, 0),
            Direction.Up => new Vector3(mRect.Width / 2, along, 0),
            _ => new Vector3(mRect.Width / 2, -along, 0),
        };
    }

    /// <summary>For whoever has moved the content: shows at once what belongs there.</summary>
    public void UpdateSlideList()
    {
        if (mList.Count == 0) return;
        uint last = mCount > mMaxShowCount ? mCount - mMaxShowCount : 0;
        ShowFrom(Math.Min((uint)Math.Max(Scrolled - Hidden.Least, 0), last), toFront: false);
    }

    /// <summary>At most one view moves in a step, unless the content has jumped away from under all of them.</summary>
    void IUpdate.Update()
    {
        if (!mCalcul) return;
        float scrolled = Scrolled, before = scrolled - mMinIndex;
        if (before >= Hidden.Most)
        {
            if (before - 1 >= mMaxShowCount)
            {
                bool atEnd = scrolled > mCount - mMaxShowCount;
                ShowFrom(atEnd ? mCount - mMaxShowCount : (uint)scrolled, toFront: atEnd);
            }
            else if (mMaxIndex < mCount) StepForward();
        }
        else if (before < Hidden.Least)
        {
            if (mMinIndex - scrolled >= mMaxShowCount) ShowFrom((uint)scrolled, toFront: false);
            else if (mMinIndex > 0) StepBack();
        }
    }

    /// <summary>Sizes the content for all records and puts it at its beginning.</summary>
    private protected void LayOut()
    {
        var size = mRect.Rect.Size;
        mInterval = Length + mItemInterval;
        (mRect.AnchorMin, mRect.AnchorMax) = Dir switch
        {
            Direction.Left => (Vector2.Zero, Vector2.UnitX),
            Direction.Right => (Vector2.Zero, Vector2.UnitY),
            Direction.Up => (Vector2.Zero, Vector2.UnitX),
            _ => (Vector2.UnitY, Vector2.One),
        };
        float all = mInterval * mCount;
        mRect.SetSize(Sideways ? size with { X = all } : size with { Y = all });
        mCalcul = (Sideways ? View.X : View.Y) < all;
        Object.LocalPosition = Vector3.Zero;
    }

    /// <summary>Shows a record and counts it as the last one.</summary>
    private protected void Append(BaseSliderItem view, uint index)
    {
        view.Init((int)index, (int)mMaxIndex, (int)mMaxShowCount);
        mList.Add(view);
        mMaxIndex++;
    }

    private protected virtual void MoveInTree(BaseSliderItem view, bool toFront) { }

    /// <summary>How many entries the viewport has passed.</summary>
    private float Scrolled
    {
        get
        {
            var place = Object.LocalPosition;
            return MathF.Abs(Dir switch
            {
                Direction.Left => place.X + View.X - Length,
                Direction.Right => place.X,
                Direction.Up => place.Y + View.Y - Length,
                _ => place.Y,
            }) / mInterval;
        }
    }

    private void ShowFrom(uint first, bool toFront)
    {
        for (int i = 0; i < mList.Count; i++) Show(mList[i], first + (uint)i, toFront);
        (mMinIndex, mMaxIndex) = (first, first + (uint)mList.Count);
    }

    private void StepForward()
    {
        var view = mList[0];
        mList.RemoveAt(0);
        Show(view, mMaxIndex, toFront: false);
        mList.Add(view);
        (mMinIndex, mMaxIndex) = (mMinIndex + 1, mMaxIndex + 1);
    }

    private void StepBack()
    {
        var view = mList[^1];
        mList.RemoveAt(mList.Count - 1);
        (mMinIndex, mMaxIndex) = (mMinIndex - 1, mMaxIndex - 1);
        Show(view, mMinIndex, toFront: true);
        mList.Insert(0, view);
    }

    private void Show(BaseSliderItem view, uint index, bool toFront)
    {
        MoveInTree(view, toFront);
        view.Object.LocalPosition = GetPos(index);
        view.Init((int)index, (int)mMaxIndex, (int)mMaxShowCount);
    }
}
