/*
 * Nine anchors in row order: TextLayout.Place reads value % 3 as column, value / 3 as row.
 */
namespace Engine;

public enum TextAlignment
{
    UpperLeft, UpperCenter, UpperRight,
    MiddleLeft, MiddleCenter, MiddleRight,
    LowerLeft, LowerCenter, LowerRight,
}
