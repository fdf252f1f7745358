namespace Engine;

/// <summary>
/// Plays the states of a controller on this object and its children. Parameters and triggers take while it is switched off;
/// switched off it keeps the pose; when its object is activated it starts again in the default state.
/// </summary>
public sealed class Animator : Component, IAnimated
{
    public AnimatorController? Controller { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>The state it is in; empty without a controller.</summary>
    public string CurrentState => "";

    /// <summary>The clip being played; null when the state has none.</summary>
    public AnimationClip? CurrentClip => null;

    /// <summary>Seconds that the current state's clip lasts.</summary>
    public float StateLength => CurrentClip?.Length ?? 0;

    public bool HasState(string state) => false;

    /// <summary>Takes effect at once: the pose of that moment is set before this returns. 0 is the state's start, 1 its end.</summary>
    public void Play(string state, float normalizedTime = 0) { }

    public void SetBool(string parameter, bool value) { }

    public void SetInt(string parameter, int value) { }

    public void SetTrigger(string parameter) { }

    public void ResetTrigger(string parameter) { }

    public void Advance(float step) { }
}
