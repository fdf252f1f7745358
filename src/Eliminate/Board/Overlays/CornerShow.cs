using Engine;

namespace EliminateModule;

/// <summary>
/// Draws the point where four cells meet. The state tells which of them are covered: 1 lower left, 2 lower right, 4 upper right,
/// 8 upper left. The parts are named after the side of the covered area that they draw.
/// </summary>
public abstract class CornerShow : Component
{
    public SceneObject? fill;
    public SceneObject? inLeftTop;
    public SceneObject? inLeftBottom;
    public SceneObject? inRightTop;
    public SceneObject? inRightBottom;
    public SceneObject? outLeftTop;
    public SceneObject? outLeftBottom;
    public SceneObject? outRightTop;
    public SceneObject? outRightBottom;
    public SceneObject? left;
    public SceneObject? right;
    public SceneObject? up;
    public SceneObject? down;

    public virtual void HideAll()
    {
        foreach (var part in new[] { fill, inLeftTop, inLeftBottom, inRightTop, inRightBottom, outLeftTop, outLeftBottom, outRightTop, outRightBottom, left, right, up, down })
            part?.SetActive(false);
    }

    protected void Show(int state)
    {
        HideAll();
        (SceneObject? part, SceneObject? other) = state switch
        {
            1 => (outRightTop, null),
            2 => (outLeftTop, null),
            3 => (up, null),
            4 => (outLeftBottom, null),
            5 => (outLeftBottom, outRightTop),
            6 => (left, null),
            7 => (inLeftTop, null),
            8 => (outRightBottom, null),
            9 => (right, null),
            10 => (outRightBottom, outLeftTop),
            11 => (inRightTop, null),
            12 => (down, null),
            13 => (inRightBottom, null),
            14 => (inLeftBottom, null),
            15 => (fill, null),
            _ => default,
        };
        part?.SetActive(true);
        other?.SetActive(true);
    }
}
