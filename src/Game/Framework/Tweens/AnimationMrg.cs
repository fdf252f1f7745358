using Engine;

namespace UIFramework;

/// <summary>Moves all of the game's own tweens on, once a step.</summary>
public sealed class AnimationMrg
{
    private readonly RunningList<AnimationBase> _AnimationBasesList = new();
    private readonly RunningList<SequenceAnimation> _Sequence = new();

    public AnimationMrg() => Holder.Make("_AnimationMrg", Update);

    public static AnimationMrg GetInstance() => Scene.Current.Singleton<AnimationMrg>();

    public void AddAnimation(AnimationBase animation) => _AnimationBasesList.Add(animation);

    /// <summary>Ends a tween that plays by itself. Nothing is called.</summary>
    public void RemoveAnimation(AnimationBase animation) => _AnimationBasesList.Remove(animation);

    public void AddSequenceAnimation(SequenceAnimation sequence) => _Sequence.Add(sequence);

    public void SequenceKill(SequenceAnimation sequence) => _Sequence.Remove(sequence);

    internal bool Plays(SequenceAnimation sequence) => _Sequence.Contains(sequence);

    /// <summary>Ends everything. Nothing is called.</summary>
    public void RemoveAll()
    {
        _AnimationBasesList.Clear();
        _Sequence.Clear();
    }

    private void Update()
    {
        float time = Scene.Current.Clock.StepTime;
        _AnimationBasesList.Advance(animation => !animation.HasLostTarget && animation.UpDate(time));
        _Sequence.Advance(sequence => sequence.UpDate(time));
    }
}
