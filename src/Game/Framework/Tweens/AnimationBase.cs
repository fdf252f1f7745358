using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>
/// Brings a value to its end in a time, at an even speed. <see cref="ToolsAnimation"/> makes them. It ends silently when its target
/// is destroyed.
/// </summary>
public sealed class AnimationBase
{
    private readonly SceneObject? target;
    private readonly Func<Vector3>? _starFunc;
    private readonly Action<Vector3>? _action;
    private readonly Vector3 _endValue;
    private readonly float _duration;
    private float _maxDistanceDelta;
    private float _useDuration;
    private Action? _Callback;

    internal AnimationBase(SceneObject? target, Func<Vector3> read, Action<Vector3> write, Vector3 end, float seconds) : this(seconds)
    {
        this.target = target;
        (_starFunc, _action, _endValue) = (read, write, end);
        MaxDistanceDelta();
        AnimationMrg.GetInstance().AddAnimation(this);
    }

    /// <summary>A pause.</summary>
    internal AnimationBase(float seconds) => _duration = seconds;

    internal bool HasLostTarget => target is { Destroyed: true };

    /// <summary>Adds a call for the moment in which it has come through.</summary>
    public AnimationBase SetCallback(Action callback)
    {
        _Callback += callback;
        return this;
    }

    /// <summary>The speed follows from the way to go at the moment in which it begins.</summary>
    internal void MaxDistanceDelta()
    {
        if (_starFunc is not null) _maxDistanceDelta = Vector3.Distance(_starFunc(), _endValue);
    }

    /// <returns>Whether it goes on.</returns>
    internal bool UpDate(float time)
    {
        _useDuration += time;
        bool goesOn = _useDuration < _duration;
        // The many small steps may leave a hair's breadth: a counter would stand one too low for ever.
        _action?.Invoke(goesOn ? Towards(_starFunc!(), _endValue, _maxDistanceDelta / _duration * time) : _endValue);
        if (goesOn) return true;
        _useDuration = 0;
        if (_Callback is not null) Guard.Run(_Callback);
        return false;
    }

    private static Vector3 Towards(Vector3 from, Vector3 to, float step)
    {
        float left = Vector3.Distance(from, to);
        return left <= step ? to : from + (to - from) * (step / left);
    }
}
