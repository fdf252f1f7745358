/*
 * Carries counters' numbers and specials along curved ways. StepAddFly is a routine that the
 * caller has to start, and it moves its object itself over a three-point curve. PropToBonusFly and
 * InteractionToPropFly build five points and start BezierMoveN through FlyPastCorner; they return
 * nothing, so a caller learns of the flight only through onComplete.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Flights of moves and bonus: numbers to the counter of moves, tokens onto the board, specials to the bonus.</summary>
public sealed partial class EliminateMove
{
    /// <summary>
    /// Maps the share of time to the share of the curve, so it sets the pace and not the shape.
    /// </summary>
    public Curve stepAddPositionCurve = Curve.Line(0, 1);
    /// <summary>
    /// Gives the scale itself, not a factor: the object's own scale is overwritten from the first
    /// step.
    /// </summary>
    public Curve stepAddScaleCurve = Curve.Constant(1);
    /// <summary>
    /// The opacity of the child named shine, where there is one.
    /// </summary>
    public Curve stepAddShineCurve = Curve.Constant(0);
    public Curve propToBonusCurve = Curve.Line(0, 1);
    public Curve interToPropCurve = Curve.Line(0, 1);

    /// <summary>The number of moves that a piece gave.</summary>
    public IEnumerator<Wait> StepAddFly(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, Action<bool>? onComplete)
    {
        // Turns the callback of three values into the simple one and passes false throughout the
        // wait, so true comes only on arrival.
        yield return Wait.For(WaitForStart(delay, (_, _, _) => onComplete?.Invoke(false)));
        if (!go.Exists()) yield break;
        manager.PlaySound(EliminateSoundType.StepAddFly, go.Position);
        go.Position = start;
        var shine = go.Find("shine")?.Get<SpriteRenderer>();
        // Read before the loop overwrites it, because the shadow's scales are built from it.
        var scale = go.LocalScale;
        var shadow = new Shadow(go, new Vector3(1.518f, -2.277f, 0), startsBelow: true, [scale, new Vector3(scale.X * 0.45f, scale.Y * 0.45f, 1), Vector3.One]);
        go.SetActive(true);

        // A time cost of 0 gives 0 / 0, which is not below 1, so the object goes straight to the
        // end.
        for (float time = 0; time / timeCost < 1;)
        {
            if (!IsFlying(go)) yield break;
            float rate = time / timeCost, size = stepAddScaleCurve.Evaluate(rate);
            go.Position = GetBesierRateValue(start, corner, end, stepAddPositionCurve.Evaluate(rate)) with { Z = 0 };
            go.LocalScale = new Vector3(size, size, 1);
            shadow.Follow(rate);
            if (shine is not null) shine.Color = Color.White with { A = stepAddShineCurve.Evaluate(rate) };
            time += StepTime;
            onComplete?.Invoke(false);
            yield return Wait.Step;
        }
        if (!IsFlying(go)) yield break;
        // The last step of the loop has a rate below 1, so the exact end is set here.
        go.Position = end;
        onComplete?.Invoke(true);
    }

    /// <summary>A special flies to the bonus counter.</summary>
    public void PropToBonusFly(Vector2 startP, SceneObject flyGO, float delay, Action<bool, float, float>? onComplete)
    {
        var bonus = manager.GetBonusUIPosition().AsVector2();
        // The corner lies to the right of and below the start, at random, so that specials leaving
        // one place spread out.
        var corner = startP + new Vector2(Scene.Random.Between(0.76f, 4.56f), Scene.Random.Between(-2.28f, -1.52f));
        // The two extra points sit a tenth of the way from each end to the corner: from (0, 0)
        // with a corner at (2, -2) the first is (0.2, -0.2).
        FlyPastCorner([startP, Vector2.Lerp(startP, corner, 0.1f), corner, Vector2.Lerp(bonus, corner, 0.1f), bonus],
            EliminateMoveConfig.Instance.bonusTimeCoinFlyTimeCost, flyGO, delay, propToBonusCurve, onComplete);
    }

    /// <summary>A left-over move flies onto the board.</summary>
    public void InteractionToPropFly(Vector2 startP, Vector2 cornerP, Vector2 endP, SceneObject flyGO, float delay, Action<bool, float, float>? onComplete) =>
        FlyPastCorner([startP, Vector2.Lerp(startP, cornerP, 0.85f), cornerP, Vector2.Lerp(endP, cornerP, 0.85f), endP],
            EliminateMoveConfig.Instance.stepToPropFlyTimeCost, flyGO, delay, interToPropCurve, onComplete);

    /// <summary>
    /// The time cost is per world unit: at 0.05, a path of 10 units takes 0.5 seconds.
    /// </summary>
    private void FlyPastCorner(Vector2[] points, float timeCost, SceneObject go, float delay, Curve curve, Action<bool, float, float>? onComplete) =>
        StartRoutine(BezierMoveN(go, points, Length(points) * timeCost, delay, false, 1, curve, onComplete, true));

    /// <summary>
    /// Adds the straight distances between neighbouring points: (0, 0), (3, 4), (3, 10) give 5 + 6
    /// = 11. This is never shorter than a Bezier curve over the same points. Fewer than two points
    /// give 0.
    /// </summary>
    private static float Length(Vector2[] points)
    {
        float length = 0;
        for (int i = 1; i < points.Length; i++) length += Vector2.Distance(points[i - 1], points[i]);
        return length;
    }
}
