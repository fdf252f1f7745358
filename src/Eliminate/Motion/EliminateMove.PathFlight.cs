/*
 * Moves an object along straight segments, one step per Wait.Step, while angle, scale and shadow
 * offset blend between the entries of the segment's two points. Each step calls onComplete with
 * false, the share of the whole path and the length of the step; arrival calls it once with true.
 * If the object stops flying on the way, the routine ends without that last call.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateMove
{
    /// <summary>The speed along each segment of a path, in world units a second. It must never reach 0, or the flight stops there.</summary>
    public Curve[] targetNormalCurves = [Curve.Constant(5)];
    public Curve[] targetCoinCurves = [Curve.Constant(5)];

    public enum SegmentMoveType { Normal = 0, Coin = 1 }

    /// <summary>Along straight segments. Angles, scales and shadow offsets have an entry for each point of the path.</summary>
    public IEnumerator<Wait> SegmentMove(SceneObject go, Vector3[] path, SegmentMoveType moveType, float[] angles, float[] scales, Vector3[] shadowOffsets,
        float delay, Action<bool, float, float>? onComplete, bool shouldResetSortingOrder, bool shouldPlayTargetCollectSound)
    {
        yield return Wait.For(WaitForStart(delay, onComplete));
        if (!go.Exists()) yield break;
        if (shouldPlayTargetCollectSound) manager.PlaySound(EliminateSoundType.TargetFly, go.Position);
        if (shouldResetSortingOrder) SetSortingOrder(go);
        var curves = moveType == SegmentMoveType.Coin ? targetCoinCurves : targetNormalCurves;
        // Measured straight from first to last point. At a curve speed of 5, a straight 10 units
        // fly at 10 and take 1 second, 20 fly at 15 and take 1.33.
        float speedFactor = 1 + 0.1f * FlatDistance(path[0], path[^1]); // long ways take little longer
        float total = 0, before = 0;
        for (int i = 1; i < path.Length; i++) total += FlatDistance(path[i - 1], path[i]);
        var shadow = go.Find("shadow");
        go.Position = path[0];
        go.SetActive(true);

        for (int i = 1; i < path.Length; i++)
        {
            if (!IsFlying(go)) yield break;
            // The last curve serves all further segments: with two curves, segments 1, 2 and 3 use
            // the first, second and second. Each set needs at least one curve.
            var (from, to, curve) = (path[i - 1], path[i], curves[Math.Min(i, curves.Length) - 1]);
            float length = FlatDistance(from, to), full = Vector3.Distance(from, to);
            // Two equal points would divide by zero and make the position not a number.
            var direction = full <= 0.00001f ? Vector3.Zero : (to - from) / full;
            // Starts from where the object is, since the last step may have carried it past the
            // corner.
            for (float covered = FlatDistance(from, go.Position); covered < length;)
            {
                if (!IsFlying(go)) yield break;
                float rate = covered / length;
                var step = direction * (curve.Evaluate(rate) * speedFactor * StepTime);
                go.Position += step;
                float scale = float.Lerp(scales[i - 1], scales[i], rate);
                go.LocalScale = new Vector3(scale, scale, 1);
                Turn(go, float.Lerp(angles[i - 1], angles[i], rate));
                covered = FlatDistance(from, go.Position);
                // Without this the object would show beyond the end for one step.
                if (i == path.Length - 1 && covered > length) go.Position = to;
                if (shadow is not null) shadow.Position = go.Position + Vector3.Lerp(shadowOffsets[i - 1], shadowOffsets[i], rate);
                // With segments of 2 and 6 units, halfway along the second gives (2 + 3) / 8 =
                // 0.625.
                onComplete?.Invoke(false, (before + rate * length) / total, step.Length());
                yield return Wait.Step;
            }
            before += length;
        }
        if (!IsFlying(go)) yield break;
        go.Position = path[^1];
        onComplete?.Invoke(true, 1, 0);
    }
}
