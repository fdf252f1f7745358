namespace Engine;

/// <param name="After">In parts of the clip's length; null takes the way at any time.</param>
internal sealed record AnimatorTransition(string To, float? After, AnimatorCondition[] Conditions)
{
    /// <summary>A trigger may lead into the state that is playing already, which then starts again.</summary>
    public bool MayRepeat { get; } = Conditions.Any(condition => condition.Trigger);
}
