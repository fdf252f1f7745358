using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Shows its entries by copies of one of them, fitted to the width of the scroll area.</summary>
public sealed class SlideList : SlideViews
{
    private const float MoreViews = 4;

    private Vector2 vector2;

    /// <summary>What the views are copies of.</summary>
    public RectArea Item = null!;

    private protected override float Length => Sideways ? vector2.X : vector2.Y;

    private protected override (float Least, float Most) Hidden => (2, 3);

    /// <summary>Shows <see cref="SlideViews.mCount"/> records from the first on. Views from before are thrown away.</summary>
    public void Init()
    {
        foreach (var view in mList) view.Object.Destroy();
        mList.Clear();
        (mMinIndex, mMaxIndex) = (0, 0);
        mScrollRect = Object.GetInParents<ScrollArea>()!;
        mRect = Object.Area!;
        vector2 = Adaptation(mScrollRect.Object, Item.Object);
        LayOut();
        mMaxShowCount = (uint)((Sideways ? View.X : View.Y) / Length + MoreViews);
        for (uint i = 0; i < mMaxShowCount && i < mCount; i++)
        {
            var copy = Item.Object.Copy(Object);
            (copy.LocalPosition, copy.LocalAngles, copy.LocalScale) = (GetPos(i), Vector3.Zero, Vector3.One);
            Adaptation(mScrollRect.Object, copy);
            copy.SetActive(true);
            Append(copy.Get<BaseSliderItem>()!, i);
        }
    }

    /// <summary>Scales something to the width of the content.</summary>
    /// <returns>The size that it has then.</returns>
    public static Vector2 Adaptation(SceneObject content, SceneObject gameObject)
    {
        var size = gameObject.Area!.Rect.Size;
        float scale = content.Area!.Width / size.X;
        if (scale == 1) return size;
        gameObject.LocalScale = new Vector3(scale);
        return size * scale;
    }

    /// <summary>The width of the scroll area against that of an entry.</summary>
    public float GetScale() => mScrollRect.Object.Area!.Width / Item.Width;

    private protected override void MoveInTree(BaseSliderItem view, bool toFront)
    {
        if (toFront) view.Object.SetAsFirstSibling();
        else view.Object.SetAsLastSibling();
    }
}
