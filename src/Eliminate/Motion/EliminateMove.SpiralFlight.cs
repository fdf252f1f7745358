/*
 * Flies an object out of a small spiral: half a turn with growing radius, then a full-size circle
 * up to the leaving angle, then a straight way that gets faster. The stages share the angle turned
 * so far, which the local Circle advances by one step per call and which ends both loops. Hence
 * speed must be above 0. If the object stops flying, the routine ends and onComplete never gets
 * true.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateMove
{
    private const float SpiralStartRadius = 0.076f;
    private const float SpiralEndRadius = 0.76f;
    /// <summary>
    /// Radians a second at speed 1, so the half turn of the spiral takes about 1.67 seconds.
    /// </summary>
    private const float SpiralTurnSpeed = 0.6f * MathF.PI;

    /// <summary>Spirals out for half a turn, circles until the way to the end is a tangent, and follows it.</summary>
    public IEnumerator<Wait> RotateFly(SceneObject go, float startRadiunAngle, Vector3 end, float speed, float delay, Action<bool, float, float>? onComplete)
    {
        yield return Wait.For(WaitForStart(delay, onComplete));
        if (!go.Exists()) yield break;
        // Read after the wait, so the spiral opens around wherever the object is by then.
        var center = go.Position;
        SetSortingOrder(go);
        go.SetActive(true);

        float turned = 0;
        // The radius follows the angle: after a quarter turn it is halfway, 0.418.
        for (float radius = SpiralStartRadius; turned < MathF.PI; radius = float.Lerp(SpiralStartRadius, SpiralEndRadius, turned / MathF.PI))
        {
            if (!IsFlying(go)) yield break;
            Circle(radius);
            onComplete?.Invoke(false, turned / MathF.PI * 0.25f, speed);
            yield return Wait.Step;
        }

        // Closer to the end than the circle's radius there is no tangent: not a number, and no circling.
        float leave = float.DegreesToRadians(Facing(end - center)) + MathF.Asin(SpiralEndRadius / FlatDistance(center, end));
        while (leave < startRadiunAngle + turned) leave += 2 * MathF.PI;
        // The last step may overshoot the angle a little; the straight way therefore begins at the
        // object's real position.
        while (leave > startRadiunAngle + turned)
        {
            if (!IsFlying(go)) yield break;
            Circle(SpiralEndRadius);
            onComplete?.Invoke(false, (leave - startRadiunAngle - turned) / leave * 0.5f, speed);
            yield return Wait.Step;
        }

        if (!IsFlying(go)) yield break;
        var start = go.Position;
        Turn(go, Facing(end - start));
        // The share of the way covered per second; the 0.2 keeps it finite when the way is 0. For
        // 2.8 units it starts at 0.5 and gains 1.5 each second, so at speed 1 the leg takes about
        // 0.87 seconds.
        float legSpeed = 1.5f / (FlatDistance(start, end) + 0.2f);
        for (float rate = StepTime * legSpeed * speed; rate < 1;)
        {
            if (!IsFlying(go)) yield break;
            go.Position = start + (end - start) * rate;
            legSpeed += 1.5f * StepTime;
            rate += StepTime * legSpeed * speed;
            onComplete?.Invoke(false, rate, speed);
            yield return Wait.Step;
        }
        if (IsFlying(go)) onComplete?.Invoke(true, 1, 0);

        void Circle(float radius)
        {
            var (sin, cos) = MathF.SinCos(startRadiunAngle + turned);
            var from = go.Position;
            go.Position = center + new Vector3(cos, sin, 0) * radius;
            // Faces along the step just made; the first call faces outwards from the centre.
            Turn(go, Facing(go.Position - from));
            turned += StepTime * SpiralTurnSpeed * speed;
        }
    }
}
