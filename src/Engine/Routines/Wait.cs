namespace Engine;

/// <summary>What a routine waits for. A wait costs at least one step.</summary>
public readonly struct Wait
{
    internal enum Kind { Step, EndOfStep, Seconds, Until, Inner }

    private Wait(Kind what, float seconds = 0, Func<bool>? done = null, IEnumerator<Wait>? inner = null) =>
        (What, Time, Done, Body) = (what, seconds, done, inner);

    internal Kind What { get; }
    internal float Time { get; }
    internal Func<bool>? Done { get; }
    internal IEnumerator<Wait>? Body { get; }

    /// <summary>Goes on in the next step.</summary>
    public static Wait Step => default;

    /// <summary>Goes on after the late updates of this step.</summary>
    public static Wait EndOfStep => new(Kind.EndOfStep);

    /// <summary>Goes on in the first step in which that much game time has passed; what is left over is dropped.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>Asks once a step, from the next one on.</summary>
    public static Wait Until(Func<bool> done) => new(Kind.Until, done: done);

    /// <summary>Runs another routine's body at once as part of this one and goes on when it has ended, in the same step.</summary>
    public static Wait For(IEnumerator<Wait> body) => new(Kind.Inner, inner: body);
}
