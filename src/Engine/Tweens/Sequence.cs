namespace Engine;

/// <summary>Tweens, waits and calls, one after the other or together. Linear unless it is given an ease.</summary>
public sealed class Sequence : Tween
{
    private readonly List<(float Start, Tween Tween)> items = [];
    private float lastStart;

    /// <param name="owner">When it is destroyed nothing in the sequence goes on, only its own end is still told.</param>
    public Sequence(SceneObject? owner = null) : base(owner, 0, null, null) => Ease(Engine.Ease.Linear);

    /// <summary>When all before it has ended.</summary>
    public Sequence Append(Tween tween) => Add(Length, tween);

    /// <summary>Together with what was appended last.</summary>
    public Sequence Join(Tween tween) => Add(lastStart, tween);

    public Sequence Interval(float seconds)
    {
        lastStart = Length;
        Length += seconds;
        return this;
    }

    public Sequence Call(Action call) => Append(new Tween(null, 0, () => Guard.Run(call), null));

    internal override void KillAllOf(SceneObject target)
    {
        base.KillAllOf(target);
        foreach (var (_, tween) in items) tween.KillAllOf(target);
    }

    protected override void Show(float rate)
    {
        float time = rate * Length;
        for (int i = 0; i < items.Count && !Killed; i++)
        {
            var (start, tween) = items[i];
            if (time < start && !tween.Begun) continue;
            try
            {
                tween.Seek(time - start);
            }
            catch (Exception error) // what comes after must still happen: a form that opens again, an end that is told
            {
                Log.Error(error);
                tween.Kill();
            }
        }
    }

    private Sequence Add(float start, Tween tween)
    {
        tween.Inner = true;
        items.Add((start, tween));
        lastStart = start;
        Length = Math.Max(Length, start + tween.Total);
        return this;
    }
}
