/*
 * Builds tweens that carry a property of an object from its present value to a target. Most
 * methods hand a getter and a setter to one of the two Between overloads, which make a Tween from
 * two callbacks: the first notes the start value, the second writes the value for a given rate.
 * The start is thus read when the first callback runs, not when the method is called, and that
 * must happen before the second one runs. SizeTo and MoveAlong build such a pair themselves.
 */
using System.Numerics;

namespace Engine;

/// <summary>What can be tweened on an object.</summary>
public static class TweenMoves
{
    /// <summary>In the world.</summary>
    public static Tween MoveTo(this SceneObject item, Vector3 to, float seconds) =>
        Between(item, seconds, () => item.Position, value => item.Position = value, _ => to);

    /// <summary>
    /// Position is read anew at each write and only its X replaced, so a tween of Y can run beside
    /// this one.
    /// </summary>
    public static Tween MoveXTo(this SceneObject item, float x, float seconds) =>
        Between(item, seconds, () => item.Position.X, value => item.Position = item.Position with { X = value }, x);

    public static Tween MoveYTo(this SceneObject item, float y, float seconds) =>
        Between(item, seconds, () => item.Position.Y, value => item.Position = item.Position with { Y = value }, y);

    public static Tween LocalMoveTo(this SceneObject item, Vector3 to, float seconds) =>
        Between(item, seconds, () => item.LocalPosition, value => item.LocalPosition = value, _ => to);

    public static Tween LocalMoveXTo(this SceneObject item, float x, float seconds) =>
        Between(item, seconds, () => item.LocalPosition.X, value => item.LocalPosition = item.LocalPosition with { X = value }, x);

    public static Tween LocalMoveYTo(this SceneObject item, float y, float seconds) =>
        Between(item, seconds, () => item.LocalPosition.Y, value => item.LocalPosition = item.LocalPosition with { Y = value }, y);

    public static Tween ScaleTo(this SceneObject item, Vector3 to, float seconds) =>
        Between(item, seconds, () => item.LocalScale, value => item.LocalScale = value, _ => to);

    /// <summary>
    /// Z keeps its start value: 2 on a scale of (1, 1, 3) aims at (2, 2, 3) and passes (1.5, 1.5,
    /// 3) halfway.
    /// </summary>
    public static Tween ScaleTo(this SceneObject item, float to, float seconds) =>
        Between(item, seconds, () => item.LocalScale, value => item.LocalScale = value, from => new Vector3(to, to, from.Z));

    /// <summary>To a local angle in degrees; more than a full turn is turned out.</summary>
    public static Tween TurnTo(this SceneObject item, float angle, float seconds) =>
        Between(item, seconds, () => item.LocalAngle, value => item.LocalAngle = value, angle);

    /// <summary>The alpha of the object's group, or else of its picture or text.</summary>
    public static Tween FadeTo(this SceneObject item, float alpha, float seconds)
    {
        // Looked up once, at the call, so an object without anything to fade throws here and not
        // while the tween runs.
        var link = PropertyLink.Alpha(item) ?? throw new InvalidOperationException($"'{item}' has nothing that fades.");
        return Between(item, seconds, () => link.Value, value => link.Value = value, alpha);
    }

    /// <summary>Of a rectangle of the interface, whatever its anchors are.</summary>
    public static Tween SizeTo(this SceneObject item, Vector2 size, float seconds)
    {
        var area = item.Get<RectArea>() ?? throw new InvalidOperationException($"'{item}' is no rectangle.");
        Vector2 from = default;
        return new Tween(item, seconds, () => from = area.Rect.Size, rate => area.SetSize(rate == 1 ? size : Vector2.Lerp(from, size, rate)));
    }

    /// <summary>From where it stands through the points at an even speed, in straight lines or a smooth curve.</summary>
    public static Tween MoveAlong(this SceneObject item, IReadOnlyList<Vector3> points, float seconds, bool smooth = true, bool local = false)
    {
        MotionPath? path = null;
        // The path is built in the first callback because it begins where the object stands then.
        // The points are copied at that moment too, so changes the caller makes to the list before
        // it still count.
        return new Tween(item, seconds, () => path = new MotionPath([local ? item.LocalPosition : item.Position, .. points], smooth), rate =>
        {
            if (local) item.LocalPosition = path!.At(rate);
            else item.Position = path!.At(rate);
        });
    }

    /// <summary>Ends all tweens of the object, also those in sequences.</summary>
    public static void KillTweens(this SceneObject item) => (item.Scene ?? Scene.Current).Tweens.KillAllOf(item);

    private static Tween Between(SceneObject item, float seconds, Func<float> get, Action<float> set, float to)
    {
        float from = 0;
        // At rate 1 the target itself is set, since from + (to - from) can miss it by rounding.
        // Other rates aren't clamped: from 0 to 10, a rate of 1.2 gives 12.
        return new Tween(item, seconds, () => from = get(), rate => set(rate == 1 ? to : from + (to - from) * rate));
    }

    private static Tween Between(SceneObject item, float seconds, Func<Vector3> get, Action<Vector3> set, Func<Vector3, Vector3> end)
    {
        Vector3 from = default, to = default;
        // The inner assignment comes first, so end receives the start value just read and can keep
        // parts of it.
        return new Tween(item, seconds, () => to = end(from = get()), rate => set(rate == 1 ? to : from + (to - from) * rate));
    }
}
