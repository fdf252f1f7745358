using Engine;

namespace UIFramework;

/// <summary>Plays tweens one after the other, by itself from the next step on.</summary>
public sealed class SequenceAnimation
{
    private readonly List<AnimationBase> _AnimationBases = [];
    private Action? _OnComplete;
    private bool _Loop;
    private int index;

    public SequenceAnimation() => AnimationMrg.GetInstance().AddSequenceAnimation(this);

    /// <summary>The tween must be a new one: from now on it plays here only.</summary>
    public SequenceAnimation Append(AnimationBase animation)
    {
        AnimationMrg.GetInstance().RemoveAnimation(animation);
        _AnimationBases.Add(animation);
        return this;
    }

    public SequenceAnimation AppendInterval(float duration)
    {
        _AnimationBases.Add(new AnimationBase(duration));
        return this;
    }

    /// <summary>Called when what was appended last has ended.</summary>
    public SequenceAnimation AppendCallback(Action callback)
    {
        _AnimationBases[^1].SetCallback(callback);
        return this;
    }

    /// <summary>Called after the last tween, in a loop each time.</summary>
    public SequenceAnimation OnComplete(Action callback)
    {
        _OnComplete = callback;
        return this;
    }

    public SequenceAnimation Loop()
    {
        _Loop = true;
        return this;
    }

    /// <summary>Leaves everything as it is at this moment. Nothing is called.</summary>
    public void Kill() => AnimationMrg.GetInstance().SequenceKill(this);

    /// <returns>Whether it goes on.</returns>
    internal bool UpDate(float time)
    {
        if (index >= _AnimationBases.Count || _AnimationBases[index].HasLostTarget) return false;
        Scene.Current.Calm = _Loop; // what goes on and on is ambience
        bool goesOn = _AnimationBases[index].UpDate(time);
        Scene.Current.Calm = false;
        // The last callback may have ended the sequence, or all of them.
        return goesOn || AnimationMrg.GetInstance().Plays(this) && Next();
    }

    private bool Next()
    {
        if (++index < _AnimationBases.Count)
        {
            _AnimationBases[index].MaxDistanceDelta();
            return true;
        }
        index = 0;
        if (_OnComplete is not null) Guard.Run(_OnComplete);
        return _Loop;
    }
}
