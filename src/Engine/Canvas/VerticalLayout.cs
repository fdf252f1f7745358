/*
 * Stacks children downwards; HeightAt totals the column and Place positions it, both taking each
 * child's size from SizeOf so that they agree.
 */
using System.Numerics;

namespace Engine;

/// <summary>Children below each other, the first at the top.</summary>
public sealed class VerticalLayout : StackLayout
{
    public override float PreferredWidth =>
        PaddingWidth + Children.Select(child => WidthOf(child, SizesChildren)).DefaultIfEmpty(0).Max();

    public override float HeightAt(float width)
    {
        var children = Children;
        return PaddingHeight + Spacing * Math.Max(0, children.Count - 1) + children.Sum(child => SizeOf(child, width).Y);
    }

    protected override void Place(RectArea area)
    {
        // Height left over moves the start down by its AlignDown share: 100 spare at 0.5 gives 50.
        // If the children need more than the area, that share is negative.
        float room = area.Width - PaddingWidth, y = Padding.W + (area.Height - HeightAt(area.Width)) * AlignDown;
        foreach (var child in Children)
        {
            var size = SizeOf(child, area.Width);
            Put(child, Padding.X + (room - size.X) * AlignX, y, size);
            y += size.Y + Spacing;
        }
    }

    private Vector2 SizeOf(RectArea child, float outerWidth)
    {
        // Settled first, because HeightOf takes the width.
        float width = SizesChildren ? outerWidth - PaddingWidth : WidthOf(child, false);
        return new Vector2(width, HeightOf(child, SizesChildren, width));
    }
}
