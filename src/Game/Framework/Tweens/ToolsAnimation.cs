using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Makes tweens. Each plays by itself from the next step on, unless it is appended to a <see cref="SequenceAnimation"/> before.</summary>
public static class ToolsAnimation
{
    public static AnimationBase DOLocalMove(SceneObject target, Vector3 end, float seconds) =>
        new(target, () => target.LocalPosition, value => target.LocalPosition = value, end, seconds);

    /// <summary>From where it stands now to the last point, pulled towards those before.</summary>
    public static AnimationBase DOLocalCurveMove(SceneObject target, IReadOnlyList<Vector3> points, float seconds)
    {
        ArgumentOutOfRangeException.ThrowIfZero(points.Count);
        Vector3[] curve = [target.LocalPosition, .. points];
        return DO(target, progress => target.LocalPosition = CreatCurvePoints.GetPos(curve, progress), 0, 1, seconds);
    }

    public static AnimationBase DOLocalScale(SceneObject target, Vector3 end, float seconds) =>
        new(target, () => target.LocalScale, value => target.LocalScale = value, end, seconds);

    /// <summary>In degrees; more than a full turn is turned out.</summary>
    public static AnimationBase DORotate(SceneObject target, Vector3 end, float seconds) =>
        new(target, () => target.LocalAngles, value => target.LocalAngles = value, end, seconds);

    public static AnimationBase DOCanvasGroupAlpha(SceneObject target, float alpha, float seconds)
    {
        var group = target.Get<CanvasGroup>() ?? throw new ArgumentException($"'{target.Name}' has no group that fades.");
        return new(target, () => new Vector3(group.Alpha, 0, 0), value => group.Alpha = value.X, new Vector3(alpha, 0, 0), seconds);
    }

    /// <summary>Counts from the number that the text shows; from the last one when it shows none.</summary>
    /// <returns>Null without a text.</returns>
    public static AnimationBase? DOScrollText(SceneObject target, int MaxNum, float seconds)
    {
        if (target.Get<Text>() is not { } text) return null;
        int shown = int.TryParse(text.Content, out int number) ? number : MaxNum;
        return DO(target, value => text.Content = $"{(int)value}", shown, MaxNum, seconds);
    }

    /// <summary>Calls <paramref name="step"/> with every number on the way, the last one exact.</summary>
    public static AnimationBase DO(SceneObject? target, Action<float> step, float crrNum, float MaxNum, float seconds)
    {
        float number = crrNum;
        return new(target, () => new Vector3(number, 0, 0), value => step(number = value.X), new Vector3(MaxNum, 0, 0), seconds);
    }
}
