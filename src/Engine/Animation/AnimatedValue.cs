/*
 * Drives one named float, int or bool of a scene object with animated floats. The constructor
 * looks for the types in that order and keeps the first link found; Show converts to that type,
 * and does nothing when no link was found.
 */
namespace Engine;

/// <summary>A number or switch of a component that clips set by name.</summary>
internal sealed class AnimatedValue
{
    private readonly PropertyLink<float>? number;
    private readonly PropertyLink<int>? whole;
    private readonly PropertyLink<bool>? flag;
    private Resting<float> resting;

    public AnimatedValue(SceneObject item, string name)
    {
        number = PropertyLink<float>.Find(item, name);
        if (number is null) whole = PropertyLink<int>.Find(item, name);
        if (number is null && whole is null) flag = PropertyLink<bool>.Find(item, name);
    }

    public bool Found => number is not null || whole is not null || flag is not null;

    /// <param name="wanted">Null leaves the value where it rests.</param>
    public void Show(float? wanted)
    {
        if (!Found) return;
        float rest = resting.From(number?.Value ?? whole?.Value ?? (flag!.Value ? 1 : 0));
        float value = wanted ?? rest;
        if (whole is not null) value = MathF.Round(value);
        // A switch is on from 0.5 upwards, so 0.5 gives 1 and 0.49 gives 0, and the comparison
        // with 1 below is exact.
        if (flag is not null) value = value >= 0.5f ? 1 : 0;
        resting.Show(value);
        if (number is not null) number.Value = value;
        else if (whole is not null) whole.Value = (int)value;
        else flag!.Value = value == 1;
    }
}
