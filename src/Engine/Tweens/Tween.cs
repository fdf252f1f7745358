namespace Engine;

/// <summary>
/// Brings a value to another in a time. It starts by itself in the step that made it and reads where it begins only then.
/// It goes on while its target is inactive. When the target is destroyed it moves nothing any more, but what waits for its end
/// is called in time, or a game could wait for ever.
/// </summary>
public class Tween
{
    private readonly Action? begin;
    private readonly Action<float>? show;
    private Func<float, float> ease = Engine.Ease.OutQuad;
    private Action? ended;
    private float delay;
    private float elapsed;
    private float shown = float.NaN;

    internal Tween(SceneObject? target, float seconds, Action? begin, Action<float>? show)
    {
        Target = target;
        Length = seconds;
        this.begin = begin;
        this.show = show;
        (target?.Scene ?? Scene.Current).Tweens.Add(this);
    }

    public SceneObject? Target { get; }

    /// <summary>Killed, or through to its end.</summary>
    public bool Ended { get; private set; }

    /// <summary>It stays where it is until this is off again.</summary>
    public bool Paused { get; set; }

    /// <summary>Played by a sequence, not by itself.</summary>
    internal bool Inner { get; set; }

    internal bool Begun { get; private set; }

    internal float Total => delay + Length;

    protected float Length { get; set; }

    protected bool Killed { get; private set; }

    /// <summary>Calls <paramref name="step"/> with each value on the way, the last one exact.</summary>
    /// <param name="owner">When it is destroyed there are no more steps.</param>
    public static Tween Number(float from, float to, float seconds, Action<float> step, SceneObject? owner = null) =>
        new(owner, seconds, null, rate => step(rate == 1 ? to : from + (to - from) * rate));

    /// <summary>Instead of the usual slowing down. A sequence's ease bends the time of all that is in it, waits included.</summary>
    public Tween Ease(Func<float, float> ease)
    {
        this.ease = ease;
        return this;
    }

    /// <summary>By a name that files use.</summary>
    public Tween Ease(string name) => Ease(Engine.Ease.Find(name) ?? throw new ArgumentException($"There is no ease '{name}'."));

    /// <summary>A curve from 0 to 1; it may go beyond on the way.</summary>
    public Tween Ease(Curve curve) => Ease(curve.Evaluate);

    /// <summary>Starts that much later.</summary>
    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Adds a call for the moment in which it has come through; none when it is killed.</summary>
    public Tween Then(Action call)
    {
        ended += call;
        return this;
    }

    /// <summary>Leaves everything as it is at this moment.</summary>
    public void Kill()
    {
        Killed = true;
        Ended = true;
    }

    /// <summary>Jumps to the end, with all calls on the way.</summary>
    public void Finish()
    {
        if (!Ended) Seek(Total);
    }

    internal void Advance(float step)
    {
        if (Paused) return;
        elapsed += step;
        Seek(elapsed);
    }

    /// <summary>Shows the moment that long after the start of the delay. The ease of a sequence may also lead backwards.</summary>
    internal void Seek(float time)
    {
        if (Killed) return;
        bool lost = Target is { Destroyed: true };
        time -= delay;
        if (!Begun)
        {
            if (time < 0) return;
            Begun = true;
            if (!lost) begin?.Invoke();
        }
        float progress = time >= Length ? 1 : Math.Max(time / Length, 0);
        if (progress != shown)
        {
            shown = progress;
            if (!lost) Show(ease(progress));
        }
        if (progress < 1 || Ended) return;
        Ended = true;
        if (ended is not null) Guard.Run(ended);
    }

    internal virtual void KillAllOf(SceneObject target)
    {
        if (Target == target) Kill();
    }

    protected virtual void Show(float rate) => show?.Invoke(rate);
}
