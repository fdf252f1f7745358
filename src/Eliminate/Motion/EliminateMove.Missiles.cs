/*
 * Sends a missile along a curved path of three or four points. MissleFly picks the points and the
 * flying time, places the object and starts two routines: DelayShowMissleFlyGO makes it visible,
 * BezierMoveN gets the path. Only the second routine is returned, so stopping it leaves the first
 * one running.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateMove
{
    private const float MissileSecondsPerUnit = 0.03f;

    /// <summary>How far from the screen's edge a missile winds up with its load, in cells.</summary>
    private const float LoadMargin = 1.35f;

    public Curve missleFlyCurve = Curve.Line(0, 1);

    /// <summary>A missile first swings up and to the left, then comes down on its target. It stays in sight.</summary>
    public Routine MissleFly(EliminateGrid missleGrid, Vector3 targetPosition, SceneObject go, float delay, EliminateItemType combineType, Action<bool, float, float>? onComplete)
    {
        var random = Scene.Random;
        // A missile combined with another type keeps its start 1.35 cells inside the screen; a
        // pair of missiles gets no margin.
        float margin = combineType == EliminateItemType.Missle ? 0 : LoadMargin * EliminateConstant.GRID_SIDE_SIZE;
        var (start, target) = (LimitToScreen(missleGrid.Object.Position.AsVector2(), margin), targetPosition.AsVector2());
        // The root lets the swing grow slower than the distance: 4 units give 2, 16 give 4, but
        // never less than three cells.
        float height = MathF.Max(MathF.Sqrt(Vector2.Distance(start, target)), 3 * EliminateConstant.GRID_SIDE_SIZE);
        var swing = LimitToScreen(start + height * new Vector2(-random.Between(0.8f, 1.2f), random.Between(0.8f, 1.2f)));
        List<Vector2> points = [start, swing];
        var way = target - swing;
        // Only a target to the right of and below the swing point gets a fourth point. With a way
        // of (4, -3) it lies 4 to 6 units right and up of the swing, with (3, -4) as far left and
        // down.
        if (way is { X: > 0, Y: < 0 })
        {
            var turn = way.Length() * new Vector2(random.Between(0.8f, 1.2f), random.Between(0.8f, 1.2f));
            points.Add(LimitToScreen(way.X > -way.Y ? swing + turn : swing - turn));
        }
        points.Add(target);
        Vector2[] path = [.. points];
        float timeCost = Length(path) * MissileSecondsPerUnit + random.Between(0.2f, 0.35f);

        SetSortingOrder(go);
        go.Position = new Vector3(start, 0);
        Turn(go, 45);
        delay = MathF.Max(delay, 0);
        // The object is shown after the bare delay, while the flight is given missleFlyDelay on
        // top.
        StartRoutine(DelayShowMissleFlyGO(delay, go));
        return StartRoutine(BezierMoveN(go, path, timeCost, delay + EliminateMoveConfig.Instance.missleFlyDelay, true, 1, missleFlyCurve, onComplete, true));
    }

    private IEnumerator<Wait> DelayShowMissleFlyGO(float delay, SceneObject go)
    {
        // The object may be destroyed during the wait, hence the check after it.
        if (delay > 0) yield return Wait.Seconds(delay);
        if (go.Exists()) go.SetActive(true);
    }

    private Vector2 LimitToScreen(Vector2 point, float margin = 0)
    {
        // Y grows upwards, so the top left corner bounds Y from above. With X from -5 to 5 and a
        // margin of 1, 5.5 becomes 4.
        var topLeft = manager.GetScreenCornerPosition(EliminateSceneCorner.TopLeft);
        var bottomRight = manager.GetScreenCornerPosition(EliminateSceneCorner.BottomRight);
        return new Vector2(MathF.Max(MathF.Min(point.X, bottomRight.X - margin), topLeft.X + margin), MathF.Max(MathF.Min(point.Y, topLeft.Y - margin), bottomRight.Y + margin));
    }
}
