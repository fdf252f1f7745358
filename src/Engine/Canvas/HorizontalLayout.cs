/*
 * Lines children up in one row, moving x on by each width plus Spacing; measuring and placing
 * share Width, so that the alignment fits what is placed.
 */
using System.Numerics;

namespace Engine;

/// <summary>Children side by side, the first at the left.</summary>
public sealed class HorizontalLayout : StackLayout
{
    public override float PreferredWidth
    {
        get
        {
            var children = Children;
            return PaddingWidth + Spacing * Math.Max(0, children.Count - 1) + children.Sum(Width);
        }
    }

    /// <summary>
    /// The given width plays no part, as nothing wraps; the tallest child decides, and without
    /// children only the padding counts.
    /// </summary>
    public override float HeightAt(float width) =>
        PaddingHeight + Children.Select(child => HeightOf(child, SizesChildren, WidthOf(child, SizesChildren))).DefaultIfEmpty(0).Max();

    protected override void Place(RectArea area)
    {
        // PreferredWidth refills the shared Children list, so it must be read before the loop runs
        // over that list.
        float room = area.Height - PaddingHeight, x = Padding.X + (area.Width - PreferredWidth) * AlignX;
        foreach (var child in Children)
        {
            float width = Width(child), height = SizesChildren ? room : HeightOf(child, false, width);
            Put(child, x, Padding.W + (room - height) * AlignDown, new Vector2(width, height));
            x += width + Spacing;
        }
    }

    private float Width(RectArea child) => WidthOf(child, SizesChildren);
}
