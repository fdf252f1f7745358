using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// What all flights share. They only draw. A flight tells its listener (ended, way from 0 to 1, speed) in every step, also while it
/// waits for its start; one whose object vanishes or is hidden ends without another word.
/// </summary>
public sealed partial class EliminateMove
{
    /// <summary>Maps the time of a flight to its way, where that is asked for.</summary>
    public Curve targetFlyCurve = Curve.Line(0, 1);

    private int flyGOSortingOrderCount;

    private float StepTime => Scene.Clock.StepTime;

    /// <summary>What starts later in the same busy time flies below what started earlier.</summary>
    public void SetSortingOrder(SceneObject go) => go.Get<EliminateItemFly>()?.SetSortingOrder(flyGOSortingOrderCount--);

    public void ResetSortingOrderCount() => flyGOSortingOrderCount = EliminateConstant.FLY_SORTING_ORDER_BASE;

    private IEnumerator<Wait> WaitForStart(float delay, Action<bool, float, float>? onComplete)
    {
        for (; delay > 0; delay -= StepTime)
        {
            onComplete?.Invoke(false, 0, 0);
            yield return Wait.Step;
        }
    }

    private static bool IsFlying(SceneObject go) => go.Exists() && go.ActiveSelf;

    private static float FlatDistance(Vector3 from, Vector3 to) => Vector2.Distance(from.AsVector2(), to.AsVector2());

    /// <summary>Where a copy turns on its way to its counter: below and a little to the left, unless that is beyond the board's edge.</summary>
    internal Vector3 CornerBelow(Vector3 start, float fall = Cell)
    {
        float left = start.X - Cell / 2;
        return new Vector3(left < manager.GetGridPosition(0, 0).X + Cell / 2 ? start.X : left, start.Y - fall, 0);
    }

    /// <summary>The turn that points an object's upper side along its way.</summary>
    private static float Facing(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;

    private static void Turn(SceneObject go, float angle) => go.Angles = new Vector3(0, 0, angle);

    internal static Vector3 GetBesierRateValue(Vector3 start, Vector3 corner, Vector3 end, float rate) =>
        Vector3.Lerp(Vector3.Lerp(start, corner, rate), Vector3.Lerp(corner, end, rate), rate);

    /// <summary>The shadow moves away from its object and shrinks as that rises, and comes back where it lands.</summary>
    private sealed class Shadow
    {
        private readonly SceneObject? shadow;
        private readonly SceneObject go;
        private readonly Vector3 near;
        private readonly Vector3 far;
        private readonly Vector3[] scales;

        /// <param name="scales">At the start, half-way and at the end; without them the shadow shrinks and grows back.</param>
        public Shadow(SceneObject go, Vector3 far, bool startsBelow = false, Vector3[]? scales = null)
        {
            (this.go, this.far, shadow) = (go, far, go.Find("shadow"));
            near = shadow is null || startsBelow ? Vector3.Zero : shadow.Position - go.Position;
            var scale = shadow?.LocalScale ?? Vector3.One;
            this.scales = scales ?? [scale, scale * EliminateMoveConfig.Instance.targetShadowCornerScale, scale];
        }

        public void Follow(float rate)
        {
            if (shadow is null) return;
            shadow.Position = go.Position + GetBesierRateValue(near, far, Vector3.Zero, rate);
            Shrink(rate);
        }

        public void Shrink(float rate)
        {
            if (shadow is not null) shadow.LocalScale = GetBesierRateValue(scales[0], scales[1], scales[2], rate);
        }
    }
}
