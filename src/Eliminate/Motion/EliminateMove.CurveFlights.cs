/*
 * Moves an object along a Bezier curve as a routine that yields once per clock step. Both routines
 * wait out the delay, set the object on its first point and show it, then place, scale and shade
 * it in each step and report to the listener. FlyTo gives them the way of each step, from which
 * facing and reported speed come. The weights for a list of points are kept between flights, as
 * they depend only on how many points there are.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Flights along one smooth curve.</summary>
public sealed partial class EliminateMove
{
    // How much each control point weighs, by the number of points.
    private readonly Dictionary<int, int[]> pascalTriangleMap = [];

    /// <summary>Past one corner. The speed may change on the way but never falls to nothing.</summary>
    public IEnumerator<Wait> BezierMove(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, bool shouldRotate,
        Curve? animaCurve, float cornerScale, float cornerAngle, Action<bool, float, float>? onComplete, bool shouldResetSortingOrder,
        bool shouldPlayTargetCollectSound, float speedScale, float speedAccelerate, bool needCurve)
    {
        yield return Wait.For(WaitForStart(delay, onComplete));
        if (!go.Exists()) yield break;
        // Heard from where the object was before it is moved to the start.
        if (shouldPlayTargetCollectSound) manager.PlaySound(EliminateSoundType.TargetFly, go.Position);
        go.Position = start;
        var scale = go.LocalScale;
        // The offset is the corner of the shadow's own curve and is not reached: half-way it
        // counts for half, about (0.76, -1.14), plus a quarter of the shadow's first offset.
        var shadow = new Shadow(go, new Vector3(1.518f, -2.277f, 0));
        if (shouldResetSortingOrder) SetSortingOrder(go);
        go.SetActive(true);

        float time = StepTime * speedScale;
        while (time / timeCost < 1)
        {
            if (!IsFlying(go)) yield break;
            float rate = time / timeCost;
            // The curve bends only the position; turn, scale and shadow keep to plain time.
            var way = FlyTo(go, GetBesierRateValue(start, corner, end, needCurve ? targetFlyCurve.Evaluate(rate) : rate));
            if (shouldRotate) Turn(go, Facing(way));
            else if (animaCurve is not null) Turn(go, animaCurve.Evaluate(rate));
            // From the object's own scale towards 1: with 1 at the start and a corner of 1.4, it
            // is 1.2 half-way.
            go.LocalScale = GetBesierRateValue(scale, new Vector3(cornerScale), Vector3.One, rate);
            shadow.Follow(rate);
            time += StepTime * speedScale;
            // The floor keeps time advancing under a negative acceleration, so that the loop ends.
            speedScale = MathF.Max(speedScale + speedAccelerate * StepTime, 0.1f);
            onComplete?.Invoke(false, time / timeCost, way.Length() / StepTime);
            yield return Wait.Step;
        }
        // The object may have gone during the last wait, after the loop's own check.
        if (!IsFlying(go)) yield break;
        go.Position = end;
        onComplete?.Invoke(true, 1, 0);
    }

    /// <summary>Along any number of control points.</summary>
    private IEnumerator<Wait> BezierMoveN(SceneObject go, Vector2[] points, float timeCost, float delay, bool shouldRotate, float cornerScale,
        Curve? moveCurve, Action<bool, float, float>? onComplete, bool shouldResetSortingOrder)
    {
        yield return Wait.For(WaitForStart(delay, onComplete));
        if (!go.Exists()) yield break;
        go.Position = new Vector3(points[0], 0);
        var scale = go.LocalScale;
        var shadow = new Shadow(go, new Vector3(0.152f, -1.14f, 0));
        if (shouldResetSortingOrder) SetSortingOrder(go);
        go.SetActive(true);

        for (float progress = 0.01f; progress < 1;)
        {
            if (!IsFlying(go)) yield break;
            // Raised before use, so the last step may lie past 1: at 0.04 a step it goes 0.05,
            // 0.09 up to 0.97, then 1.01. The exact end is set after the loop.
            progress += StepTime / timeCost;
            float rate = moveCurve?.Evaluate(progress) ?? progress;
            var way = FlyTo(go, new Vector3(GetBesierRateValue(points, rate), 0));
            if (shouldRotate && progress < 1) Turn(go, Facing(way));
            go.LocalScale = GetBesierRateValue(scale, new Vector3(cornerScale), Vector3.One, rate);
            shadow.Follow(rate);
            onComplete?.Invoke(false, progress, way.Length() / StepTime);
            yield return Wait.Step;
        }
        if (!IsFlying(go)) yield break;
        go.Position = new Vector3(points[^1], 0);
        onComplete?.Invoke(true, 1, 0);
    }

    private Vector2 GetBesierRateValue(Vector2[] besierPoints, float rate)
    {
        if (!pascalTriangleMap.TryGetValue(besierPoints.Length, out int[]? coefficients))
            pascalTriangleMap[besierPoints.Length] = coefficients = EliminateUtility.CountPascalTriangle(besierPoints.Length);
        return EliminateUtility.GetBesierPoint(coefficients, besierPoints, rate);
    }

    /// <summary>Puts the object there, in the board's plane, and answers the way that it went.</summary>
    private static Vector3 FlyTo(SceneObject go, Vector3 point)
    {
        // Flattened like the new point, so that a difference in depth adds nothing to the way or
        // the speed.
        var before = go.Position with { Z = 0 };
        go.Position = point with { Z = 0 };
        return go.Position - before;
    }
}
