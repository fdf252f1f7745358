/*
 * Sets children out in equal cells. Place and HeightAt both go through Across and Rows, so the
 * height reported matches the rows placed. PreferredWidth has no width to go by and, without fixed
 * Columns, nears a square: 5 children give 3 columns.
 */
using System.Numerics;

namespace Engine;

/// <summary>Children in cells of one size, row by row from the upper left.</summary>
public sealed class GridLayout : LayoutContainer
{
    public Vector2 CellSize = new(100);
    public Vector2 Spacing;

    /// <summary>Cells in a row; 0 takes as many as the width holds.</summary>
    public int Columns;

    public override float PreferredWidth
    {
        get
        {
            int columns = Columns > 0 ? Columns : (int)MathF.Ceiling(MathF.Sqrt(Children.Count));
            return PaddingWidth + Length(columns, CellSize.X, Spacing.X);
        }
    }

    public override float HeightAt(float width) => PaddingHeight + Length(Rows(Children.Count, Across(width)), CellSize.Y, Spacing.Y);

    protected override void Place(RectArea area)
    {
        var children = Children;
        if (children.Count == 0) return;
        int across = Across(area.Width), rows = Rows(children.Count, across);
        // A lone row that is not full is aligned by the cells it has, not by those that would fit.
        float left = Padding.X + (area.Width - PaddingWidth - Length(Math.Min(across, children.Count), CellSize.X, Spacing.X)) * AlignX;
        float top = Padding.W + (area.Height - PaddingHeight - Length(rows, CellSize.Y, Spacing.Y)) * AlignDown;
        for (int i = 0; i < children.Count; i++)
            Put(children[i], left + i % across * (CellSize.X + Spacing.X), top + i / across * (CellSize.Y + Spacing.Y), CellSize);
    }

    /// <summary>
    /// One spacing is added since the last cell has none after it: unpadded width 320, cells of 100
    /// and spacing 10 give 330 / 110 = 3. At least 1 keeps Rows from dividing by zero.
    /// </summary>
    private int Across(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - PaddingWidth + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));

    /// <summary>
    /// Rounds up: 7 cells, 3 across, make 9 / 3 = 3.
    /// </summary>
    private static int Rows(int cells, int across) => (cells + across - 1) / across;

    private static float Length(int cells, float size, float spacing) => cells == 0 ? 0 : cells * (size + spacing) - spacing;
}
