/*
 * Plays a jump or a shake on the spot and then hands the object to BezierMove for the way to its
 * target. PopFly and ShakeFly differ only in the jumps flag they pass to ShowThenFly, which does
 * the work for both. During the show onComplete gets false; the same callback then goes on to
 * BezierMove, and ShowThenFly itself never reports the end. If the object is gone at one of the
 * checks, the routine stops without a further call.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Flights of copies that first draw the eye where they are: a jump or a shake, then the way to the target.</summary>
public sealed partial class EliminateMove
{
    /// <summary>
    /// In degrees, compared with the Z angle at the start; exactly 30 still counts as upright.
    /// </summary>
    private const float SteepAngle = 30;

    // The turn in place and on the way after it; the second pair is for objects that stand turned.
    public Curve shakeFlyRotate = Curve.Constant(0);
    public Curve shakeFlyRotateToTarget = Curve.Constant(0);
    public Curve shakeFlyRotate90 = Curve.Constant(0);
    public Curve shakeFlyRotateToTarget90 = Curve.Constant(0);
    /// <summary>
    /// A factor on the original scale, used for the jump as well as the shake.
    /// </summary>
    public Curve shakeFlyScale = Curve.Constant(1);

    /// <summary>The height of the jump, in cells.</summary>
    public Curve popVerticalOffsetCurve = Curve.Constant(0);
    /// <summary>
    /// Takes the place of both shakeFlyRotateToTarget curves after a jump, however the object
    /// stood.
    /// </summary>
    public Curve popFlyToTargetRotateCurve = Curve.Constant(0);

    public IEnumerator<Wait> PopFly(SceneObject go, float delay, float popTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost,
        Vector3 start, Vector3 corner, Vector3 end, Action<bool, float, float>? onComplete) =>
        ShowThenFly(go, delay, popTimeCost, originAngle, originScale, moveTimeCost, start, corner, end, onComplete, jumps: true);

    public IEnumerator<Wait> ShakeFly(SceneObject go, float delay, float shakeTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost,
        Vector3 start, Vector3 corner, Vector3 end, Action<bool, float, float>? onComplete) =>
        ShowThenFly(go, delay, shakeTimeCost, originAngle, originScale, moveTimeCost, start, corner, end, onComplete, jumps: false);

    private IEnumerator<Wait> ShowThenFly(SceneObject go, float delay, float showTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost,
        Vector3 start, Vector3 corner, Vector3 end, Action<bool, float, float>? onComplete, bool jumps)
    {
        yield return Wait.For(WaitForStart(delay, onComplete));
        if (!go.Exists()) yield break;
        manager.PlaySound(EliminateSoundType.TargetFly, go.Position);
        SetSortingOrder(go);
        (go.Position, go.LocalScale, go.Angles) = (start, originScale, originAngle);
        // Shown only once place, scale and angle are set, so that it doesn't flash up elsewhere.
        go.SetActive(true);
        bool steep = originAngle.Z > SteepAngle;
        var turn = steep ? shakeFlyRotate90 : shakeFlyRotate;
        var shadowObject = jumps ? go.Find("shadow") : null;
        shadowObject?.SetActive(true);
        var shadow = new Shadow(go, Vector3.Zero);

        // Begins one step in: with steps of 0.02 and a show of 0.5 seconds the rates are 0.04,
        // 0.08 and so on. A show time of 0 gives infinity and skips the loop.
        for (float rate = StepTime / showTimeCost; rate < 1;)
        {
            if (!go.Exists()) yield break;
            go.LocalScale = shakeFlyScale.Evaluate(rate) * originScale;
            Turn(go, turn.Evaluate(rate));
            if (jumps) go.Position = start + new Vector3(0, popVerticalOffsetCurve.Evaluate(rate) * EliminateConstant.GRID_SIDE_SIZE, 0);
            if (shadowObject is not null)
            {
                // Put back each step, so the shadow stays on the ground while the object rises.
                shadowObject.Position = start;
                shadow.Shrink(rate);
            }
            rate += StepTime / showTimeCost;
            // The rate has already moved on, so the last call of the show can report 1 or a little
            // more, still with false.
            onComplete?.Invoke(false, rate, 0);
            yield return Wait.Step;
        }
        if (!go.Exists()) yield break;
        Turn(go, 0);
        var turnOnWay = jumps ? popFlyToTargetRotateCurve : steep ? shakeFlyRotateToTarget90 : shakeFlyRotateToTarget;
        // A jump flies on from the height its curve left it at, a shake from the start. Sorting
        // order and collect sound are passed as false, because both were done above.
        yield return Wait.For(BezierMove(go, jumps ? go.Position with { Z = 0 } : start, corner, end, moveTimeCost, -1, false, turnOnWay,
            EliminateMoveConfig.Instance.targetCornerScale * originScale.X, 0, onComplete, false, false, 4, -1.2f, true));
    }
}
